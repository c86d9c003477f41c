/*
 * Plays scripted moves in the scenes and checks what follows: a win or a loss, a card that shows,
 * a word that answers the wrong gesture. The moves go through movesOf to tryLevel, and the checks
 * then read the tree through LittleDetectiveGameLogic.inst. That is set when a scene loads, so a
 * check has to come after its play. From there stage.run moves the time on.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { component, Label, stage } from '../../../engine';
import { rectsMeet } from '../../../engine/geometry';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import { playOut } from '../../../kits/replay/playOut';
import type { Solution } from '../../../kits/replay/solution';
import { LittleDetectiveGameLogic } from './LittleDetectiveGameLogic';
import { type DetectiveLevel, littleDetectiveLevel } from './level';
import { movesOf } from './maker';
import { LDLevel2GameLogic } from './rules/LDLevel2GameLogic';
import { detectiveWords } from './words';

/**
 * True is a win, false a loss, and undefined a level that is still open at the end.
 */
const tryScene = (scene: DetectiveLevel['scene'], solution: Solution, seconds: number) =>
  tryLevel({
    kind: GameTypeDef.LittleDetective,
    folder: 'littleDetective',
    level: () => littleDetectiveLevel({ scene }),
    words: detectiveWords,
    solution,
    seconds,
  }).win;
const play = (scene: DetectiveLevel['scene'], moves: string, seconds = 6) => tryScene(scene, movesOf(moves), seconds);
const shows = (path: string) => LittleDetectiveGameLogic.inst.node.find(path)!.activeInTree;

// The pad decides at the fourth digit: 11041 wins on its first four, 1140 loses, and the three
// digits of 392 decide nothing.
test.each<[DetectiveLevel['scene'], string, boolean | undefined]>([
  ['safe', 'tap ljt,1.2,tap zt,drag wh box', true],
  ['safe', 'drag wh ljt,drag wh box', true],
  ['safe', 'type 1234', false],
  ['birthday', 'type 1140', false],
  ['birthday', 'type 11041', true],
  ['washroom', 'type 392', undefined],
  ['study', 'drag xianshiqi1 zhuozi1,tap zhuozi1,drag key xianshiqi1', undefined],
  ['fridge', 'drag touchYu mao,type 5209', true],
  ['porch', 'tap shuzi,0.5,drag yaoshi suo', undefined],
  ['bomb', 'tap shadai,0.4,tap shadai,0.4,drag jiandao zhadan', undefined],
  ['bomb', 'type 1234,tap shadai,0.4,tap shadai,0.4,tap shadai,drag jiandao zhadan', false],
])('%s: %s', (scene, moves, won) => expect(play(scene, moves)).toBe(won));

// The waits choose the case: 0.4 s between two taps is more than the 299 ms of a double tap, so
// the book stays in its case. The arcade's note falls for 0.5 s, so 0.4 + 0.3 s after the fourth
// tap it can be opened.
test.each<[DetectiveLevel['scene'], string, string, boolean]>([
  ['washroom', 'drag hz xsfBox', 'tipNode/step1', true],
  ['washroom', 'tap zj', 'tipNode', false],
  ['study', 'tap shujia,0.4,tap shujia,0.6,tap book', 'tipNode', false],
  ['study', 'twice shujia,0.6,tap book', 'tipNode/step1', true],
  ['study', 'twice book', 'tipNode', false],
  ['study', 'twice book,0.6,tap book', 'tipNode/step1', true],
  ['study', 'tap book,0.4,tap book,0.6,tap book', 'tipNode', false],
  ['bank', 'tap atm', 'shuzi', false],
  ['bank', 'up atm', 'shuzi', true],
  ['bank', 'twice wenjianbao,0.5,tap wenjian', 'tipNode/step1', true],
  ['fridge', 'tap zhituan1', 'tipNode', false],
  ['fridge', 'drag touchYu fanpen,tap zhituan1', 'tipNode/step1', true],
  ['treasure', 'drag yanjing map', 'tipNode/step2', true],
  ['treasure', 'drag zhang she,0.6,tap zhituan', 'tipNode/step3', true],
  ['porch', 'drag gutou gou', 'tipNode/step1', true],
  ['porch', 'drag gutou ren', 'gou2', true],
  ['bomb', 'tap zhitiao', 'tipNode/step1', true],
  ['bomb', 'drag zhitiao zhadan', 'tipNode', false],
  ['arcade', 'drag yingbi yingbingBox', 'time1', false],
  ['arcade', 'tap gaizi,drag yingbi yingbingBox', 'time1', true],
  ['arcade', `${'tap quqiuNode,0.4,'.repeat(4)}0.3,tap zhitiao`, 'tipNode/step1', true],
])('%s: after %s, %s shows: %s', (scene, moves, path, shown) => {
  play(scene, moves, 0.5);
  expect(shows(path)).toBe(shown);
  // Longer than the 2 s of a card, whenever it came.
  stage.run(2.1);
  expect(shows('tipNode')).toBe(false);
});

