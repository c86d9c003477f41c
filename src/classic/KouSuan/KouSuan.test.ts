/*
 * Tries the arithmetic game from its question maker up to whole duels played by taps on a
 * simulated stage. Before each test `start` resets the shared data and opens the main screen,
 * because the singletons outlive a test. Questions are made at random and answered a second time
 * by an independent solver. The duels read the current question from the scene, type its answer on
 * the keypad and let the stage's time run on.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { device, Label, stage } from '../../engine';
import { GAME_TYPE } from '../../store/data/My_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { seen, tap, tryClassic } from '../../store/trial';
import content from './bundle';
import { KouSuan_Data, MATH_TYPE, type Question, type QuestionType } from './KouSuan_Data';
import { KouSuan_Mgr } from './KouSuan_Mgr';
import { createQuestion } from './question';
import { isRight, type Scene_Game_KouSuan } from './Scene_Game_KouSuan';
import { winRate } from './Scene_Main_KouSuan';
import { grades, questionTypes } from './tables';

const data = KouSuan_Data.Instance;
const { SCENE } = Scene_Data;
/**
 * Only for use while a duel's scene is open; the `!` hides that there may be none.
 */
const duel = () => Scene_Mgr.Instance.Scene_Handler<Scene_Game_KouSuan>(SCENE._Game_KouSuan)!;
/**
 * Takes the last node of that name where several are seen, and gives undefined where there is
 * none.
 */
const textOf = (name: string) => seen(name).at(-1)?.get(Label)?.text;
const isOpen = (name: string) => seen(name).length > 0;

/**
 * The order matters: the shared data is emptied first, then the game is set up with `kept` as its
 * storage, and the record is loaded before the main screen shows it.
 */
function start(kept: Record<string, unknown> = {}): void {
  data._Cur_Grade_Data = undefined;
  data.My_Game_Data = { Coin: 0, Win_Count: 0, PK_Count: 0, Cur_Grade_Data: null };
  tryClassic(GAME_TYPE.KouSuan, 'KouSuan', content, kept);
  KouSuan_Mgr.Instance.init_Data();
  Scene_Mgr.Instance.Show_Scene(SCENE._Main_KouSuan);
  stage.run(0.2);
}
beforeEach(() => start());

