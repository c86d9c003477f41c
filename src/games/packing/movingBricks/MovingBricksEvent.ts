/** In the order of their pictures. */
export enum BrickType {
  None,
  Red,
  Orange,
  Yellow,
  Green,
  Teal,
  Blue,
  Purple,
  Pink,
  Brown,
  Grey,
}
