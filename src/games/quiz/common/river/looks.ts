/*
 * Decides how a traveller looks under the level's rule, for the passengers on the board and for
 * the small ones on the rule card. `figureOf` picks the figure and `scaleOf` its size; `lookNode`
 * joins them and adds the signs a player needs, such as a couple's ball or a weight. Where
 * `figureOf` returns nothing, the traveller is food and gets pictures instead.
 */
import banana from '~icons/fluent-emoji-flat/banana?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import cheese from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import corn from '~icons/fluent-emoji-flat/ear-of-corn?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import cabbage from '~icons/fluent-emoji-flat/leafy-green?raw';
import cake from '~icons/fluent-emoji-flat/shortcake?raw';
import { kinds, tone } from '../../../../art/drawing/palette';
import { dragon, farmer } from '../../../../art/figures/cast';
import { plaque } from '../../../../art/panels/panels';
import { ball } from '../../../../art/things/signs';
import { type FigureData, label, type Node, type NodeProps, node, pictureNode } from '../../../../engine';
import { casts } from '../country/casts';
import { figureNode } from '../country/figure';
import { foodPicture, magicPicture } from './art';
import { RCGameType, RCKindPlayerType, type RiverLevel, type Traveller } from './RCDef';

/**
 * No more of the level than the look depends on.
 */
type Setting = Pick<RiverLevel, 'mode' | 'cast' | 'limit'>;

/** What the chased ones like; all others like cake. */
const foods: Record<string, string> = {
  小猪: cabbage,
  小鸡: corn,
  老鼠: cheese,
  企鹅: fish,
  猴子: banana,
  兔子: carrot,
  仓鼠: corn,
  小猫: fish,
  熊猫: cabbage,
};
/** The colours and signs of couples, far apart. */
const couples = [0, 5, 3, 2, 6];

/** Food has no figure. */
export function figureOf({ mode, cast, limit = 0 }: Setting, one: Traveller): FigureData | undefined {
  const { chaser, chased } = casts[cast];
  const { group = 0, weight = 0, isSupervisor } = one;
  switch (mode) {
    case RCGameType.配对:
      // Guardian and ward of a group share a colour. `couples` has five entries, so groups run
      // from 0 to 4.
      return (one.kind === RCKindPlayerType.类2 ? chased : chaser).with({ colour: tone[kinds[couples[group]].tone] });
    case RCGameType.称重:
      // The heavier half is drawn as chasers: with a limit of 80, 45 is one and 40 is not.
      return weight > limit / 2 ? chaser : chased;
    case RCGameType.克制:
      // Keepers have no group and fall on 0, the farmer. Group 4, the food, lies past the end and
      // gives undefined.
      return [farmer, dragon, chaser, chased][group];
    case RCGameType.抓捕:
      return isSupervisor ? chaser : chased.with({ dress: ['rope'] });
    default:
      // The roles are the reverse of the case above: here the chased carry the supervisor's flag.
      return isSupervisor ? chased : chaser;
  }
}

function scaleOf({ mode, limit = 0 }: Setting, { kind, weight = 0 }: Traveller): number {
  // Grows with the share of the limit: 40 of 80 gives 0.96. The cap of 1.3 stops the growth at
  // 1.12.
  if (mode === RCGameType.称重) return 0.86 + 0.2 * Math.min(1.3, weight / limit);
  return kind === RCKindPlayerType.类2 ? 0.82 : 1;
}

/** A passenger with all that the rule needs to be seen; one that stands for a picture doesn't move. */
export function lookNode(setting: Setting, one: Traveller, place: NodeProps = {}, moves = false): Node {
  const data = figureOf(setting, one);
  const { chasedName } = casts[setting.cast];
  // Made twice, as `ground` and `river`; the one in the basket starts hidden, because food begins
  // on land.
  const food = (name: string, inBasket: boolean) =>
    pictureNode(name, foodPicture(chasedName, foods[chasedName] ?? cake, inBasket), {
      anchor: [0.5, 0],
      active: !inBasket,
    });
  // The scale goes to the figure alone, so tag and ball keep their size on small passengers.
  const scale = scaleOf(setting, one);
  return node('look', place, [
    data ? figureNode(data, { scale }, moves ? 'daiji' : '') : [food('ground', false), food('river', true)],
    setting.mode === RCGameType.配对 && pictureNode('couple', ball(couples[one.group ?? 0], 44), { x: 34, y: 38 }),
    one.weight !== undefined &&
      // Lower on small ones, whom it would hide.
      pictureNode('tag', plaque(70, 42, 18, 4), { y: Math.min(34, 0.36 * (data?.height ?? 100) - 14) }, [
        node('weight', {}, [label(`${one.weight}`, 34)]),
      ]),
    one.changes && pictureNode('magic', magicPicture, { x: 42, y: 122 }),
  ]);
}
