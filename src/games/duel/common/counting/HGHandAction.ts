/*
 * Animates one trip of a hand as a single tween chain: out to the target, some work there, a stay,
 * the way home and a closing CompleteOneAction event. playAction builds the chain, and a subclass
 * for each game type overrides the steps that differ. These classes enter themselves in a map by
 * decorator, where the hand looks them up. The fields describe one running trip, so an action
 * object must not be shared between trips.
 */
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { ease, type Figure, type Node, type Point, tween } from '../../../../engine';
import { announce } from '../turns/announce';
import { HGEventDef1, HGGameType1, HGHandSpineAniName, HGOptionType, HGPlayerType } from './HGDef1';
import { HGGameConfig } from './HGGameConfig';
import { type HGGameObject, HGGameObjectRoot } from './HGGameObjectRoot';
import { HGHandMoveTargetAction, type Trip } from './HGHandMoveTargetAction';

export const HGHandActionList = new Map<HGGameType1, new () => HGHandAction>();

/** The first class that is registered for a kind keeps it. */
export const HgRegisterHandAction = (kind: HGGameType1) => (action: new () => HGHandAction) => {
  if (!HGHandActionList.has(kind)) HGHandActionList.set(kind, action);
};

/** One trip of a hand, out and home again. */
export abstract class HGHandAction {
  target!: Node;
  skeleton?: Figure;
  pos!: Point;
  /** Where it really goes. */
  movePos!: Point;
  home!: Point;
  count = 1;
  delay = 0;
  playerType = HGPlayerType.自己;

  playAction(
    target: Node,
    moveTime1: number,
    moveTime2: number,
    pos: Point,
    skeleton: Figure | undefined,
    count: number,
    delay = 0,
    playerType = HGPlayerType.自己,
  ): void {
    // The steps read these fields, so they are set first. moveToTarget and moveToTargetEndAction
    // run at once while the chain is being built, whereas afterMove1 and afterMove2 wait until the
    // animation gets there.
    Object.assign(this, { target, pos, movePos: pos, skeleton, count, delay, playerType });
    // The numbers are copied because the tween moves target itself; a mere reference would move
    // along with it.
    this.home = { x: target.x, y: target.y };
    this.beforeMove1();
    tween(target)
      .then(this.moveToTarget(moveTime1))
      .then(this.moveToTargetEndAction())
      .call(() => this.afterMove1())
      .delay(this.stay)
      .to(moveTime2, this.home, ease.smooth)
      .call(() => this.afterMove2())
      .start();
  }

  /** Seconds between its work at the target and the way home. */
  protected get stay(): number {
    return 0;
  }
  protected get objectRoot(): Node {
    const root = this.target.child('objectRoot');
    if (!root) throw new Error('手臂没有名称为 objectRoot 的子节点！');
    return root;
  }

  protected beforeMove1(): void {
    this.playSpineAni(HGHandSpineAniName.Option2, true);
  }
  protected moveToTarget(seconds: number): Trip {
    // The values of movePos are read as the tween is built, so an override has to settle them
    // before it calls super.
    return tween(this.target).to(seconds, { x: this.movePos.x, y: this.movePos.y }, ease.smooth);
  }
  protected moveToTargetEndAction(): Trip {
    return tween(this.target);
  }
  protected abstract afterMove1(): void;
  protected afterMove2(): void {
    // Empties the hand before the event goes out, since that event can start the next trip, and
    // setHand spaces new units by how many are already held.
    this.objectRoot.destroyChildren();
    this.playSpineAni(HGHandSpineAniName.Idle, true);
    announce(HGEventDef1.CompleteOneAction);
  }

  protected playSpineAni(name: string, loop = false, onComplete?: () => void): void {
    // Without a skeleton the callback runs at once, so that whatever waits for the animation still
    // happens.
    if (this.skeleton) this.skeleton.play(name, loop).onComplete = onComplete;
    else onComplete?.();
  }
  /** The units of this trip; a hand that goes once for each goes to its very place. */
  protected nextObjects(): HGGameObject[] {
    // getItem removes the units from the waiting list, so call this once for each trip. It may
    // return fewer than count near the end, but none at all is an error.
    const objects = HGGameObjectRoot.inst!.getItem(this.count);
    if (!objects.length) throw new Error('不应该一个都没有！');
    // The unit's world place is converted to the coordinates of the hand's parent, because the
    // tween sets the hand's own x and y.
    if (HGGameConfig.inst.optionType === HGOptionType.分多次操作)
      this.movePos = this.target.parent!.toLocal(objects[0].node.worldPlace);
    return objects;
  }
}

