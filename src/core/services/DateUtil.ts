export class DateUtil {
  /** Today on this device, such as "3月5日". */
  static getCurDayInfo(): string {
    const today = new Date();
    return `${today.getMonth() + 1}月${today.getDate()}日`;
  }
}
