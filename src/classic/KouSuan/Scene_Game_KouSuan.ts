/*
 * Runs one duel: the player types answers to a prepared list of questions while a scheduled
 * callback moves the opponent forward on its own. The matching overlay lies on top at first; when
 * it ends it calls show_Ready_Go, which starts the clock and the opponent. From then on each side
 * advances through its own counter, and they meet only in Game_Data.Game_Result, which the
 * opponent sets to FAILED if it gets through first. Keys and buttons other than btn_Back go
 * through press, and a right answer leads to the next question after a short pause.
 */
import { assign, ease, type Node, Sprite, type TouchEvent, tween } from '../../engine';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { COUNT_DOWN_TYPE, Count_Down, TIME_FORMAT } from '../../store/components/Count_Down';
import { GAME_RESULT } from '../../store/data/Common_Data';
import { Game_Data } from '../../store/data/Game_Data';
import { Res_Data } from '../../store/data/Res_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { UI_Mgr } from '../../store/mgr/UI_Mgr';
import { Math_Util } from '../../store/utils/Math_Util';
import { Key_One } from './Key_One';
import { KouSuan_Data, type Question } from './KouSuan_Data';
import { KouSuan_Mgr } from './KouSuan_Mgr';
import { lane } from './lane';
import { Question_One } from './Question_One';

const bundle = Res_Data.BUNDLE_NAME.KouSuan;
const { SCENE, COMPONENTS } = Scene_Data;
const data = KouSuan_Data.Instance;
const { Yes, No } = KouSuan_Data.Sound;

/** A comparison wants its sign; a number may be written in any way that reads as it. */
export function isRight({ answer }: Question, entry: string): boolean {
  // Spelling does not matter for a number: "07" passes for 7 and "0.50" for 0.5. The comparison is
  // exact, which works because question.ts computes decimals from integers with one division at
  // the end.
  return typeof answer === 'string' ? entry === answer : Number(entry) === answer;
}

/** A race through ten questions against an opponent who never errs. */
export class Scene_Game_KouSuan extends Scene_Base {
  override _sceneName = 'Scene_Game_KouSuan';
  override _Arr_Btn_Name = ['btn_Back', 'btn_Delete', 'btn_OK'];
  /** The question that each is at; one more than there are after the last. */
  _My_Question_Count = 1;
  _Other_Question_Count = 1;
  /**
   * Filled whole in init_Question; the present question is at index _My_Question_Count - 1.
   */
  _Arr_Question_One: Question[] = [];
  _Cur_Question_One!: Question_One;
  _Cur_Key = '';
  _Count_Down!: Count_Down;
  /** The right answer was confirmed; it counts once. */
  private isAnswered = false;
  /** Keys that were pressed since then: they are meant for the next question. */
  private early: string[] = [];

  override onLoad(): void {
    super.onLoad();
    this.init_Btn();
    Ad_Mgr.Instance.Show_My_Ad();
  }

  override start(): void {
    KouSuan_Mgr.Instance.clear();
    // The zIndex lies between Layer_Ready_Go at 40 and btn_Back at 60 in the prefab, so btn_Back
    // stays in front while the matching runs.
    this.add_Child(SCENE._Matching_KouSuan, bundle).zIndex = 50;
    this._Count_Down = this._view.lbl_Count_Down.get(Count_Down)!;
    // Both counters begin at 1, so with ten questions the bars open at a tenth, not at zero.
    this.update_My_Bar();
    this.update_Other_Bar();
    // The bundle holds these portraits for the ids 1 to 4, so the opponent's id has to be one of
    // them.
    this._Set_Img(this._view.head_Icon_Other, `head_Icon/game/${data._Other_Player_Data.id}`);
    this.set_Label(this._view.lbl_Type, data._Cur_Question_Data?.name ?? '');
    this.init_Key();
    // Must run before show_Question, which needs both the list and the two nodes that are made
    // here.
    this.init_Question();
    this.show_Question();
  }

  private init_Key(): void {
    for (const text of data._Arr_Key) {
      const key = UI_Mgr.Instance.Get_UI(COMPONENTS.Key_One, bundle);
      this._view.List_Key.add(key);
      key.get(Key_One)!.init_Data(text);
      key.on('end', this.on_Key_One_Click, this);
    }
  }

