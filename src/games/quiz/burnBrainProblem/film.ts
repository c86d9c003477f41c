import { assemble, joint } from '../../../art/figures/build/parts';
import type { WorldName } from '../../../art/scenery/worlds';
import { assign, ease, type FigureData, type FigurePart, type Motion, readingTime } from '../../../engine';
import type { BBPChapterAnim } from './BBPSpineLogic';

/** Where a player's feet are, its size (negative: it looks left), and what it does. */
type Stand = readonly [x: number, y: number, scale: number, motion?: string];
type Layout = Readonly<Record<string, Stand>>;

/** A sentence, the players who move while it is told, and a sound. */
type Beat = readonly [line: string, moves: Layout, sound?: string];

export interface Choice {
  word: string;
  /** The picture on its key. */
  sign: string;
  beats: readonly Beat[];
}

interface Chapter {
  question: string;
  set: Layout;
  right: Choice;
  wrong: Choice;
  isRightFirst?: boolean;
}

export interface Story {
  place: readonly [WorldName, seed?: number, raised?: number];
  /** Hindmost first. */
  players: Readonly<Record<string, FigureData>>;
  chapters: readonly Chapter[];
}

export interface Shot {
  line: string;
  sound?: string;
  from: Layout;
  to: Layout;
}

/** A shot lasts as long as its line takes to read, a question's goes round and round. */
const secondsOf = ({ line, from, to }: Shot) => (from === to ? 2 : Math.max(1.3, readingTime(line)));
/** Seconds at the beginning of a shot in which its players move to their places. */
const moving = 0.8;
/** Pictures are painted for the scale of their node, so the film is shown enlarged and its players shrunk. */
export const filmScale = 3;

/** All shots of a story by their names, and which of them each chapter plays. */
export function shotsOf({ chapters }: Story) {
  const shots = new Map<string, Shot>();
  const anims = chapters.map(({ question, set, right, wrong }, c): BBPChapterAnim => {
    const chapterIdle = `idle ${c}`;
    shots.set(chapterIdle, { line: question, from: set, to: set });
    const namesOf = ({ word, beats }: Choice) => {
      let from = set;
      return beats.map(([line, moves, sound], i) => {
        const [name, to] = [`${word} ${c} ${i}`, { ...from, ...moves }];
        shots.set(name, { line, sound, from, to });
        from = to;
        return name;
      });
    };
    return { chapterIdle, animNameArrRight: namesOf(right), animNameArrFail: namesOf(wrong) };
  });
  return { shots, anims };
}

/** All players as one figure, whose motions are the shots. */
export function filmOf(name: string, { players }: Story, shots: ReadonlyMap<string, Shot>): FigureData {
  const cast = Object.entries(players);
  const parts = cast.flatMap(([who, figure]): FigurePart[] => [
    ...assemble([joint(who, [0, 0])]),
    ...figure.parts.map((part) => ({
      ...part,
      name: `${who}/${part.name}`,
      parent: part.parent ? `${who}/${part.parent}` : who,
    })),
  ]);
  const motionOf = (shot: Shot): Motion => {
    const { from, to } = shot;
    const seconds = secondsOf(shot);
    const pose: Motion['pose'] = (t, part) => {
      const share = ease.quadInOut(Math.min(1, (t * seconds) / moving));
      for (const [who, figure] of cast) {
        const end = to[who] ?? [0, 0, 0];
        // Who was not there grows on the spot.
        const start = from[who] ?? [end[0], end[1], 0];
        const between = (a: number, b: number) => a + (b - a) * share;
        const size = between(Math.abs(start[2]), Math.abs(end[2]));
        const [x, y] = [between(start[0], end[0]), between(start[1], end[1])];
        const scaleY = size / filmScale;
        assign(part(who), {
          x: x / filmScale,
          y: y / filmScale,
          scaleX: Math.sign(end[2] || start[2]) * scaleY,
          scaleY,
        });
        const isWalking = share < 1 && Math.abs(end[0] - start[0]) > 60 && figure.height > 110;
        const own = size ? figure.motion(isWalking ? 'run' : (end[3] ?? 'daiji')) : undefined;
        // Whole rounds, so that a shot can loop.
        own?.pose((t * Math.max(1, Math.round(seconds / own.seconds))) % 1, (of) => part(`${who}/${of}`));
      }
    };
    return { seconds, pose };
  };
  const motions = new Map([...shots].map(([shot, content]) => [shot, motionOf(content)]));
  return { name, width: 750, height: 1000, parts, names: [...motions.keys()], motion: (shot) => motions.get(shot) };
}
