/**
 * Turns angles, durations and today's date into what is displayed; `timeOf` splits the seconds and
 * `two` pads each part for both time formats.
 */
const two = (value: number) => String(value).padStart(2, '0');

/**
 * Hours don't wrap at 24: 90061 seconds give [25, 1, 1].
 */
function timeOf(seconds: number): [hours: number, minutes: number, seconds: number] {
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
}

/** Numbers as players read them. */
export const DataUtil = {
  radToAngle: (angle: number): number => (angle * 180) / Math.PI,
  /** "03:05", from an hour on "01:03:05". */
  convertTime(seconds: number): string {
    const parts = timeOf(seconds).map(two);
    return (seconds < 3600 ? parts.slice(1) : parts).join(':');
  },
  convertTime2(seconds: number): string {
    const [hours, minutes, rest] = timeOf(seconds).map(two);
    return `${seconds < 3600 ? '' : `${hours}小时`}${minutes}分${rest}秒`;
  },
};

export const DateUtil = {
  /** Today, as "3月5日". */
  getCurDayInfo(): string {
    const now = new Date();
    // `getMonth` counts from 0, so March comes as 2.
    return `${now.getMonth() + 1}月${now.getDate()}日`;
  },
};
