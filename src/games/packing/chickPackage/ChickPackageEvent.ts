/** In the order of their pictures. */
export enum ChickType {
  None,
  Yellow,
  Red,
  Blue,
  Green,
  Purple,
  Pink,
  Orange,
  Grey,
}
