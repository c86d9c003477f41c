/*
 * Runs a colouring level from touch to verdict. A touch picks up a paint pot or marks a region,
 * moves carry the pot, and the release paints, counts a click or gives a hint. Colouring a region
 * sends events that come back here: `colorChanged` leads to `checkWin`, and `GameOver` ends the
 * level. `touchDownItem` holds what the finger took, and `putDown` has to clear it after each
 * touch.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { autoFindNode } from '../../../core/windows/DecorateFunction';
import { assign, type Color, type Figure, type Node, type Point, type TouchEvent, tween } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { nudge, sayWish } from '../../../kits/screen/nudge';
import { askForRestart, beckon, sayAt } from '../../../kits/screen/refusal';
import { showOff } from '../common/painting/showOff';
import { FillInColorBlock } from './FillInColorBlock';
import { FillInColorEvent } from './FillInColorEvent';
import { FillInColorSource } from './FillInColorSource';
import { RegionSign } from './RegionSign';

const touchTypes = ['start', 'move', 'end', 'cancel'] as const;

/** Paints are dragged onto regions until all have one; two neighbours of one colour lose. */
export class FillInColorGameLogic extends GameLogicBase {
  /** A finger that was never further away has clicked, however it trembled. */
  maxClickDis = 10;
  /** Who watches. */
  artist?: Figure;

  @autoFindNode('touch') touch!: Node;
  blocks: FillInColorBlock[] = [];
  colorSources: FillInColorSource[] = [];
  touchDownItem?: FillInColorSource | FillInColorBlock;
  startPos: Point = { x: 0, y: 0 };
  /** How far the finger has been from where it came down. */
  moveDis = 0;
  clickBlockIndex = -1;
  clickNum = 0;
  isGameOver = false;
  private readonly finger = new FirstFinger();

  override onLoad(): void {
    super.onLoad();
    this.blocks = this.node.all(FillInColorBlock);
    this.colorSources = this.node.all(FillInColorSource);
  }
  override onEnable(): void {
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
    this.listenTo(App.inst, FillInColorEvent.colorChanged, this.checkWin);
    for (const type of touchTypes) this.listenTo(this.touch, type, this.onTouch);
  }

  /**
   * Asks only whether each region has been coloured; clashes are reported by the regions
   * themselves.
   */
  checkWin(): void {
    if (this.blocks.every((block) => block.ischangedColor)) App.inst.dispatchEventWith(EventDef.GameOver, true);
  }

  onGameOver({ data: isWon }: Event<boolean>): void {
    // The first verdict counts. If the last region clashes, the loss is sent first, and the win
    // that `checkWin` then sends is dropped here.
    if (this.isGameOver) return;
    this.isGameOver = true;
    this.artist?.play(isWon ? 'shengli' : 'shibai', true);
    if (isWon) {
      PlaySoundMgr.playSound('shengli');
      showOff(this.node.find('board/figure')!, this.node.find('board/effects')!.get(EffectPool)!);
    } else {
      this.stopSchedule();
      // The board begins anew in a moment: until then nobody shall think that he can go on.
      for (const { node } of this.colorSources) tween(node).to(0.15, { opacity: 90 }).start();
    }
    this.gameOver(isWon, isWon ? this.winDelay : this.loseDelay);
  }

  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    // An interrupted touch just returns the pot, without painting or counting a click.
    if (event.type === 'start') this.pick(event.location);
    else if (event.type === 'move') this.drag(event);
    else if (event.interrupted) this.putDown();
    else this.release(event.location);
  }

  private pick(point: Point): void {
    // Comes first because `startPos` is overwritten below: a pot still held would otherwise lose
    // its way home.
    this.putDown();
    if (this.isGameOver) return;
    this.moveDis = 0;
    // Pots are tried before regions, so a pot that lies over a region is the one taken.
    const source = this.colorSources.find((one) => one.node.active && one.hitTest(point));
    this.touchDownItem = source ?? this.blocks.find((block) => block.hitTest(point));
    if (!source) return;
    const { node } = source;
    // Lifts the pot above all its siblings for as long as it is dragged.
    node.zIndex = Math.max(...node.parent!.children.map(({ zIndex }) => zIndex)) + 1;
    this.startPos = { x: node.x, y: node.y };
    node.angle = 20;
  }

  private drag({ location, startLocation, delta }: TouchEvent): void {
    const held = this.touchDownItem;
    if (!held) return;
    // Keeps the greatest distance, not the last: a finger that went 50 away and came back is no
    // click, as the limit is 10. This also counts for regions, which don't move.
    this.moveDis = Math.max(this.moveDis, distance(location, startLocation));
    if (!(held instanceof FillInColorSource)) return;
    const { x, y } = held.node.worldPlace;
    // Adding the finger's step keeps the pot where it was gripped, instead of jumping its centre
    // to the finger.
    held.node.worldPlace = { x: x + delta.x, y: y + delta.y };
  }

  private release(point: Point): void {
    const held = this.touchDownItem;
    if (!held) return;
    if (this.moveDis <= this.maxClickDis && held.hitTest(point)) {
      SoundMgr.playSound('close');
      if (held instanceof FillInColorBlock) this.countClick(held);
      else nudge(held.node, { y: 20 }, '拖一拖');
    }
    // A pot with `dragInfos` is first offered to `checkDrag`; only if that returns false does the
    // point paint the regions under it.
    if (held instanceof FillInColorSource && !(held.dragInfos.length && held.checkDrag(point)))
      for (const block of this.blocks) if (block.hitTest(point)) this.paint(block, held.color);
    this.putDown();
  }

  private paint(block: FillInColorBlock, color: Color): void {
    // The setter compares the neighbours and sends the events itself, so the game may be over by
    // the next line.
    block.color = color;
    // No pot holds the colour that it hid, and without that the others can't do.
    if (block.canClickChangeColor && !this.isGameOver) askForRestart(this.node, '中间要双击');
  }

  private putDown(): void {
    const held = this.touchDownItem;
    // Only pots move, so only they need their place and upright angle back.
    if (held instanceof FillInColorSource) assign(held.node, this.startPos, { angle: 0 });
    this.touchDownItem = undefined;
  }

  /**
   * Two clicks on the same region make a double click, with no time limit here. A click on another
   * region starts over: after A, B, B it is B that acts. The first click only gives a hint.
   */
  private countClick(block: FillInColorBlock): void {
    const index = this.blocks.indexOf(block);
    if (index !== this.clickBlockIndex) this.clickNum = 0;
    this.clickBlockIndex = index;
    // Once the region has been coloured, by paint or by double click, the secret is gone and a
    // double click changes nothing.
    const hasSecret = block.canClickChangeColor && !block.ischangedColor;
    const sign = this.node.all(RegionSign).find((one) => one.block === block)!.node;
    if (++this.clickNum < 2) {
      // It waits for a second tap, or for paint.
      if (hasSecret) {
        beckon(sign);
        sayWish(sign, '双击');
      } else if (block.canClickChangeColor && block.color !== block.doubleClickColor)
        sayAt(this.node, sign.worldPlace, '先点重来，再双击');
      else for (const [i, { node }] of this.colorSources.entries()) nudge(node, { y: 20 }, i ? undefined : '拖一拖');
      return;
    }
    // Starts the next pair afresh; a third click is a first one again.
    this.clickNum = 0;
    // Uses the same setter as paint does, so the revealed colour can clash with a neighbour or
    // complete the figure.
    if (hasSecret) block.color = block.doubleClickColor;
  }
}