describe('questions', () => {
  /** What a child would answer to what stands there; all numbers are hundredths of whole ones. */
  function solve({ num_1, num_2, num_3, math }: Question, { math_type: [kind] }: QuestionType): number | string {
    // Rounded hundredths keep binary fractions out of the sums: 0.1 + 0.2 would miss 0.3, but (10
    // + 20) / 100 meets it.
    const [a, b] = [Math.round(100 * num_1), Math.round(100 * num_2)];
    // 35% arrives as 35, so a is 3500 and the answer 0.35.
    if (kind === MATH_TYPE.BAIFENSHU_XIAOSHU) return a / 10000;
    // 80 x 30% gives 8000 * 3000 / 1000000 = 24; the percent sign accounts for the additional
    // factor of 100.
    if (kind === MATH_TYPE.BAIFENSHU_X) return (a * b) / 1000000;
    switch (math) {
      case '+':
        return (a + b) / 100;
      case '-':
        return (a - b) / 100;
      case 'x':
        // Both factors carry 100, hence 10000: 1.2 x 0.5 is 120 * 50 / 10000 = 0.6. In a division
        // the two cancel out.
        return (a * b) / 10000;
      case '÷':
        return a / b;
      case '...':
        // The quotient is part of the question and the remainder is asked for: 17 ÷ 5 = 3 ... 2,
        // from 17 - 5 * 3.
        return num_1 - num_2 * num_3;
      default:
        return a > b ? '>' : a < b ? '<' : '=';
    }
  }
  /** The largest number that stands in a question or answers it, and the smallest answer. */
  const bounds: Readonly<Record<string, readonly [most: number, least: number]>> = {
    '10以内加减': [10, 0],
    '20以内加减': [20, 0],
    '100以内加减': [100, 0],
    表内乘法: [81, 1],
    表内除法: [81, 1],
    有余数除法: [89, 1],
    两三位数加减: [1998, 1],
    小数加减: [19.98, 0.01],
    除数是一位数: [8100, 10],
    小数除法: [90, 10],
  };

  // One test for each pair of grade and question type, so a type that several grades share is
  // tried once for each of them.
  it.each(grades.flatMap(({ name, question_Type }) => question_Type.map(({ id }) => [name, id] as const)))(
    '%s, type %i',
    (_, id) => {
      const type = KouSuan_Mgr.Instance.get_Question_Data(id)!;
      const questions = Array.from({ length: 400 }, () => createQuestion(type));
      for (const question of questions) {
        const { answer, num_1, num_2 } = question;
        const expected = solve(question, type);
        // The question stands on both sides only so that a failure prints it together with the
        // wrong answer.
        expect([question, answer]).toEqual([question, expected]);
        // It can be typed, and every number is short and plain.
        expect(isRight(question, String(answer))).toBe(true);
        // Allows -1 for a missing number, up to eight digits with at most two decimals, or a sign
        // of comparison. An exponent or a long binary fraction fails.
        for (const number of [num_1, num_2, answer]) expect(String(number)).toMatch(/^(-1|\d{1,8}(\.\d{1,2})?|[<=>])$/);
        if (type.name in bounds) {
          const [most, least] = bounds[type.name];
          expect(Math.max(num_1, num_2, Number(answer))).toBeLessThanOrEqual(most);
          expect(Number(answer)).toBeGreaterThanOrEqual(least);
        }
      }
      // Guards against a maker that keeps repeating itself: 400 questions must hold more than ten
      // different ones.
      expect(new Set(questions.map((question) => JSON.stringify(question))).size).toBeGreaterThan(10);
    },
  );

  it('come from tables that hold together', () => {
    const ids = questionTypes.map(({ id }) => id);
    // A lookup by id takes the first match, so a second type with the same id could never be
    // reached.
    expect(new Set(ids).size).toBe(ids.length);
    for (const { question_Type } of grades)
      for (const { id, ai_speed } of question_Type) {
        expect(ids).toContain(id);
        expect(ai_speed[0]).toBeLessThan(ai_speed[1]);
      }
    expect(KouSuan_Mgr.Instance.get_Question_Data(0)).toBeNull();
  });

  // Numbers are compared by value, so zeros in front or behind don't matter, and an empty entry
  // counts as 0. Signs have to match exactly.
  it.each<[number | string, string, boolean]>([
    [12.5, '12.50', true],
    [12.5, '012.5', true],
    [0, '', true],
    [0, '?', false],
    [0.5, '1/2', false],
    [1.2, '1.2.', false],
    ['>', '>', true],
    ['>', '>>', false],
    [5, '=', false],
  ])('%j answered by "%s": %s', (answer, entry, right) => {
    expect(isRight({ id: 1, num_1: 1, num_2: 1, num_3: -1, math: '+', answer }, entry)).toBe(right);
  });
});

