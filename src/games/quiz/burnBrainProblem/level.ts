/*
 * Builds a level's node tree from a story and keeps its parts in step. The shot names from shotsOf
 * serve both as the figure's motions and as the chapters' animation lists, and the caption looks
 * up the same names on the same figure. The positions of the cards also give the taps of the
 * solutions.
 */
import { ink } from '../../../art/drawing/palette';
import { plaque } from '../../../art/panels/panels';
import type { WorldName } from '../../../art/scenery/worlds';
import { component, Figure, label, type Node, node, pictureNode } from '../../../engine';
import type { Solved } from '../../../kits/gameBundle';
import { place } from '../common/scenes/pieces';
import { room } from '../common/scenes/room';
import { tallOnly } from '../common/scenes/TallOnly';
import { answerCard } from './answerCard';
import { BBPCaption } from './BBPCaption';
import { BBPSpineLogic } from './BBPSpineLogic';
import { BurnBrainProblemGameLogic } from './BurnBrainProblemGameLogic';
import { filmOf, filmScale, type Story, shotsOf } from './film';
import { floorPicture } from './floors';
import { town } from './town';

/**
 * A place listed here brings its own ground, so a story's seed and raised values count only for
 * the others.
 */
const grounds: Partial<Record<WorldName, () => Node>> = { room: () => room('sun'), street: town };

const keysY = -400;
const keyX = (isFirst: boolean) => (isFirst ? -180 : 180);

export function storyLevel({ story }: { story: Story }, number: number) {
  const { shots, anims } = shotsOf(story);
  // A story needs at least one chapter, or reading the opening's idle below throws.
  const [opening] = anims;
  const film = component(Figure, { data: filmOf(`story ${number}`, story, shots), auto: opening.chapterIdle });
  return node('burnBrainProblem', {}, [
    component(BurnBrainProblemGameLogic, { totalChapter: story.chapters.length }),
    grounds[story.place[0]]?.() ?? place(...story.place),
    tallOnly([pictureNode('floor', floorPicture(story.place[0]), { y: -478 })]),
    node('story', {}, [
      component(BBPSpineLogic, { chapterAnimArr: anims }),
      node('film', { scale: filmScale }, [film]),
    ]),
    pictureNode('caption', plaque(690, 112), { y: 420 }, [
      component(BBPCaption, { film, shots }),
      node('line', { y: 4 }, [label('', 42, { color: ink })]),
    ]),
    node('btnGroup', { y: keysY, scale: 0, active: false }, [
      story.chapters.map(({ right, wrong, isRightFirst = false }) => {
        const pair = [
          answerCard(right, true, isRightFirst, keyX(isRightFirst)),
          answerCard(wrong, false, !isRightFirst, keyX(!isRightFirst)),
        ];
        // The game logic takes cards by position and shows the first one first, so the left card
        // must come first in each pair.
        return isRightFirst ? pair : pair.reverse();
      }),
    ]),
  ]);
}

/**
 * The point at y -400 hits both card sizes: a low card reaches from -515 to -285, a high one from
 * -631 to -285.
 */
export const choose = (isFirst: boolean) => ({ tap: [keyX(isFirst), keysY] as const });

/**
 * Later questions wait 6 seconds, while the shots of the answer before them play. For picnic the
 * keys are right, left, right.
 */
export const solved = (story: Story, idea: string): Solved & { story: Story } => ({
  story,
  idea,
  solution: story.chapters.flatMap(({ isRightFirst = false }, i) => [{ wait: i ? 6 : 1.5 }, choose(isRightFirst)]),
});
