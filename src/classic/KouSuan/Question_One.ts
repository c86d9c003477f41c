/*
 * Shows a question in one of three layouts and takes the player's entry. `init_Data` must come
 * first, since it picks the `row` in which the entry and its marks are found. The entry has no
 * field of its own: its label holds it, and the methods that add, delete and read work on that
 * text. `check_Answer` only shows a verdict that the caller has reached.
 */
import { glyph } from '../../art/drawing/glyphs';
import { ink, inkSoft } from '../../art/drawing/palette';
import { plaque } from '../../art/panels/panels';
import { component, Label, Layout, label, type Node, node, pictureNode, prefab, tween } from '../../engine';
import { Scene_Base } from '../../store/base/Scene_Base';
import { answerBox } from './art';
import { MATH_TYPE, type Question } from './KouSuan_Data';
import { KouSuan_Mgr } from './KouSuan_Mgr';

/** What stands in an entry that waits for its first key. */
const open = '?';
const letters = 62;
/** How wide a question may be on its card. */
const room = 640;

const layouts = ['Question_JiaJianChengChu', 'Question_DaXiao', 'Question_YuShu'] as const;
/**
 * "..." is no part of "+-x÷" and gets the layout for remainders; what is left, such as ">", is a
 * comparison.
 */
const layoutOf = (math: string) => ('+-x÷'.includes(math) ? layouts[0] : math === '...' ? layouts[2] : layouts[1]);

/** One question with its entry. */
export class Question_One extends Scene_Base {
  override _sceneName = 'Question_One';
  _Data?: Question;
  /** The layout that shows. */
  private row?: Node;
  /** Its scale: eight digits on both sides need smaller ones. */
  private rest = 1;

  init_Data(question?: Question): void {
    if (!question) return;
    this._Data = question;
    const { num_1, num_2, num_3, math } = question;
    for (const name of layouts) this._view[name].active = name === layoutOf(math);
    const row = this._view[layoutOf(math)];
    this.row = row;
    const texts = { lbl_Num_1: num_1, lbl_Num_2: num_2, lbl_Num_3: num_3, lbl_Math: math };
    for (const [name, text] of Object.entries(texts)) {
      // Not every layout has all four parts: a comparison has neither a third number nor a sign. A
      // number of -1 is written but hidden.
      const part = row.child(name);
      this.set_Label(part, text);
      if (part) part.active = text !== -1;
    }
    // Has to follow the loop, which has just made the sign visible that a lone share hides again.
    this.showPercents(row, question);
    // Drops a pending `endWrong` of the previous question, which would otherwise empty the new
    // entry.
    this.unscheduleAll();
    this.mark(undefined);
    this.set_Answer(open);
    // The parts are laid out before the width is read. A row of 800 then gets 640 / 800 = 0.8,
    // while a short one stays at 1.
    row.get(Layout)?.layout();
    this.rest = Math.min(1, room / row.width);
    row.scale = this.rest;
  }

  /** Puts a key's text behind the entry; no text or "?" replaces it. */
  set_Answer(text = ''): void {
    // "?" and "7" give "7", "1" and "2" give "12". The waiting "?" never becomes part of an
    // answer.
    const entry = this.get_My_Answer();
    this.write(text === '' || text === open || entry === open ? text : entry + text);
  }
  /**
   * Deleting the waiting "?" leaves an empty entry.
   */
  delete_Answer(): void {
    this.write(this.get_My_Answer().slice(0, -1));
  }
  get_My_Answer(): string {
    return this.entry.get(Label)!.text;
  }

  /** Shows for a moment whether the entry was right; a wrong one is emptied then. */
  check_Answer(ok = true): void {
    this.mark(ok);
    const row = this.row!;
    // The jump starts from and returns to the fitted scale; a plain 1 would make a long question
    // outgrow its card.
    const { rest } = this;
    if (ok)
      tween(row)
        .to(0.1, { scale: 1.06 * rest })
        .to(0.16, { scale: rest })
        .start();
    else tween(row).to(0.05, { x: 10 }).to(0.07, { x: -10 }).to(0.07, { x: 10 }).to(0.05, { x: 0 }).start();
    // A wrong entry stays readable for 0.3 seconds before it goes. A right one is left as it is
    // and loses just its mark.
    this.scheduleOnce(ok ? this.endRight : this.endWrong, 0.3);
  }

