/** Writes to the console how long a step took. Everybody shares the one mark. */
export class TimeTestSystem {
  private static start = 0;

  static recordTime(text: string): void {
    TimeTestSystem.start = Date.now();
    console.log(text);
  }
  static showPassedTime(text: string): void {
    console.log(`${text} 耗时: ${(Date.now() - TimeTestSystem.start) / 1000}秒`);
  }
}
