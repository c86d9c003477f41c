import type { Point } from '../../../../engine';

export const DLPConstant = {
  Sound: { bgm: 'bgm', shengli: 'shengli', begin: 'xuanzhong', pull: '扔绳子', wrong: 'cuowu' },
  SpineAni: { Idle: 'daiji', Move: 'yidong', Pull: 'shousheng', Win: 'shengli', Lose: 'shibai' },
} as const;

export const DLPEventDef = {
  RopeDeleteFinish: 'DLPRopeDeleteFinish',
  DrawTalentCheckCanDraw: 'DLPDrawTalentCheckCanDraw',
} as const;

/** Asks whether a stretch of the stroke, in the world, may be drawn; silence refuses it. */
export interface DrawRequest {
  line: readonly [Point, Point];
  suc(): void;
}
