/*
 * Loads and stores the player's record, and finds and makes questions for the screens. `init_Data`
 * has to run before a screen reads the record. Later changes live in KouSuan_Data alone until
 * `update_My_Game_Data` writes them.
 */
import { latest, parts, sum } from '../../core/save/joins';
import { GAME_RESULT } from '../../store/data/Common_Data';
import { Game_Data } from '../../store/data/Game_Data';
import { Game_Mgr } from '../../store/mgr/Game_Mgr';
import { KouSuan_Data, type PlayerRecord, type Question, type QuestionType } from './KouSuan_Data';
import { createQuestion } from './question';

const { KouSuanData } = KouSuan_Data.Storage_Key;
/**
 * For joining two states of the record: the counts use `sum`, but a grade can't be added up and
 * uses `latest`.
 */
const joinRecord = parts((name) => (name === 'Cur_Grade_Data' ? latest : sum));

/** Keeps the player's record and makes the questions. */
export class KouSuan_Mgr {
  static readonly Instance = new KouSuan_Mgr();

  /** Takes the stored record; what is no whole number from 0 on counts as missing. */
  init_Data(): void {
    const data = KouSuan_Data.Instance;
    const stored = Game_Mgr.Instance.get_Item<PlayerRecord>(KouSuanData, data.My_Game_Data);
    // -5, 2.5 and "many" all become 0, each without harm to the other fields.
    const count = (value: unknown) => (Number.isSafeInteger(value) && (value as number) >= 0 ? (value as number) : 0);
    data.My_Game_Data = {
      Coin: count(stored.Coin),
      Win_Count: count(stored.Win_Count),
      PK_Count: count(stored.PK_Count),
      Cur_Grade_Data: stored.Cur_Grade_Data ?? null,
    };
  }

  update_My_Game_Data(): void {
    Game_Mgr.Instance.set_Item(KouSuanData, KouSuan_Data.Instance.My_Game_Data, joinRecord);
  }

  create_Question(type: QuestionType): Question {
    return createQuestion(type);
  }

  get_Question_Data(id?: number): QuestionType | null {
    // Id 0 and a missing id skip the search; like an unknown id they give null.
    return (id && KouSuan_Data.Instance._Arr_Question_Data.find((type) => type.id === id)) || null;
  }

  /** Before a duel. */
  clear(): void {
    Game_Data.Instance.Game_Result = GAME_RESULT.NULL;
    KouSuan_Data.Instance._My_Answer_Time = 0;
  }
}
