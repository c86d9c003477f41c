/*
 * Makes the parts that depend on a counting level: its rules, the words for its winners, the keys,
 * the count plaque, the tally and the guide hand. The counts come from rulesOf throughout, and the
 * row and the guide place a key with the same functions, so they can't drift apart. The key and
 * bar components are passed in, which keeps the row independent of how a press is played.
 */
import { tone } from '../../../../art/drawing/palette';
import { crown } from '../../../../art/figures/accessories/crown';
import type { CastFigure } from '../../../../art/figures/build/castFigure';
import { key, keyBuild } from '../../../../art/panels/keys';
import { counter } from '../../../../art/panels/panels';
import {
  Button,
  type Component,
  component,
  label,
  type Node,
  node,
  pictureNode,
  type TouchEvent,
} from '../../../../engine';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { ScreenLayout } from '../../../../kits/screen/playArea';
import { beckon } from '../../../../kits/screen/refusal';
import { spareHeight } from '../turns/look';
import type { TurnSeats } from '../turns/TurnSeats';
import type { CountKey } from './CountKey';
import { bestCount, type CountRules } from './rule';
import { Tally, type Wording } from './Tally';
import type { Scene } from './table';

/** What both engines of counting duels read from a level. */
export interface CountingLevel {
  amount: number;
  /** Every count from 1 to this may be played. */
  most: number;
  /**
   * True if whoever plays the last unit wins, false if that side loses.
   */
  lastWins: boolean;
  aiFirst?: boolean;
  /** Whether a hand shows the first key. */
  guide?: boolean;
}

export type Cast = readonly [player: CastFigure, ai: CastFigure];

/**
 * A most of 3 gives the counts 1, 2 and 3.
 */
export const rulesOf = ({ most, lastWins }: CountingLevel): CountRules => ({
  counts: Array.from({ length: most }, (_, i) => i + 1),
  lastWins,
});

/** What is said of either winner. Who has got the crown wears it. */
export const endsOf = (
  { lastWins }: CountingLevel,
  [verb, word]: Wording,
  [player, ai]: Cast,
): Pick<TurnSeats, 'verdicts' | 'winners'> =>
  lastWins
    ? {
        verdicts: { player: '你拿到了皇冠', ai: '对方拿到了皇冠' },
        winners: { player: player.with({ wears: [crown] }), ai: ai.with({ wears: [crown] }) },
      }
    : { verdicts: { player: `对方${verb}了最后一${word}`, ai: `你${verb}了最后一${word}` } };

const row = { y: -450, height: 116, gap: 16 };
/**
 * Shares a width of 702 among the keys, at most 260 each. One gap is added first because a row has
 * one gap fewer than keys: three keys get floor(718 / 3) - 16 = 223 each, and fill 701 with their
 * two gaps.
 */
const keyWidth = (most: number) => Math.min(260, Math.floor((702 + row.gap) / most) - row.gap);
/**
 * Centres the row on 0: three keys stand at -239, 0 and 239, two at -138 and 138.
 */
const keyX = (count: number, most: number) => (count - (most + 1) / 2) * (keyWidth(most) + row.gap);

/** On a tall screen the keys move down, towards the thumb. */
const rowY = () => row.y - Math.min(100, 0.6 * spareHeight());

/**
 * Sets the height of the whole row, so keyRow gives no y of its own. A spare height of 100 puts it
 * at -510, and it stops at -550 however tall the screen is.
 */
class KeyRowLayout extends ScreenLayout {
  fit(): void {
    this.node.y = rowY();
  }
}

/** A key for each count. */
export function keyRow(
  level: CountingLevel,
  [verb, word]: Wording,
  bar: Component,
  keyOf: (count: number) => CountKey,
): Node {
  const { most } = level;
  const keys = rulesOf(level).counts.map((count) => {
    const countKey = keyOf(count);
    // The text shrinks as the row fills: 58 for one or two keys, 54 for three, 46 for four and 38
    // for five. The list has five sizes, so most has to lie between 1 and 5.
    const title = label(`${verb}${count}${word}`, [58, 58, 54, 46, 38][most - 1], {
      color: tone.sun.deep,
      strong: false,
    });
    // The key's component, Button and picture share this node because CountKey.switch looks for
    // them there. The title has a node of its own, so it can beckon without moving the key.
    return pictureNode(`key${count}`, key(keyWidth(most), row.height, 'sun'), { x: keyX(count, most) }, [
      countKey,
      component(Button, { onClick: () => countKey.onClick() }),
      node('title', { y: keyBuild(row.height).lip / 2 }, [title]),
    ]);
  });
  // Who reaches for what lies there sees that the keys play it.
  const things = node('things', { y: 430, size: [750, 640] });
  const showKeys = (event: TouchEvent) => {
    // The hand that points at one stays.
    event.stop();
    // Locked keys are passed over, so a touch during the computer's turn brings no answer.
    for (const one of keys) if (one.get(Button)!.enabled) beckon(one.child('title')!);
  };
  things.on('start', showKeys, things);
  // The bar has to sit on the direct parent of the keys, where HGButton looks for its manager. The
  // bot finds this node by the name keys.
  return node('keys', { zIndex: 25 }, [component(KeyRowLayout), bar, things, keys]);
}

/**
 * The readout shares a node with the label, because showCount writes to the label on the node it
 * is given.
 */
export const countPlaque = (readout?: Component): Node =>
  pictureNode('count', counter(210, 76), { y: 308, zIndex: 17 }, [node('numTip', {}, [label('', 48), readout])]);

export const tallyOf = (level: CountingLevel, wording: Wording, { places, markSize, onPlayed }: Scene) =>
  component(Tally, { rules: rulesOf(level), places, markSize, onPlayed, wording });

export function keyGuide(level: CountingLevel): Node | undefined {
  if (!level.guide) return undefined;
  // Points a little right of the middle of the key that bestCount picks for the full amount.
  const x = keyX(bestCount(level.amount, rulesOf(level)), level.most) + 40;
  // rowY is called inside the function, so the hand's place is worked out from the spare height at
  // that moment.
  return guideHand(() => [[x, rowY() - 24]]);
}
