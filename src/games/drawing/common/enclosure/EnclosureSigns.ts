/*
 * Once a level is judged, the logic on the parent node supplies the facts and this component only
 * plays them out. The outcome event freezes physics, then each thing worth showing hands its look
 * to a copy under this node. On a win the copies fly to the basket; on a loss they stay and may
 * get a sign. Until then the component just hides or shows the clock.
 */
import { stars } from '../../../../art/figures/effects';
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import {
  Component,
  component,
  ease,
  Figure,
  type Node,
  node,
  type Point,
  pictureNode,
  tween,
} from '../../../../engine';
import { physics } from '../../../../engine/physics';
import { sayAt } from '../../../../kits/screen/refusal';
import { DLPConstant } from '../rope/DLPDef';
import { missedSign, wrongSign } from './art';
import type { DLPColliderBase } from './DLPColliderBase';
import { EnclosureLogic } from './EnclosureLogic';

/** Shows what the rules have decided: the catch hops into the basket, and what spoilt it is marked. */
export class EnclosureSigns extends Component {
  basket: Point = { x: 0, y: 0 };
  private logic!: EnclosureLogic;

  override onLoad(): void {
    // The signs node must be a direct child of the node that carries the logic, as
    // `enclosureLevel` builds it.
    this.logic = this.node.parent!.get(EnclosureLogic)!;
    this.listenTo(App.inst, EventDef.LevelOutcome, this.onOutcome);
  }

  /** The clock stands until the rope is drawn, so it is not shown before. */
  override update(): void {
    const { rope, countDown } = this.logic;
    countDown.node.opacity = rope.drawFinish ? 255 : 0;
  }

  private onOutcome({ data: { win } }: Event<{ win: boolean }>): void {
    const { logic } = this;
    // An outcome that comes before the rope is finished has no enclosure to mark.
    if (!logic.rope.drawFinish) return;
    // Everything stays as it was judged.
    physics.enabled = false;
    if (win) tween(logic.rope.node.child('cord')!).delay(0.3).to(0.4, { opacity: 0 }).start();
    else PlaySoundMgr.playSound(DLPConstant.Sound.wrong);
    if (!win && logic.isAstray)
      sayAt(logic.node, logic.rope.ropeStart.parent!.toWorld({ x: 0, y: logic.rope.ropeStartPos.y }), '从木桩画起');
    // Who was eaten, and who did it, have gone; the fight shows where.
    const isSeen = ({ node: { active, opacity } }: DLPColliderBase) => win || (active && opacity > 0);
    // On a loss, wanted things inside pass too: they get a copy but no sign.
    const things = logic.gameObjects.filter((thing) => isSeen(thing) && (thing.isWanted || logic.isInside(thing)));
    for (const [i, thing] of things.entries()) {
      const copy = this.standIn(thing.node);
      if (win) this.collect(copy, i, things.length);
      else if (!thing.isWanted) this.mark(copy, wrongSign());
      else if (!logic.isInside(thing)) this.mark(copy, missedSign());
    }
  }

  /** The rules may take the thing itself off the level. */
  private standIn(thing: Node): Node {
    // Plain x and y suffice because `gameObjectRoot` and the signs node both lie unshifted in the
    // level.
    const copy = node('copy', { x: thing.x, y: thing.y });
    copy.add(thing.child('look')!);
    this.node.add(copy);
    return copy;
  }

  private collect(copy: Node, i: number, count: number): void {
    // Three abreast, each further row 5 higher: i = 4 lands at the basket's x and 5 above its y.
    const goal = { x: this.basket.x + 30 * ((i % 3) - 1), y: this.basket.y + 5 * Math.floor(i / 3) };
    const top = copy.y + 120;
    const sparkle = () => this.node.add(node('stars', goal, [component(Figure, { data: stars, auto: 'animation' })]));
    // Starts are spread over less than 0.45 s and all flights last equally long, so the last copy
    // lands last and alone sets off the stars.
    tween(copy)
      .delay((0.45 * i) / count)
      .all(
        tween(copy).along(0.45, [{ x: copy.x, y: top }, { x: goal.x, y: top }, goal]),
        tween(copy).to(0.45, { scale: 0.55 }, ease.quadIn),
      )
      .call(() => i === count - 1 && sparkle())
      .start();
  }

  private mark(copy: Node, picture: ReturnType<typeof wrongSign>): void {
    const sign = pictureNode('sign', picture, { scale: 0 });
    // As a child of the copy, the sign shakes with it.
    copy.add(sign);
    copy.zIndex = 1;
    tween(sign).to(0.25, { scale: 1 }, ease.backOut).start();
    tween(copy).to(0.08, { angle: 10 }).to(0.16, { angle: -10 }).to(0.08, { angle: 0 }).repeat(3).start();
  }
}
