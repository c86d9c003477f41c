/** What a grouped layout may name. */
export enum MahjongType {
  None,
  一万,
  一饼,
  东,
  九万,
  九条,
  九饼,
  五万,
  五条,
  五饼,
  北,
  南,
  发,
  一条,
  白板,
  中,
  西,
}

/** All kinds of tiles. */
export const idList = Array.from({ length: 17 }, (_, i) => i + 1);
/** The kind of each `MahjongType`. */
export const MahjongNameConfig = [17, ...idList.slice(0, 16)];

export interface MahjongConfig {
  MahjongType: MahjongType;
  /** How many triples of it. */
  MahjongNum: number;
}

/** How a layout is dealt. */
export interface DealRules {
  /** How many kinds a plain layout has. */
  typeNum: number;
  /** The slots of the bar. */
  posNum: number;
  offX: number;
  offY: number;
  /** A grouped layout is dealt from `levelConfig`; what it has no room for refills its columns. */
  isUseNewConfig: boolean;
  /** So many of the first triples lie on top, and in the reserve. Of a kind that is named twice, the last entry counts. */
  MahjongGroupNum: number[];
  levelConfig: MahjongConfig[];
  /** Of a generated grid that spreads its kinds over rows and columns: how many columns it has. */
  spreadOver: number;
}

/** Later tiles lie on earlier ones. */
export type Shape = (readonly [x: number, y: number])[];

/** Where the tiles of a stage lie, and how they are dealt. */
export interface Layout {
  places: Shape;
  rules: Partial<DealRules>;
  idea?: string;
}

export interface TripleLevel extends Layout {
  /** Several levels play this stage: these have a layout of their own, by their number. */
  layouts?: Readonly<Record<number, Layout>>;
  solution?: { bot: number }[];
}

export const layoutIn = (stage: TripleLevel, level: number): Layout => stage.layouts?.[level] ?? stage;

/** The share of a tile that another one must hide to cover it. */
export const areamPer = 1 / 6;
/** From one tile of a column to the next. */
export const rowStep = 74;
/** From the bar up to the lowest tile that a column may have. */
export const aboveBar = 180;
/** A column of so many tiles or fewer gets at most so many from the reserve. */
export const [shortColumn, mostFresh] = [3, 5];
