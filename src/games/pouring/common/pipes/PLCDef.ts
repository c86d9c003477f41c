/** What fills a pipe. Where two liquids meet, the higher one wins. The names also name skins, motions and sounds. */
export enum LiquidType {
  /** The empty hose itself. */
  Pipe,
  None,
  /** Water, ice, poison, fire, energy. */
  shui,
  bin,
  du,
  huo,
  neng,
}

export const HeadParticleColor: Readonly<Partial<Record<LiquidType, string>>> = {
  [LiquidType.shui]: '2490ff',
  [LiquidType.bin]: 'e8fdff',
  [LiquidType.du]: 'b231f8',
  [LiquidType.huo]: 'f85714',
  [LiquidType.neng]: 'fff169',
};

/** When stopped flows start again, the higher kind comes first. */
export enum MachineType {
  Converter,
  /** A source. */
  Out,
  Container,
}

export enum PortOutType {
  /** Hands liquid on across its connection, or sprays it. */
  Process,
  /** Delivers to the receiver beside it. */
  End,
  /** The outlet of a source. */
  Out,
}

export enum PipeGroupType {
  Group1 = 1,
  Group2,
  Group3,
  Group4,
  Group5,
  Group6,
  Group7,
  Group8,
  Group9,
  Group10,
  Group11,
}

export enum AnimalState {
  None,
  Die,
  Live,
}

export const PLCEventDef = { AttackAnimal: 'AttackAnimal' } as const;

/** The one liquid that helps an animal in each state. */
export const condition: Readonly<Partial<Record<LiquidType, LiquidType>>> = {
  [LiquidType.shui]: LiquidType.shui,
  [LiquidType.huo]: LiquidType.bin,
  [LiquidType.bin]: LiquidType.huo,
  [LiquidType.neng]: LiquidType.neng,
};
