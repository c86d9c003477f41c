/**
 * Numbers that tell contact handlers which shapes have met; Exit jumps to 10, so Deadly is 11.
 */
export enum BeadTag {
  Body,
  Feet,
  Floor,
  Bead,
  Wall,
  Gate,
  GateCounter,
  Exit = 10,
  Deadly,
}
