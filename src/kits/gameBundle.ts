import { moodOf } from '../art/music/moodOf';
import { music } from '../art/music/music';
import { effect } from '../art/sound/sounds';
import { addTexts, gamePlaces } from '../core/catalogue/GameLevelConfig.json';
import type { LevelWords } from '../core/catalogue/levelRecords';
import { assign, type BundleContent, type Clip, type Node, type Prefab, prefab } from '../engine';
import type { Bot, Goal, Solution } from './replay/solution';
import { TipOfStart } from './tips/TipOfStart';
import { asWay, tipPicture } from './tips/tipPicture';

/** What a level holds besides the game's own data. */
export interface Solved {
  solution?: Solution;
  /** What the player has to see here; the sheet counts them. */
  idea?: string;
}

/** What proves the levels of a game; it lies in the bundle under "<folder>/proof". */
export interface GameProof {
  /** By the name of the prefab. */
  solutions: Readonly<Record<string, Solution | undefined>>;
  ideas: Readonly<Record<string, string | undefined>>;
  words?: (move: string) => Solution;
  bot?: Bot;
  goal?: Goal;
}

type Sounds = readonly (string | Clip)[] | Readonly<Record<string, Clip>>;

interface GameParts<L> {
  /** As the level records name it. */
  folder: string;
  /** The content of "levels.json": prefab numbers, or stage numbers where there is a `root`. */
  levels: unknown;
  /** Builds the level, or the stage, from its data. */
  level: (data: L, number: number) => Node;
  /** Praises, tips and tasks of the levels. */
  texts?: LevelWords<L>;
  /**
   * Pictures for the tip window, for levels whose records have no sentence. True: the solution is drawn on the board.
   * "lasting": so it is, and even where one step wins, a wrong one stays until the level begins anew. A function makes its
   * own of the level that has just begun, with `solvedTip()` or `ringTip()`.
   */
  tips?: boolean | 'lasting' | ((level: Node, data: L) => Node);
  /** Which levels have such a picture; all, if nothing is said. */
  hasTip?: (data: L) => boolean;
  /** Whether the picture is taken in the first step: its words ask for pieces that a quick finger has soon moved. */
  tipsAtOnce?: boolean | ((data: L) => boolean);
  /** Of games with stages: what holds them, the prefab 99999 of all levels. */
  root?: () => Node;
  /** What is in memory before the level begins, under "<folder>/res"; a sound is a shared name or an `ownSound()`. */
  res?: Omit<BundleContent, 'sound'> & { sound?: Sounds };
  /** By which name the rules ask for the game's music, if not by "bgm"; false where it lies elsewhere. */
  tune?: string | false;
  /** Other assets, by their whole paths: parts that load themselves, tip pictures. */
  more?: BundleContent;
  /** Turns a move in the game's own words into touches, as the level stands now. */
  words?: (move: string) => Solution;
  /** Plays the levels whose solution leaves them to it. */
  bot?: Bot;
  /** Of a game that never ends: what the proof takes for its win. */
  goal?: Goal;
}

type Assets = Record<string, Record<string, unknown>>;

/** The music of the game in this folder, as its mood wants it. */
function tuneOf(folder: string): Clip {
  const [place] = [...gamePlaces].find(([, names]) => names.has(folder)) ?? [folder];
  return music(moodOf(place), folder);
}

/** A game's bundle: its level prefabs and resources under the paths by which the level flow asks for them. */
export function gameBundle<L>({
  folder,
  levels,
  level,
  texts,
  tips,
  hasTip = () => Boolean(tips),
  tipsAtOnce,
  root,
  res = {},
  tune = 'bgm',
  more = {},
  words,
  bot,
  goal,
}: GameParts<L>): BundleContent {
  const entries = Object.entries(levels as Record<string, L & Solved>);
  if (texts) addTexts(folder, new Map(entries.map(([number, board]) => [Number(number), board])), texts);
  const nameOf = (number: string) => (root ? `level${number}` : number);
  const prefabs: [string, Prefab][] = entries.map(([number, data]) => [
    `${folder}/levels/${nameOf(number)}`,
    prefab(nameOf(number), () => {
      const made = level(data, Number(number));
      const paint = () => {
        if (typeof tips === 'function') return tips(made, data);
        const tip = tipPicture(made, data.solution ?? [], words);
        return tips === 'lasting' ? asWay(tip) : tip;
      };
      const isAtOnce = typeof tipsAtOnce === 'function' ? tipsAtOnce(data) : tipsAtOnce;
      if (hasTip(data)) assign(made.addComponent(TipOfStart), { paint, ...(isAtOnce && { delay: 0 }) });
      return made;
    }),
  ]);
  for (const [number, data] of entries)
    if (hasTip(data))
      prefabs.push([root ? `tip/${Number(number) - 1}` : `${folder}/tips/${number}`, prefab('tip', TipOfStart.copy)]);
  if (root) prefabs.push([`${folder}/levels/99999`, prefab('99999', root)]);
  const proof: GameProof = {
    solutions: Object.fromEntries(entries.map(([number, { solution }]) => [nameOf(number), solution])),
    ideas: Object.fromEntries(entries.map(([number, { idea }]) => [nameOf(number), idea])),
    words,
    bot,
    goal,
  };
  const content: Assets = { prefab: Object.fromEntries(prefabs), json: { [`${folder}/proof`]: proof } };
  const { sound = [], ...others } = res;
  for (const [type, assets] of Object.entries(others))
    for (const [path, asset] of Object.entries(assets ?? {}))
      content[type] = { ...content[type], [`${folder}/res/${path}`]: asset };
  const nameOne = (one: string | Clip) => (typeof one === 'string' ? [one, effect(one)] : [one.name, one]);
  const sounds = Array.isArray(sound) ? sound.map(nameOne) : Object.entries(sound);
  if (tune) sounds.push([tune, tuneOf(folder)]);
  content.sound = Object.fromEntries(sounds.map(([name, clip]) => [`${folder}/res/sound/${name}`, clip]));
  for (const [type, assets] of Object.entries(more)) content[type] = { ...content[type], ...assets };
  return content as BundleContent;
}