  private readonly endRight = () => this.mark(undefined);
  private readonly endWrong = () => {
    this.mark(undefined);
    this.set_Answer('');
  };

  private get entry(): Node {
    return this.row!.find('answer_Bg/lbl_Answer')!;
  }

  /** Long entries get smaller letters. */
  private write(text: string): void {
    const { entry } = this;
    this.set_Label(entry, text);
    // A box of 210 leaves 182 for the text, so an entry 260 wide is scaled to 0.7. The inner `max`
    // keeps an empty entry from dividing by zero.
    entry.scale = Math.min(1, (entry.parent!.width - 28) / Math.max(1, entry.width));
    entry.get(Label)!.color = text === open ? inkSoft : ink;
  }

  /**
   * Without a verdict both marks are hidden, otherwise exactly one shows.
   */
  private mark(ok?: boolean): void {
    for (const name of ['Mark_Yes', 'Mark_No'])
      this.row!.find(`answer_Bg/${name}`)!.active = ok !== undefined && (name === 'Mark_Yes') === ok;
  }

  /** "35% =", "80 x 30% =": a share has a percent sign and may stand alone. */
  private showPercents(row: Node, { id, num_2 }: Question): void {
    const kinds = KouSuan_Mgr.Instance.get_Question_Data(id)?.math_type ?? [];
    const isShare = kinds.some((kind) => kind === MATH_TYPE.BAIFENSHU_XIAOSHU || kind === MATH_TYPE.BAIFENSHU_X);
    // A share without a second number is the "35% =" kind: its sign goes, and the percent sign
    // moves to the first number.
    const alone = num_2 === -1;
    const show = (name: string, shown: boolean) => {
      const part = row.child(name);
      if (part) part.active = shown;
    };
    show('percent_1', isShare && alone);
    show('percent_2', isShare && !alone);
    if (alone) show('lbl_Math', false);
  }
}

const text = (name: string, content = '') => node(name, {}, [label(content, letters, { color: ink })]);

const answer = (width: number) =>
  pictureNode('answer_Bg', answerBox(width), {}, [
    node('lbl_Answer', {}, [label(open, letters, { color: inkSoft })]),
    (['done', 'wrong'] as const).map((sign, i) =>
      pictureNode(i ? 'Mark_No' : 'Mark_Yes', glyph(sign, 60), { x: width / 2 - 6, y: 36, active: false }),
    ),
  ]);

/**
 * `sizesNode` makes the row as wide as its parts, which `init_Data` relies on when it fits the row
 * to the card.
 */
const row = (name: string, parts: readonly Node[]) =>
  node(name, { y: 2 }, [component(Layout, { kind: 'row', spacingX: 16, sizesNode: true }), ...parts]);

/**
 * The order of the parts is the order on the card. For remainders the "÷" is fixed and `lbl_Math`
 * carries the "..." before the entry.
 */
export const questionPrefab = prefab('Question_One', () =>
  node('Question_One', { size: [690, 112] }, [
    component(Question_One),
    pictureNode('bg', plaque(690, 112)),
    row('Question_JiaJianChengChu', [
      text('lbl_Num_1'),
      text('percent_1', '%'),
      text('lbl_Math'),
      text('lbl_Num_2'),
      text('percent_2', '%'),
      text('', '='),
      answer(210),
    ]),
    row('Question_DaXiao', [text('lbl_Num_1'), answer(104), text('lbl_Num_2')]),
    row('Question_YuShu', [
      text('lbl_Num_1'),
      text('', '÷'),
      text('lbl_Num_2'),
      text('', '='),
      text('lbl_Num_3'),
      text('lbl_Math'),
      answer(130),
    ]),
  ]),
);
