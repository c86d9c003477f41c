/*
 * Chooses the words for a level: praise, a tip and, on special boards, a task with its answer. The
 * tip goes by the level number and the task by what the board holds, so both rely on how the maker
 * gives casts to levels.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { pointInPolygon } from '../../../engine/geometry';
import { type Board, cageLevel, helperLevels, pointsOf } from './board';

const praise = [
  '严丝合缝！',
  '大家都安全啦！',
  '真有办法！',
  '好眼力！',
  '固若金汤！',
  '图形小达人！',
  '太可靠了！',
  '想得真周到！',
  '这都难不倒你！',
  '干得漂亮！',
];

/** Helper and chaser, in the order of the casts. */
const pairs = [
  ['农夫', '大灰狼'],
  ['小狗', '狐狸'],
  ['蜜蜂', '大熊'],
  ['魔法师', '幽灵'],
  ['狮子', '老虎'],
  ['小狗', '馋猫'],
];

/** What is special about a board: its task, and what helps there. */
function noveltyOf({
  trap,
  hidden,
  isDisguised,
  chaser,
  helper,
  cage,
  pen = [],
  cast = 0,
}: Partial<Board>): readonly [task: string, tip: string] | undefined {
  // The order matters: a pit together with a hidden piece has to be tested before either alone, or
  // its own words would not be reached.
  if (isDisguised) return ['咦，是不是混进来了谁？', '把露出尾巴的拖到外面。'];
  if (trap && hidden !== undefined) return ['缺口有陷阱，栅栏还少一段', '挖出栅栏，缺口留给陷阱。'];
  if (trap) return ['有个缺口不用围，那是陷阱', '缺口留给树枝下的陷阱。'];
  if (hidden !== undefined) return ['栅栏少了一段，擦一擦地面', '先挖出埋着的那段栅栏。'];
  const isInside = chaser && !helper && !cage && pointInPolygon({ x: chaser[0], y: chaser[1] }, pointsOf(pen));
  return isInside ? [`这回把${pairs[cast][1]}围起来`, '它出不来，大家就安全啦。'] : undefined;
}

function tipOf(level: number): string {
  if (level === cageLevel) return '栅栏不够用，\n把笼子拖到大灰狼身上。';
  const turn = helperLevels.indexOf(level);
  if (turn < 0) return '移动或转动彩色的栅栏，\n首尾相接围成圈，再点“开始”。';
  // The seventh helper level starts the pairs again, in step with the maker's turn % 6.
  const [helper, chaser] = pairs[turn % pairs.length];
  return `${helper}躲在屏幕边上，\n快拖到${chaser}身上。`;
}

export const texts: LevelWords<Partial<Board>> = (level, _prefabId, board) => {
  // Without a novelty both are undefined and their keys are left out below. On cage and helper
  // levels the last spread overrides task.
  const [task, hint] = noveltyOf(board) ?? [];
  return {
    successTip: praise,
    gameTip: tipOf(level),
    ...(task && { task, gameAnswer: hint }),
    ...((level === cageLevel || helperLevels.includes(level)) && { task: '想办法保护大家' }),
  };
};
