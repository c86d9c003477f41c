/** What the panel and the stop-the-picture game know of each other. */
export class AnZanTing_Data {
  static readonly Instance = new AnZanTing_Data();

  /** The chosen way to play, 1 to 3. */
  _Cur_Mode = 1;
}
