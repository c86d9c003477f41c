/*
 * Decides who paints in each level of the dyeing challenge. A crew joins a figure to the word that
 * names it in the tips and to the places where it works. `crewOf` finds the crew from the level's
 * position in the list, not from its id.
 */
import { brush } from '../../../art/figures/accessories/brush';
import { mortarboard } from '../../../art/figures/accessories/mortarboard';
import type { Accessory, CastFigure } from '../../../art/figures/build/castFigure';
import { girl } from '../../../art/figures/cast/girl';
import { man } from '../../../art/figures/cast/man';
import { rocket } from '../../../art/figures/cast/rocket';
import { tractor } from '../../../art/figures/cast/tractor';
import { woman } from '../../../art/figures/cast/woman';
import { housePainter, wearing } from '../common/dyeing/painters';
import type { Place } from '../common/painting/studio';

const courtHair: Accessory = {
  name: 'courtHair',
  raw: '<svg viewBox="0 0 32 32"><path fill="#2B1E4D" d="M1 11Q16 5 31 11L29 20Q16 15 3 20z"/><path fill="#F94C6E" d="M2 19h2v10H2zM28 19h2v10h-2z"/><circle cx="16" cy="13" r="4.6" fill="#FF82CB"/><circle cx="16" cy="13" r="1.8" fill="#FFE16B"/><circle cx="7" cy="14" r="2" fill="#FFE16B"/><circle cx="25" cy="14" r="2" fill="#FFE16B"/></svg>',
  on: 'head',
  size: 96,
  x: 0,
  y: 128,
};

interface Crew {
  word: string;
  figure: CastFigure;
  /**
   * Must not be empty: levels take these in turn by the remainder of their number.
   */
  places: readonly Place[];
}

const painters: Crew = { word: '油漆工', figure: housePainter, places: ['workshop', 'garden', 'attic'] };
const trucks: Crew = { word: '工程车', figure: tractor, places: ['yard', 'garden'] };
const girls: Crew = { word: '女孩', figure: wearing(girl, brush), places: ['garden', 'workshop'] };
const maids: Crew = { word: '宫女', figure: wearing(woman, courtHair, brush), places: ['hall'] };
const scholars: Crew = { word: '书生', figure: wearing(man, mortarboard, brush), places: ['attic'] };
const rockets: Crew = { word: '火箭', figure: rocket, places: ['roof'] };

/** Five levels each; the tips of the last five name nobody. */
// biome-ignore format: reads as a row
const turns = [
  painters, trucks, girls, painters, maids, painters, rockets, trucks, painters,
  scholars, painters, girls, trucks, painters, maids, painters, rockets,
];

/**
 * Levels count from 1: level 5 gives index 0, the painters, and level 6 index 1, the trucks. The
 * 17 turns reach exactly to level 85, so more levels need more turns.
 */
export const crewOf = (level: number): Crew => turns[Math.floor((level - 1) / 5)];
