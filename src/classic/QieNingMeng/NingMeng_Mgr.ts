import { My_Data } from '../../store/data/My_Data';

/** Strokes that win an attempt. */
export const goal = 100;

export class NingMeng_Mgr {
  static readonly Instance = new NingMeng_Mgr();

  /** The share of players beaten, in per cent: less than ten for who fails, half of all at the goal, then ever more. */
  get_ChaoGuo_Per(): number {
    const { _Cut_NiMeng_Count: strokes } = My_Data.Instance;
    const share = strokes < goal ? strokes / 10 : 99.9 - 49.9 * Math.exp((goal - strokes) / 400);
    return Math.max(0.01, Math.floor(10 * share) / 10);
  }
}
