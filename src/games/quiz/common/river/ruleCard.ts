/*
 * Makes the card that states the level's rule, with sample passengers beside the words. `pieces`
 * chooses the content by game type and draws the samples with `lookNode`, so they look like those
 * on the board. For the weighing rule the card also holds the load display, which the game logic
 * updates.
 */
import { ink, tone } from '../../../../art/drawing/palette';
import { plaque } from '../../../../art/panels/panels';
import { arrow } from '../../../../art/things/tools';
import { label, type Node, node, pictureNode } from '../../../../engine';
import { casts } from '../country/casts';
import { lookNode } from './looks';
import { RCGameType, RCKindPlayerType, type RiverLevel, type Traveller } from './RCDef';

/**
 * The tags need a label with `rich` set, as in `sentence`.
 */
const red = (words: string) => `[color=${tone.berry.lip}]${words}[/color]`;
const sentence = (words: string, x: number) =>
  node('rule', { x }, [label(words, 32, { rich: true, lineHeight: 40, color: ink })]);

function pieces(level: RiverLevel): Node[] {
  const { chaserName, chasedName } = casts[level.cast];
  // Figures at 0.62 of their size that don't move.
  const small = (one: Traveller, x: number) => lookNode(level, one, { x, y: -42, scale: 0.62 });
  const beside = (a: Traveller, b: Traveller, words: string) => [small(a, -290), small(b, -220), sentence(words, 80)];
  switch (level.mode) {
    // Neither sample has a group, so both fall on group 0 and show the same couple's colour.
    case RCGameType.配对:
      return beside(
        {},
        { kind: RCKindPlayerType.类2 },
        `${chasedName}没有${red('同色')}的${chaserName}陪着\n开船时不能和别的${chaserName}同岸或同船`,
      );
    case RCGameType.抓捕:
      return beside(
        { isSupervisor: true },
        {},
        `两岸和船上的${chasedName}\n都要${red(`有${chaserName}看着`)}，不然就跑了`,
      );
    // The flag is on the second sample here, because under this rule it marks the chased. The
    // chaser thus stands on the left as before.
    case RCGameType.平衡:
      return beside(
        {},
        { isSupervisor: true },
        `哪边岸上${red(`${chaserName}比${chasedName}多`)}\n${chasedName}就遭殃（连船上的一起算）`,
      );
    // `riverLevel` finds the number by this node's name and hands it to the logic, so the name has
    // to match there.
    case RCGameType.称重:
      return [
        sentence(`船最多载重${red(`${level.limit}`)}\n超重就会沉`, -160),
        node('总重量标识', { x: 170 }, [label(`0/${level.limit}`, 64, { color: tone.leaf.lip })]),
      ];
    default: {
      // The distinct links in passenger order, without the keeper, whose group is 0. With no
      // dragon this gives 2, 3, 4.
      const chain = [...new Set(level.passengers.map(({ group = 0 }) => group))].filter(Boolean);
      // Centres the chain on 130: three links stand at 20, 130 and 240. Half steps give the arrows
      // between them, at 75 and 185.
      const x = (i: number) => 130 + (i - (chain.length - 1) / 2) * 110;
      return [
        sentence(`只有${red('农夫')}会划船\n他不在就会：`, -210),
        ...chain.map((group, i) => small({ group }, x(i))),
        ...chain.slice(1).map((_, i) => pictureNode('eats', arrow('berry', 40), { x: x(i + 0.5) })),
      ];
    }
  }
}

/** The level's rule in words and pictures. */
export const ruleCard = (level: RiverLevel, y: number): Node =>
  pictureNode('card', plaque(694, 112), { y }, pieces(level));
