/** Names of reports. */
export const ReportEventType = {
  Start: 'Start1',
  Loading_game: 'Loading_game1',
  Complete_Loading_game: 'Complete_Loading_game1',
  Pattern_start: 'Pattern_start1',
  Pattern_exit: 'Pattern_exit1',
  Pattern_end: 'Pattern_end1',
  Video_click: 'Video_click1',
  Video_show: 'Video_show1',
  Video_success: 'Video_success1',
  Coin_level: 'coin_level',
  System_show: 'System_show',
} as const;

/** Why a video was asked for. */
export const ReportData = {
  VideoEvent: {
    补充体力: '补充体力',
    无限体力: '无限体力',
    提前解锁模式ID: '提前解锁模式ID',
    查看提示: '查看提示',
    跳过关卡: '跳过关卡',
    加时间: '加时间',
    解锁所有玩法: '解锁所有玩法',
    提前解锁关卡ID: '提前解锁关卡ID',
  },
} as const;