/**
 * Picks its units as the trip starts but attaches them only on arrival, so they lie still while
 * the hand is on its way.
 */
@HgRegisterHandAction(HGGameType1.拿)
export class HGTakeHandAction extends HGHandAction {
  takeObjects: HGGameObject[] = [];

  protected override moveToTarget(seconds: number): Trip {
    // This has to precede super.moveToTarget, which reads the movePos that nextObjects may have
    // changed.
    this.takeObjects = this.nextObjects();
    return super.moveToTarget(seconds);
  }
  protected override moveToTargetEndAction(): Trip {
    const { target, movePos, home } = this;
    // The extra movement is optional: without such a component on the hand, an empty tween takes
    // its place and the hand closes straight away.
    return target.get(HGHandMoveTargetAction)?.createTween(target, movePos, home) ?? super.moveToTargetEndAction();
  }
  protected afterMove1(): void {
    // Each unit is placed by the number already held, so three units in an empty hand get the x
    // offsets 0, 34 and -34.
    for (const object of this.takeObjects) object.setHand(this.objectRoot);
    this.playSpineAni(HGHandSpineAniName.Option3);
    PlaySoundMgr.playSound('naqi');
  }
}

/** The units wait unseen at their places; the hand brings their likenesses. */
@HgRegisterHandAction(HGGameType1.放)
export class HGPutHandAction extends HGHandAction {
  private putObjects: HGGameObject[] = [];

  protected override moveToTarget(seconds: number): Trip {
    this.putObjects = this.nextObjects();
    for (const { node } of this.putObjects) {
      // A copy travels because the real node has to stay at its place, where it is shown on
      // arrival. Full opacity makes the copy visible though the unit itself is still hidden.
      const likeness = node.clone();
      this.objectRoot.add(Object.assign(likeness, { x: 0, y: 0, opacity: 255 }));
    }
    return super.moveToTarget(seconds);
  }
  protected afterMove1(): void {
    // The copies vanish in the same step in which the real units appear, so the change isn't seen.
    this.objectRoot.destroyChildren();
    for (const { node } of this.putObjects) node.opacity = 255;
    this.playSpineAni('fangzhi_3');
    PlaySoundMgr.playSound('fangqizi');
  }
}

@HgRegisterHandAction(HGGameType1.扇)
export class HGShanAction extends HGHandAction {
  protected override get stay(): number {
    // The base class ignores the delay that the hand passes in; here it becomes the time spent at
    // the target.
    return this.delay;
  }
  /**
   * Left empty so that the base's looping animation doesn't play on the way out.
   */
  protected override beforeMove1(): void {}
  protected afterMove1(): void {
    announce(HGEventDef1.HandArriveTarget, { playerType: this.playerType });
    // The strike plays once and then falls back to the idle loop, while the stay runs on its own
    // clock.
    this.playSpineAni(HGHandSpineAniName.Beida_2, false, () => this.playSpineAni(HGHandSpineAniName.Idle, true));
  }
}

/** How long one turn of a crank takes, and how far its handle is from the axle below it. */
export const crank = { seconds: 0.36, radius: 70 } as const;

/** Takes the crank once round for each unit. */
@HgRegisterHandAction(HGGameType1.转)
export class HGTurnHandAction extends HGHandAction {
  protected override moveToTargetEndAction(): Trip {
    const { target, pos, playerType } = this;
    const handle = {
      share: 0,
      get turned() {
        return this.share;
      },
      set turned(share: number) {
        this.share = share;
        // With a radius of 70, a share of 0 is pos itself, 0.25 is 70 to the right and 70 down,
        // and 0.5 is 140 straight down.
        target.x = pos.x + crank.radius * Math.sin(2 * Math.PI * share);
        target.y = pos.y + crank.radius * (Math.cos(2 * Math.PI * share) - 1);
      },
    };
    return tween(target)
      .call(() => announce(HGEventDef1.HandArriveTarget, { playerType }))
      .then(tween(handle).by(crank.seconds, { turned: 1 }))
      .repeat(this.count);
  }
  /**
   * The hand holds nothing here, so it goes home as soon as the rounds are done.
   */
  protected afterMove1(): void {}
}