test('a card that comes while another one stands has its own two seconds', () => {
  play('birthday', 'tap rili,1,tap phone', 0.2);
  // The second card is about 0.2 s old here, so it is looked at when 0.5, 1.8 and 2.2 s old. A
  // timer left over from the first card would hide it at 1 s, and the second look would fail.
  const seen = [0.3, 1.3, 0.4].map((seconds) => {
    stage.run(seconds);
    return [shows('tipNode/step1'), shows('tipNode/step2')];
  });
  expect(seen).toEqual([
    [false, true],
    [false, true],
    [false, false],
  ]);
});

// 点一下 answers a drag of what wants a tap, 拖一拖 a tap on what wants a drag. Undefined means that no
// word came, as when yanjing is tapped while its card is still open.
test.each([
  ['bomb', 'drag shadai zhadan', '点一下'],
  ['bomb', 'drag zhitiao shadai', undefined],
  ['arcade', 'drag gaizi renku', '点一下'],
  ['washroom', 'tap hz', undefined],
  ['porch', 'tap gutou', '拖一拖'],
  ['porch', 'drag gutou shou,tap gutou', undefined],
  ['porch', 'drag gutou shou,tap shuzi,0.5,tap yaoshi', '拖一拖'],
  ['treasure', 'tap zhang', '拖一拖'],
  ['treasure', 'tap yanjing', '拖一拖'],
  ['treasure', 'drag yanjing map,tap yanjing', undefined],
  ['bomb', 'tap shadai,0.4,tap shadai,0.4,tap shadai,tap jiandao', '拖一拖'],
  ['bomb', 'tap zhitiao', undefined],
  ['arcade', 'tap gaizi,tap yingbi', '拖一拖'],
] as const)('%s: %s is answered by: %s', (scene, moves, word) => {
  play(scene, moves, 0.5);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test.each([
  ['treasure', 'tap zhang', ['zhang', 'qipao/body/paper']],
  ['arcade', 'tap gaizi,tap yingbi', ['yingbi', 'yingbingBox']],
] as const)('%s: after %s the word hides none of %j', (scene, moves, parts) => {
  play(scene, moves, 0.8);
  const word = LevelRoot.inst.root.find('remark/upright/words')!.worldBox();
  // In the arcade the slot is the sign handed to answerTap, which is why the word moves out of its
  // way.
  const isHidden = (path: string) => rectsMeet(word, LittleDetectiveGameLogic.inst.node.find(path)!.worldBox());
  expect(parts.filter(isHidden)).toEqual([]);
});

test.each([0, 5])('after a pause of %i s the code waits for the note, and no other card takes it away', (pause) => {
  // The note falls in 0.3 s, the second tap opens its card and the third renews it, so about 1.5 s
  // of reading are left when the sweat comes. The pause must not use them up.
  play('washroom', 'tap zj,0.5,tap zj,0.4,tap zj', 0.6);
  LevelRoot.still = true;
  stage.run(pause);
  LevelRoot.still = false;
  const root = LittleDetectiveGameLogic.inst.node;
  // playOut goes on in the running level, where play would load a new one.
  playOut({ root, words: detectiveWords, solution: movesOf('drag hz xsfBox,0.1,tap zj'), seconds: 0.2 });
  const seen = Array.from({ length: 50 }, () => {
    stage.run(0.1);
    return shows('tipNode/step1');
  });
  // A card of 2 s fills about 20 of the looks, 0.1 s apart. Had the code come at once, at least
  // 0.3 s of it would be over before the first look, leaving 17 at most.
  expect(seen.filter(Boolean).length).toBeGreaterThan(18);
});

// getAnswer needs nothing but the date, so a bare component without a scene will do.
test.each([
  ['3月1日', '0308'],
  ['2月22日', '0301'],
  ['10月24日', '1031'],
  ['12月28日', '0104'],
])('a week after %s is %s', (date, code) => expect(component(LDLevel2GameLogic, { date }).getAnswer()).toBe(code));

test('a trembling tap on the note shows its card', () => {
  // Loads the scene only to read where the note lies; tryScene then starts it afresh.
  play('bomb', '0.1', 0.2);
  const { x, y } = LittleDetectiveGameLogic.inst.node.child('zhitiao')!;
  // The finger slips by (4, 3), a distance of 5, within 0.1 s, and that still has to count as a
  // tap.
  tryScene(
    'bomb',
    [
      {
        drag: [
          [x, y],
          [x + 4, y + 3],
        ],
        for: 0.1,
      },
    ],
    0.5,
  );
  expect(shows('tipNode/step1')).toBe(true);
});
