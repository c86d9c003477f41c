import { ink } from '../../../art/drawing/palette';
import { key } from '../../../art/panels/keys';
import { plaque } from '../../../art/panels/panels';
import { component, Figure, label, node, pictureNode } from '../../../engine';
import type { Solved } from '../../../kits/gameBundle';
import { place, thing } from '../common/scenes/pieces';
import { BBPButtonLogic } from './BBPButtonLogic';
import { BBPCaption } from './BBPCaption';
import { BBPSpineLogic } from './BBPSpineLogic';
import { BurnBrainProblemGameLogic } from './BurnBrainProblemGameLogic';
import { type Choice, filmOf, filmScale, type Story, shotsOf } from './film';

const keysY = -400;
const keyX = (isFirst: boolean) => (isFirst ? -165 : 165);

const answer = ({ word, sign }: Choice, isRight: boolean, isFirst: boolean) =>
  pictureNode(word, key(290, 230, 'paper'), { x: keyX(isFirst), scale: 0 }, [
    component(BBPButtonLogic, { isRight }),
    thing(`answer ${word}`, sign, 130, { y: 36 }),
    node('word', { y: -60 }, [label(word, 44, { color: ink })]),
  ]);

export function storyLevel({ story }: { story: Story }, number: number) {
  const { shots, anims } = shotsOf(story);
  const [opening] = anims;
  const film = component(Figure, { data: filmOf(`story ${number}`, story, shots), auto: opening.chapterIdle });
  return node('burnBrainProblem', {}, [
    component(BurnBrainProblemGameLogic, { totalChapter: story.chapters.length }),
    place(...story.place),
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
        const pair = [answer(right, true, isRightFirst), answer(wrong, false, !isRightFirst)];
        return isRightFirst ? pair : pair.reverse();
      }),
    ]),
  ]);
}

export const choose = (isFirst: boolean) => ({ tap: [keyX(isFirst), keysY] as const });

export const solved = (story: Story, idea: string): Solved & { story: Story } => ({
  story,
  idea,
  solution: story.chapters.flatMap(({ isRightFirst = false }, i) => [{ wait: i ? 6 : 1.5 }, choose(isRightFirst)]),
});
