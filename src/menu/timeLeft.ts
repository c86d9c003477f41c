import { TimeSystem } from '../core/TimeSystem';

/** "59分30秒", from an hour on "23小时59分30秒". */
export const timeLeft = (seconds: number): string => TimeSystem.convertTime(seconds, true).replace('时', '小时');
