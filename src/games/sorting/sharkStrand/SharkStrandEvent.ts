/** In the order of their pictures. */
export enum SharkType {
  None,
  Blue,
  Red,
  Yellow,
  Green,
  Purple,
  Pink,
  Orange,
}
