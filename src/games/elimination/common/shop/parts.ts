/*
 * Supplies the common parts of the shop stages: the keeper at the counter, trays of waiting slots,
 * the cheering after a success, the offer to go on after a loss, and a guiding hand with a
 * matching bot. The parts find each other by node name and by component, so "board" must stay a
 * direct child of the stage and "guide" one of the board. The hand and the bot both read the
 * advice of the running rules, so they point at the same tap.
 */
import { glyph } from '../../../../art/drawing/glyphs';
import { material } from '../../../../art/drawing/palette';
import { pointer } from '../../../../art/figures/drawn/pointer';
import { mergeFlash } from '../../../../art/figures/effects';
import { plaque } from '../../../../art/panels/panels';
import { panel, slot } from '../../../../art/things/boards';
import { hasVideos } from '../../../../art/ui/videos';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { UIDef } from '../../../../core/windows/UIDef';
import { UIWind } from '../../../../core/windows/UIWind';
import {
  Component,
  component,
  Figure,
  type FigureData,
  label,
  type Node,
  node,
  type Pieces,
  type Point,
  pictureNode,
  sprite,
  stage,
  type Type,
} from '../../../../engine';
import { MainUIUtils } from '../../../../flow/levels/MainUIUtils';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import type { Bot } from '../../../../kits/replay/solution';
import { spotOf } from '../../../../kits/replay/spotOf';
import { EffectPool, effectPool } from '../../../../kits/screen/EffectPool';
import { atEdge, fitBoard } from '../../../../kits/screen/playArea';
import { Keeper } from './Keeper';
import { counterEdge } from './shop';
import { WaitingSlot } from './WaitingSlot';

/** A stage: the keeper with what stands beside them, and the node "board", which fills the counter. */
export const shopStage = (keeper: FigureData, beside: Pieces, size: readonly [number, number], board: Pieces): Node =>
  node('stage', {}, [
    node('head', {}, [
      atEdge('top', counterEdge),
      node('keeper', { x: -284, y: -6, scale: 1.15 }, [
        component(Figure, { data: keeper, auto: 'daiji' }),
        component(Keeper),
      ]),
      beside,
    ]),
    node('board', { size }, [
      fitBoard({ above: counterEdge + 30, below: 160, largest: 1.3 }),
      board,
      node('flash', { zIndex: 20 }, [effectPool(mergeFlash)]),
    ]),
  ]);

/** What the keeper has to say. */
export const saying = (text: string, width = 530): Node =>
  pictureNode('saying', plaque(width, 100), { x: width / 2 - 186, y: 80 }, [
    node('words', { y: 3 }, [label(text, 30, { wrap: width - 40 })]),
  ]);

/** A wooden tray of slots, the last ones locked. */
export function slotTray(
  name: string,
  y: number,
  open: number,
  locked: number,
  lock: 'locked' | 'video' = 'locked',
): Node {
  const count = open + locked;
  // Without videos a slot that a video would open is drawn as an open one with a plus on it,
  // though its lock child is still active and the slot counts as shut.
  const isFree = lock === 'video' && !hasVideos;
  // Slots stand 112 apart until they would need more than 664 in all: 5 keep 112, while 7 move
  // together to 94. The tray, 36 wider than its slots, thus never exceeds 700.
  const pitch = Math.min(112, Math.floor(664 / count));
  const size = [pitch - 12, 100] as const;
  // The row is centred on x 0, and the slots from index open onwards start shut. The child must be
  // called "lock", because WaitingSlot reads and sets its state through that node's active flag.
  const slots = Array.from({ length: count }, (_, i) =>
    pictureNode('slot', slot('open', ...size), { x: (i - (count - 1) / 2) * pitch }, [
      pictureNode('lock', slot(isFree ? 'open' : lock, ...size), { active: i >= open }, [
        isFree && pictureNode('plus', glyph('plus', 56, material.ropeLip)),
      ]),
      component(WaitingSlot),
    ]),
  );
  return node(name, { y }, [sprite(panel(count * pitch + 36, 140, 'wood'), { fit: true }), slots]);
}

/** Something was cleared at these points of the world. Quick successes sound higher and higher. */
export function celebrate(board: Node, ...places: Point[]): void {
  // The flashes come from the pool that shopStage puts into the board, and the keeper is looked up
  // through the board's parent. The first success also removes the guide; later calls find none
  // and go on.
  for (const place of places) board.first(EffectPool)!.play(place).scale = 0.8;
  PlaySoundMgr.playSound('xiaomubiao');
  board.parent!.first(Keeper)!.cheer();
  board.child('guide')?.destroy();
}

export function offerRevive(text: string): void {
  // The window opens only when showGameFailRevive calls back, and shows the text in place of its
  // title.
  MainUIUtils.showGameFailRevive(1, () => UIWind.show(UIDef.Urls.UI.GameReviveUI, { hideTitle: true, text }));
}

/** Rules that know a good next tap, or none while pieces move. */
interface Advising extends Component {
  /**
   * A point of the world, not of the board: the guide sets it as its world place, and the bot
   * converts it to the rules' node.
   */
  readonly advice: Point | undefined;
}

class Guide extends Component {
  rules!: { type: Type<Advising> };

  override update(): void {
    // Looked up anew at each update, so the hand follows changing advice and copes with rules that
    // aren't there yet. Without advice it is only made transparent and keeps its last place.
    const place = stage.root.first(this.rules.type)?.advice;
    this.node.opacity = place ? 255 : 0;
    if (place) this.node.worldPlace = place;
  }
}

/** A hand that shows the taps until the first success. */
export const tapGuide = (type: Type<Advising>): Node =>
  node('guide', { zIndex: 30, opacity: 0, scale: 0.85 }, [
    component(Figure, { data: pointer, auto: 'tap' }),
    component(Guide, { rules: { type } }),
  ]);

/** Taps what the rules advise, and then looks for `pause` seconds. */
export const adviceBot =
  (type: Type<Advising>, pause = 0): Bot =>
  () => {
    const rules = stage.root.first(type);
    // Once the level is decided this is false, and without rules or advice it is undefined; either
    // way the bot gives no move.
    const place = !LevelOutcome.isDecided && rules?.advice;
    // Each call gives a single tap, so the next one is chosen from the advice that holds after the
    // pause.
    return place ? [{ tap: spotOf(rules.node, rules.node.toLocal(place)) }, { wait: pause }] : undefined;
  };
