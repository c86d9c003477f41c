/*
 * Runs one flower pot from its opening to the burst after its third flower. setType gives it a
 * kind and opens it; then flowers come in through addFlower with a flight, or through activeFlower
 * without one. Both reserve a place by raising curEmptyIndex and end in bloom, and the last
 * landing leads to checkFull, which tells the owner and fades the pot out. The owner has to be set
 * by then, and a caller asks canPutIn first, as the adding methods check nothing themselves.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, Component, component, ease, type Node, node, pictureNode, Sprite, tween } from '../../../engine';
import { budPicture, flowerPicture, lockedPotPicture, potPicture, potPlaces } from './art';
import { type FlowerEliminationFlower, flightTime } from './FlowerEliminationFlower';
import { eliminateCount } from './model';

const bloomScale = 0.62;

export class FlowerEliminationPot extends Component {
  /** None while it is locked, appearing, or gone for good. */
  type?: number;
  /** With the flowers that are still flying in. */
  curEmptyIndex = 0;
  /** Hears that it is full, and later that it has burst. */
  owner!: { onPotFull(pot: FlowerEliminationPot): void; onPotElimination(pot: FlowerEliminationPot): void };
  /**
   * Flowers still in the air. They have raised curEmptyIndex already, so a full count alone does
   * not mean that the pot may burst.
   */
  private movingNum = 0;

  get isLock(): boolean {
    return this.node.child('lock')!.active;
  }
  set isLock(value: boolean) {
    this.node.child('lock')!.active = value;
  }
  private get body(): Node {
    return this.node.child('flower')!;
  }
  getEmptyCount(): number {
    return this.type === undefined ? 0 : eliminateCount - this.curEmptyIndex;
  }
  hasEmpty(): boolean {
    return this.getEmptyCount() > 0;
  }
  canPutIn(type: number): boolean {
    return this.type === type && this.hasEmpty();
  }

  /** Without `done` the pot is there at once. */
  setType(type: number, done?: () => void): void {
    const { body } = this;
    // No kind until open runs: meanwhile getEmptyCount gives 0 and canPutIn refuses, so no flower
    // is sent to a pot that is still growing.
    this.type = undefined;
    this.curEmptyIndex = 0;
    for (const child of body.children) {
      if (child.name.includes('Flower')) child.get(Sprite)!.picture = flowerPicture(type);
      // The buds hidden by earlier blooms come back here, and the blooms themselves are hidden
      // until their flowers land.
      child.active = !child.name.startsWith('dynamic');
    }
    assign(body, { active: true, opacity: 255, scale: done ? 0 : 1 });
    const open = () => {
      this.type = type;
      done?.();
    };
    if (done) tween(body).to(0.4, { scale: 1 }, ease.backOut).call(open).start();
    else open();
  }

  addFlower(flower: FlowerEliminationFlower, done: () => void): void {
    // Reserved before the flight: of two quick flowers the first gets place 0 and the second place
    // 1, though neither has landed.
    const place = this.curEmptyIndex++;
    this.movingNum++;
    flower.flyTo(this.body.child(`dynamicFlower${place}`)!, bloomScale);
    this.scheduleOnce(() => {
      flower.node.destroy();
      this.movingNum--;
      this.bloom(place, done);
    }, flightTime);
  }
  /** A flower that was swept away before takes its place without a flight. */
  activeFlower(done: () => void): void {
    this.bloom(this.curEmptyIndex++, done);
  }

  private bloom(place: number, done: () => void): void {
    const bloom = this.body.child(`dynamicFlower${place}`)!;
    this.body.child(`empty${place}`)!.active = false;
    bloom.active = true;
    tween(bloom).to(0.08, { scale: 0.78 }).to(0.12, { scale: bloomScale }).start();
    // With two landed and the third in the air, curEmptyIndex is 3 already. So only the landing
    // that brings movingNum to 0 looks whether the pot is full.
    if (this.movingNum) done();
    else this.checkFull(done);
  }
  private checkFull(done: () => void): void {
    if (this.hasEmpty()) {
      done();
      return;
    }
    PlaySoundMgr.playSound('破裂');
    this.owner.onPotFull(this);
    tween(this.body)
      .to(0.25, { scale: 1.2 }, ease.backOut)
      .to(0.25, { scale: 1.45, opacity: 0 })
      .call(() => {
        this.body.active = false;
        this.owner.onPotElimination(this);
        done();
      })
      .start();
  }
}

export const potNode = (x: number, isLock: boolean): Node =>
  node('pot', { x }, [
    component(FlowerEliminationPot),
    pictureNode('lock', lockedPotPicture(), { active: isLock }),
    pictureNode('flower', potPicture(), { active: false }, [
      pictureNode('kindFlower', flowerPicture(0), { y: -60, scale: 0.54 }),
      potPlaces.map((place, i) => [
        pictureNode(`empty${i}`, budPicture(), place),
        pictureNode(`staticFlower${i}`, flowerPicture(0), { ...place, scale: 0.36, opacity: 130 }),
        pictureNode(`dynamicFlower${i}`, flowerPicture(0), { ...place, scale: bloomScale }),
      ]),
    ]),
  ]);