describe('duels', () => {
  // Finds each key by its place in `_Arr_Key`, so the keypad has to show the keys in that order:
  // "12.5" taps 0, 1, 13 and 4.
  const type = (text: string) => {
    for (const key of text) tap('Key_One', data._Arr_Key.indexOf(key));
  };
  // The count starts at 1 with the first question, hence the - 1.
  const question = () => duel()._Arr_Question_One[duel()._My_Question_Count - 1];
  function answer(): void {
    type(String(question().answer));
    tap('btn_OK');
    // Longer than the 0.3 seconds for which the mark stands, so the next question is ready
    // afterwards.
    stage.run(0.4);
  }
  /** Opens one and waits until the race begins. */
  function race(): void {
    tap('btn_PK', 0);
    // Covers the search for an opponent and the countdown; the check below makes sure that the
    // latter is gone.
    stage.run(10.2);
    expect(isOpen('Layer_Ready_Go')).toBe(false);
  }

  it('is won by ten right answers, which count once', () => {
    race();
    type('99');
    tap('btn_OK');
    stage.run(0.4);
    // After a wrong answer the duel stays at question 1. The last entry seen belongs to another
    // card and still waits with "?", while the current one has been emptied.
    expect([duel()._My_Question_Count, textOf('lbl_Answer')]).toEqual([1, '?']);
    expect(duel()._Cur_Question_One.get_My_Answer()).toBe('');
    for (let i = 0; i < 10; i++) answer();
    const { My_Game_Data, _My_Answer_Time } = data;
    expect(isOpen('Scene_Success_KouSuan')).toBe(true);
    expect(My_Game_Data).toMatchObject({ Coin: 50, Win_Count: 1, PK_Count: 1 });
    expect(textOf('lbl_Answer_Time')).toBe(`答对10题  用时${_My_Answer_Time}秒`);
    // Nothing runs on below.
    stage.run(100);
    expect(duel()._Count_Down._Time_S).toBe(_My_Answer_Time);
    // The second tap must add nothing: 50 coins become 250 once, on the screen and in storage.
    tap('btn_Coin');
    tap('btn_Coin');
    expect([textOf('lbl_Coin'), JSON.parse(device.storage.get('classic.KouSuanData')!).Coin]).toEqual(['250', 250]);
    const portrait = data._Other_Player_Data.id;
    tap('btn_Play');
    expect([isOpen('Scene_Success_KouSuan'), isOpen('Scene_Matching_KouSuan')]).toEqual([false, true]);
    // Another round keeps the opponent. Going back while matching leaves the number of duels at 1.
    expect(data._Other_Player_Data.id).toBe(portrait);
    tap('btn_Back');
    expect([textOf('lbl_WinCount'), textOf('lbl_Win_Per'), data.My_Game_Data.PK_Count]).toEqual(['1胜', '100.0%', 1]);
  });

  it('is lost to a faster opponent, but only after the tenth answer', () => {
    race();
    stage.run(80);
    // 11 means that the opponent has finished ten questions. The player may still play to the end,
    // and only then is the duel lost.
    expect([duel()._Other_Question_Count, isOpen('Scene_Failed_KouSuan')]).toEqual([11, false]);
    for (let i = 0; i < 10; i++) answer();
    expect(isOpen('Scene_Failed_KouSuan')).toBe(true);
    expect(data.My_Game_Data).toMatchObject({ Coin: 0, Win_Count: 0, PK_Count: 1 });
    tap('btn_Back');
    expect([textOf('lbl_Win_Per'), isOpen('Scene_Game_KouSuan')]).toEqual(['0.0%', false]);
  });

  it('ticks the opponent off when he is done, not at his tenth question', () => {
    race();
    // Goes frame by frame to catch the moment at which the count is reached. The text is the same
    // at 10 and 11, so the tick alone tells them apart.
    const ticked = (count: number) => {
      while (duel()._Other_Question_Count < count) stage.step();
      return [textOf('lbl_Progress_Other'), isOpen('Mark_Done')];
    };
    expect([ticked(10), ticked(11)]).toEqual([
      ['10/10题', false],
      ['10/10题', true],
    ]);
  });

  it('takes a right answer once, and what is typed meanwhile for the next question', () => {
    race();
    type(String(question().answer));
    const ok = seen('btn_OK')[0].worldBox();
    const click = () => {
      stage
        .finger()
        .down(ok.x + 40, ok.y + 40)
        .up();
      stage.step();
    };
    // The second click falls while the first is still being marked. The count must end at 2, not
    // 3, and the 7 belongs to the new question.
    click();
    click();
    type('7');
    stage.run(0.4);
    expect([duel()._My_Question_Count, duel()._Cur_Question_One.get_My_Answer()]).toEqual([2, '7']);
  });

  // At 8 taps a second they come every 0.125 seconds, well within the time of a mark, so keys for
  // the next question arrive early.
  it.each([3, 5, 8])('is won at %i taps a second, which open nothing on the result', (pace) => {
    race();
    const tapAt = (key: { worldPlace: { x: number; y: number } }) => {
      const { x, y } = key.worldPlace;
      stage.finger().down(x, y).up();
      stage.run(1 / pace);
    };
    const ok = seen('btn_OK')[0];
    for (const { answer } of duel()._Arr_Question_One) {
      for (const sign of String(answer)) tapAt(seen('Key_One')[data._Arr_Key.indexOf(sign)]);
      tapAt(ok);
    }
    // Goes on tapping the same spot for up to a second until the result opens, then once more. The
    // coins must stay at 50, which shows that no key of the result took the tap.
    for (let i = 0; i < pace && !isOpen('Scene_Success_KouSuan'); i++) tapAt(ok);
    tapAt(ok);
    expect([isOpen('Scene_Success_KouSuan'), data.Coin]).toEqual([true, 50]);
  });

  // At 9 seconds the countdown isn't over, so the entry must still hold its "?".
  it('takes no keys before it begins', () => {
    tap('btn_PK', 0);
    stage.run(9);
    type('5');
    expect(duel()._Cur_Question_One.get_My_Answer()).toBe('?');
  });
});