  private init_Question(): void {
    const type = KouSuan_Mgr.Instance.get_Question_Data(data._Cur_Question_Data?.id);
    if (!type) throw new Error('The duel has no question type.');
    const count = data._Max_Game_Question_Count;
    // All questions are drawn before the race, which lets the preview show one ahead of its turn.
    this._Arr_Question_One = Array.from({ length: count }, () => KouSuan_Mgr.Instance.create_Question(type));
    // The two nodes serve for the whole duel. The first one added, at 235, holds the present
    // question and the second, at 115, the preview; show_Question tells them apart by this order.
    for (const y of [235, 115]) {
      const item = UI_Mgr.Instance.Get_UI(COMPONENTS.Question_One, bundle);
      item.y = y;
      this._view.Layer_Question.add(item);
    }
  }

  /** The present question, and the next one small below it. */
  private show_Question(): void {
    for (const [n, item] of this._view.Layer_Question.children.entries()) {
      // At the tenth question the preview would need index 10, which is past the end of the list,
      // so its node is switched off instead.
      const question = this._Arr_Question_One[this._My_Question_Count - 1 + n];
      if (!question) {
        item.active = false;
        break;
      }
      const handler = item.get(Question_One)!;
      handler.init_Data(question);
      assign(item, n ? { scale: 0.8, opacity: 150 } : { scale: 1, opacity: 255 });
      if (!n) this._Cur_Question_One = handler;
    }
  }

  // ── Answers ──

