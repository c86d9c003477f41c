/*
 * Builds the scene of one duel against the robot and the root that surrounds all of them. The
 * stage's number picks the thing to be taken and the colour of the cloth, and the shared counting
 * duel supplies the play itself. The root brings the workshop, the tool keys, the curtain and an
 * empty levelRoot node.
 */
import battery from '~icons/fluent-emoji-flat/battery?raw';
import chip from '~icons/fluent-emoji-flat/floppy-disk?raw';
import die from '~icons/fluent-emoji-flat/game-die?raw';
import gear from '~icons/fluent-emoji-flat/gear?raw';
import gem from '~icons/fluent-emoji-flat/gem-stone?raw';
import joystick from '~icons/fluent-emoji-flat/joystick?raw';
import magnet from '~icons/fluent-emoji-flat/magnet?raw';
import puzzle from '~icons/fluent-emoji-flat/puzzle-piece?raw';
import planet from '~icons/fluent-emoji-flat/ringed-planet?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import toolbox from '~icons/fluent-emoji-flat/toolbox?raw';
import { emoji } from '../../../art/drawing/svg';
import { pig, robot } from '../../../art/figures/cast';
import { GamingData } from '../../../core/app/GamingData';
import { component, type Node, node } from '../../../engine';
import { backdrop } from '../../../kits/screen/Backdrop';
import { bricks, place, planks, props, sky } from '../../../kits/screen/layers';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { tipKey } from '../../../kits/stages/TipRoot';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { HGGameType1 } from '../common/counting/HGDef1';
import { countingDuel } from '../common/counting/level';
import type { CountingLevel } from '../common/counting/parts';
import { tableScene } from '../common/counting/table';
import { cloth } from '../common/turns/look';
import { AIChallengeGameLogic } from './AIChallengeGameLogic';
import { AIChallengeRootLogic } from './AIChallengeRootLogic';

interface ChallengeStage extends CountingLevel {
  /** Things in a row; 0 lays them in a coil. */
  across: number;
  /**
   * Handed on unchanged to the counting duel; maker.ts sets it for amounts above 19.
   */
  atOnce?: boolean;
}

/**
 * The order matters: a stage finds its thing by index, so a new one in the middle changes the look
 * of those after it.
 */
const things = [battery, gem, die, planet, magnet, rocket, chip, puzzle, joystick];
const cloths = ['teal', 'orange', 'sky', 'pink', 'leaf'] as const;

/**
 * Stages count from 1; with 0 the index of the thing would be -1 and find nothing.
 */
export function challengeStage(stage: ChallengeStage, number: number): Node {
  // Stage 1 has the battery, and so has stage 10 after all nine things had their turn. The cloth
  // changes in a cycle of five, so those two still differ: orange for 1, teal for 10.
  const kind = (number - 1) % things.length;
  const thing = (size: number) => emoji(`aIChallenge thing ${kind}`, things[kind], size);
  const scene = tableScene(stage.amount, stage.across, cloth(690, 620, cloths[number % cloths.length], false), thing);
  // The AIChallengeGameLogic handed over here is what turns this duel's end into a stage's end.
  return countingDuel(
    stage,
    { scene, wording: ['拿', '个'], cast: [pig, robot] },
    { gameType: HGGameType1.拿, atOnce: stage.atOnce, logic: component(AIChallengeGameLogic) },
  );
}

/**
 * Two colours for the sky of each workshop, chosen by the level's number modulo three.
 */
const walls = [
  ['#FFE2B0', '#FFC98A'],
  ['#C9EDFF', '#A5DCFA'],
  ['#D9F5DC', '#AFE3B8'],
] as const;
/** Where the robot was built. */
const workshop = (number: number) =>
  place(
    `aIChallenge workshop ${number % walls.length}`,
    sky(...walls[number % walls.length]),
    bricks(0.3),
    planks,
    props([gear, -44, -528, 78], [toolbox, 44, -528, 78]),
  );

/**
 * Reads the current level while building, so GamingData must be set before the call. The reset key
 * finds its handler by the name onClickReset, so that method of AIChallengeRootLogic cannot be
 * renamed without changing the string here.
 */
export const challengeRoot = (): Node =>
  node('aIChallenge', {}, [
    component(AIChallengeRootLogic),
    backdrop(workshop(GamingData.curGameLevel)),
    node('levelRoot'),
    toolKeys(tipKey, { name: '重置', icon: 'restart', method: 'onClickReset' }),
    stageCurtain(),
  ]);
