/*
 * Holds the role, look and voice of somebody who stands on the ground, and plays what happens to
 * them. The role is a plain flag that can flip during play, so others have to ask for it anew
 * instead of remembering it. Rubbing and dragging are parts added to the node when the matching
 * flag asks for them. The signs under the feet are found by the child names 'mat', 'nextMat' and
 * 'grip', which a change of role and a dive both rely on.
 */
import { clickRing } from '../../../art/figures/effects';
import { GamingData } from '../../../core/app/GamingData';
import { Res } from '../../../core/loading/ResMgr';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { component, Figure, type FigureData, instantiate, node, tween } from '../../../engine';
import { PolygonCollider } from '../../../engine/overlaps';
import { sayWish } from '../../../kits/screen/nudge';
import { Grip } from './Grip';
import { RecaptureQYConstant } from './RecaptureQYDef';
import { RecaptureQYGameLogic } from './RecaptureQYGameLogic';
import { RecaptureQYGameObject } from './RecaptureQYGameObject';
import { RecaptureQYRub } from './RecaptureQYRub';

const { PlayerAnimation } = RecaptureQYConstant;

/** A captor, or a target that shall be freed. */
export class RecaptureQYPlayerBase extends RecaptureQYGameObject {
  isAttacker = true;
  canDrag = false;
  /** Its sounds begin with it. */
  playerName = '';
  _canRub = false;
  isLive = false;
  curAni = '';
  private figure?: Figure;

  get canRub(): boolean {
    return this._canRub;
  }
  /** Rubbing turns it into somebody else. */
  set canRub(on: boolean) {
    this._canRub = on;
    // Without a node just the flag is kept; build() reads it later and adds the part then.
    if (!this.node) return;
    if (on) this.equip();
    else for (const part of [this.node.get(RecaptureQYRub), this.node.get(PolygonCollider)]) this.drop(part);
  }

  override build(): void {
    if (this.canRub) this.equip();
  }
  override onLoad(): void {
    super.onLoad();
    this.isLive = true;
    this.figure = this.node.first(Figure);
    // Read once, here: setting canDrag after loading adds no grip.
    if (!this.canDrag) return;
    const grip = this.node.addComponent(Grip);
    grip.onDrop = () => RecaptureQYGameLogic.checkDragActionPlayersInPolygons(this);
    grip.onTap = () => sayWish(this.node, '拖一拖');
  }

  playAnimation(name: string, loop: boolean, onComplete?: () => void): void {
    // A loop that already runs is left alone instead of jumping back to its first frame, and the
    // onComplete of such a call is dropped. A name that is not looped starts again.
    if (loop && name === this.curAni) return;
    // Losing is final: nothing in this class sets isLive again after loading, and captors look for
    // live targets.
    if (name === PlayerAnimation.shibai) this.isLive = false;
    this.curAni = name;
    const play = this.figure?.play(name, loop);
    if (!play || !onComplete) return;
    // The handler is taken off before the callback runs, so it fires once, and the callback may
    // start the next animation.
    play.onComplete = () => {
      play.onComplete = undefined;
      onComplete();
    };
  }

  /** The new role counts at once; the new look comes out of a puff. */
  convertType(isAttacker: boolean, data: FigureData, facing: 1 | -1): void {
    this.playBoomEffect();
    this.isAttacker = isAttacker;
    this.scheduleOnce(() => {
      if (!this.figure) return;
      this.figure.data = data;
      this.playAnimation(PlayerAnimation.daiji, true);
      this.node.scaleX = Math.abs(this.figure.node.scaleX) * facing;
      this.changeMat();
    }, 0.1);
  }

  /** Its sign on the ground tells the new role, and that there is nothing left to rub. */
  private changeMat(): void {
    const next = this.node.child('nextMat');
    if (!next) return;
    for (const name of ['mat', 'grip']) this.node.child(name)?.destroy();
    // Taking over the name lets dive() find the new sign and remove it.
    next.name = 'mat';
    next.active = true;
  }

  playBoomEffect(): void {
    PlaySoundMgr.playSound('bianshen');
    const { folder } = GamingData.curGameLevelConfig;
    const found = Res.getRes(`${folder}://${folder}/res/prefab/BoomEffect`, 'prefab');
    if (!found) return;
    const effect = instantiate(found);
    this.node.add(effect);
    const play = effect.first(Figure)?.play('baozha');
    if (play) play.onEnd = () => effect.destroy();
  }

  /** The water closes over it: so long it takes, and so long of that to fade. */
  dive(seconds: number, fading = 0.4 * seconds): void {
    for (const name of ['mat', 'grip']) this.node.child(name)?.destroy();
    // Place and parent are read now, because the node moves down while it sinks. The ripple goes
    // to the parent so that it outlives the node.
    const { parent, x, y } = this.node;
    const ripple = node('ripple', { x, y: y - 44, scaleX: 2.4, scaleY: 0.9 }, [component(Figure, { data: clickRing })]);
    const body = this.node.child('body');
    // For a dive of 1 second the body starts to fade at 0.6 and is gone at 1.0; the ripple comes
    // at 0.5. A longer fading would run past the end of the dive.
    if (body)
      tween(body)
        .delay(0.6 * seconds)
        .to(fading, { opacity: 0 })
        .start();
    this.scheduleOnce(() => {
      parent?.add(ripple);
      ripple.get(Figure)!.play('animation').onEnd = () => ripple.destroy();
    }, 0.5 * seconds);
  }

  private equip(): void {
    if (!this.node.get(RecaptureQYRub)) this.node.addComponent(RecaptureQYRub);
  }
  private drop(part: RecaptureQYRub | PolygonCollider | undefined): void {
    if (part) this.node.removeComponent(part);
  }
}