  on_Key_One_Click({ currentTarget }: TouchEvent): void {
    this._Cur_Key = currentTarget.get(Key_One)!._Key;
    this.press(this._Cur_Key);
  }

  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    // The other buttons go on under their node names, so press receives either the text of a key
    // or one of "btn_OK" and "btn_Delete".
    if (name === 'btn_Back') Scene_Mgr.Instance.Show_Scene(SCENE._Main_KouSuan, bundle);
    else this.press(name);
  }

  /**
   * While isAnswered is set, keys are stored instead of acted on, and next plays them back through
   * this same method. Somebody who types the following answer during the pause loses nothing.
   */
  private press(key: string): void {
    if (this.isAnswered) {
      // A second tap on "OK" confirms nothing.
      if (key !== 'btn_OK' || this.early.length) this.early.push(key);
    } else if (key === 'btn_OK') this.check_Answer();
    else if (key === 'btn_Delete') this._Cur_Question_One.delete_Answer();
    else this._Cur_Question_One.set_Answer(key);
  }

  private check_Answer(): void {
    const item = this._Cur_Question_One;
    const right = isRight(this._Arr_Question_One[this._My_Question_Count - 1], item.get_My_Answer());
    Audio_Mgr.Instance.Play_Effect(right ? Yes : No, bundle);
    item.check_Answer(right);
    // A wrong entry changes neither the counter nor isAnswered, so the player stays at the same
    // question until it is right.
    if (!right) return;
    this.isAnswered = true;
    this.scheduleOnce(this.next, 0.3);
  }

  /**
   * Order matters here: show_Question first makes _Cur_Question_One the new question, then
   * isAnswered is cleared, and only then are the stored keys played back. Played back earlier,
   * they would reach the old question or be stored again.
   */
  private readonly next = () => {
    this._My_Question_Count++;
    // After the last question isAnswered stays true, so further keys are only stored and cannot
    // finish the duel a second time.
    if (this._My_Question_Count > data._Max_Game_Question_Count) {
      this.finish();
      return;
    }
    this.show_Question();
    this.isAnswered = false;
    this.update_My_Bar();
    const [current, preview] = this._view.Layer_Question.children;
    // The nodes keep their roles; the questions have already moved up by one. Each node therefore
    // starts lower and glides to its own place, the present one from the preview's height and
    // scale, which looks as if the preview rose.
    tween(current).set({ y: 115, scale: 0.8 }).to(0.16, { y: 235, scale: 1 }, ease.quadOut).start();
    tween(preview).set({ y: 40, opacity: 0 }).to(0.16, { y: 115, opacity: 150 }, ease.quadOut).start();
    // splice(0) empties the list and loops over a copy. If a stored OK confirms another right
    // answer, the rest of the keys land in the emptied list again and wait for the next round.
    for (const key of this.early.splice(0)) this.press(key);
  };

  private finish(): void {
    const game = Game_Data.Instance;
    // NULL means that the opponent is not through yet, so the player has won. Otherwise FAILED is
    // already set and stays, and no answer time is recorded.
    const won = game.Game_Result === GAME_RESULT.NULL;
    if (won) {
      game.Game_Result = GAME_RESULT.SUCCESS;
      data._My_Answer_Time = this._Count_Down._Time_S;
    }
    this.stop();
    Scene_Mgr.Instance.Show_Scene(won ? SCENE._Success_KouSuan : SCENE._Failed_KouSuan, bundle);
  }

  /** The race is decided: neither the clock nor the opponent goes on. */
  private stop(): void {
    this._Count_Down.Time_Stop();
    this.unschedule(this.other_Answer_One);
  }

  // ── The race ──

  /** Called when the matching is over. */
  show_Ready_Go(): void {
    const { Layer_Ready_Go, lbl_Ready_Go } = this._view;
    Layer_Ready_Go.active = true;
    this.set_Label(lbl_Ready_Go, '准备...');
    assign(lbl_Ready_Go, { scale: 0.8, opacity: 255 });
    // Each word fades for 1 s with 0.2 s between them, so the clock and the opponent start 2.2 s
    // after the call, in the last step of this chain.
    tween(lbl_Ready_Go)
      .to(1, { scale: 1, opacity: 0 })
      .delay(0.2)
      .call(() => this.set_Label(lbl_Ready_Go, '开始!'))
      .set({ scale: 0.8, opacity: 255 })
      .to(1, { scale: 1, opacity: 0 })
      .call(() => {
        Layer_Ready_Go.active = false;
        this.start_Count_Down();
      })
      .start();
  }

  private start_Count_Down(): void {
    const clock = this._Count_Down;
    clock._Count_Down_Type = COUNT_DOWN_TYPE.ZHENGJISHI;
    clock._Time_Format = TIME_FORMAT.TIME_M;
    clock.Time_Begin(1, 0, 1, () => {});
    this.other_Answer();
  }

  /** The opponent thinks as long as its grade says. */
  private other_Answer(): void {
    const id = data._Cur_Question_Data?.id;
    // The duel's type must belong to the chosen grade; without an entry of that id, reading
    // ai_speed would throw.
    const [low, high] = data._Cur_Grade_Data!.question_Type.find((entry) => entry.id === id)!.ai_speed;
    // Drawing in tenths and dividing afterwards gives pauses finer than a second: with bounds 2
    // and 4, a draw of 37 means 3.7 s.
    this.scheduleOnce(this.other_Answer_One, Math_Util.Create_Random(10 * low, 10 * high) / 10);
  }

  /**
   * Each call plans the following one through other_Answer, so at most one is pending, and stop
   * ends the chain by unscheduling this same function.
   */
  private readonly other_Answer_One = () => {
    this._Other_Question_Count++;
    if (this._Other_Question_Count > data._Max_Game_Question_Count) {
      // The scene does not change here. finish reads this result once the player is through and
      // then shows the failure.
      Game_Data.Instance.Game_Result = GAME_RESULT.FAILED;
      // His face shows that he is there; the player still ends his own ten.
      this._view.Mark_Done.active = true;
      UI_Mgr.Instance.Node_Scale(this._view.head_Icon_Other, true, 0.25, 1, 1.2);
      return;
    }
    this.update_Other_Bar();
    this.other_Answer();
  };

  private update_My_Bar(): void {
    const { my_Bar, lbl_Progress, head_Icon_My } = this._view;
    this.fill(my_Bar, lbl_Progress, head_Icon_My, this._My_Question_Count);
  }
  private update_Other_Bar(): void {
    const { other_Bar, lbl_Progress_Other, head_Icon_Other } = this._view;
    this.fill(other_Bar, lbl_Progress_Other, head_Icon_Other, this._Other_Question_Count);
  }
  /**
   * Bar and face move by the same share: at 5 of 10 the range is 0.5 and the face goes to -326 +
   * 240 = -86. Both counters return before they update a bar past the last question, so the range
   * stays at 1 or below.
   */
  private fill(bar: Node, text: Node, face: Node, count: number): void {
    const sprite = bar.get(Sprite)!;
    const range = count / data._Max_Game_Question_Count;
    tween(sprite, bar).to(0.3, { range }, ease.quadOut).start();
    tween(face)
      .to(0.3, { x: lane.left + range * lane.length }, ease.quadOut)
      .start();
    // Runs beside the tween above without a conflict, since that one moves x and this one only the
    // scale.
    tween(face).to(0.1, { scale: 1.18 }).to(0.16, { scale: 1 }, ease.backOut).start();
    // The 10 is part of the text while the bar divides by _Max_Game_Question_Count, so the two
    // have to change together.
    this.set_Label_Param(text, '{0}/10题', count);
  }
}