it('another grade brings its own duels and is kept', () => {
  expect([seen('PK_One').length, textOf('lbl_Win_Per')]).toEqual([4, '0%']);
  tap('btn_Down');
  tap('Grade_One', 2);
  expect([textOf('lbl_Grade'), textOf('lbl_Name'), isOpen('List_Grade')]).toEqual(['三年级', '整百整千比大小', false]);
  expect(JSON.parse(device.storage.get('classic.KouSuanData')!).Cur_Grade_Data.id).toBe(3);
  tap('btn_Back');
  expect(Scene_Mgr.Instance.isOpen).toBe(false);
});

// One finger rests on the third grade while another starts a duel. Letting go afterwards must not
// switch the grade, which stays 1.
it('keeps the grade of a duel that opens while another one is held', () => {
  tap('btn_Down');
  const { x, y } = seen('Grade_One')[2].worldPlace;
  const held = stage.finger(1).down(x, y);
  const key = seen('btn_PK')[0].worldPlace;
  stage.finger().down(key.x, key.y).up();
  stage.run(0.1);
  held.up();
  stage.run(0.1);
  expect([isOpen('Scene_Matching_KouSuan'), data._Cur_Grade_Data!.id]).toEqual([true, 1]);
});

// One decimal is kept, and no duels at all give a plain 0 instead of a division by zero.
it.each([
  [0, 0, '0'],
  [2, 3, '66.7'],
  [1, 2, '50.0'],
  [1, 8, '12.5'],
])('%i wins of %i duels: %s%%', (won, played, text) => expect(winRate(won, played)).toBe(text));

// Each field is judged by itself: the two broken ones become 0, the sound 4 stays.
it('takes no broken record', () => {
  start({ KouSuanData: { Coin: -5, Win_Count: 'many', PK_Count: 4 } });
  expect(data.My_Game_Data).toMatchObject({ Coin: 0, Win_Count: 0, PK_Count: 4 });
});

// Had the released key left a duel behind, two steps back wouldn't be enough to close everything.
it('leaves no duel behind when the way back is held while one is begun', () => {
  const { x, y } = seen('btn_Back')[0].worldPlace;
  const back = stage.finger(1).down(x, y);
  const key = seen('btn_PK')[0].worldPlace;
  stage.finger().down(key.x, key.y).up();
  stage.run(0.1);
  back.up();
  stage.run(6);
  tap('btn_Back');
  tap('btn_Back');
  expect(Scene_Mgr.Instance.isOpen).toBe(false);
});
