/*
 * Builds the scene of a duel in which the player sets obstacles on a cell board and a blindfolded
 * animal looks for a way out. The board helper gives the nodes and the positions by which scooters
 * and the guide hand are placed, and the game logic, the seats, both hands and the touch input
 * join them under one root. The replay words and the tip look a cell up in the built level by its
 * index, so they need the level to exist first.
 */
import { cat, farmer, hamster, monkey, pig, rabbit, raccoon } from '../../../../art/figures/cast';
import { underBubble } from '../../../../art/figures/motions';
import { component, type Node, node, pictureNode } from '../../../../engine';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import type { Solution } from '../../../../kits/replay/solution';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { asWay, ringTip } from '../../../../kits/tips/tipPicture';
import { obstaclePicture } from '../../common/circleCat/art';
import { type CircleLevel, circleBoard } from '../../common/circleCat/board';
import { CatchSDBox } from '../../common/circleCat/CatchSDBox';
import { handNode, seats, touchInput } from '../../common/turns/look';
import { tapOn } from '../../common/turns/touch';
import { AiHandLogic, PlayerHandLogic } from '../hands';
import { blindfold } from './blindfold';
import { CatchSDBoxItem } from './CatchSDBoxItem';
import { CatchSDGameLogic, CatchSDPlayer } from './CatchSDGameLogic';
import { scooterOn } from './scooter';

const runners = [
  [cat, '小猫'],
  [rabbit, '兔子'],
  [monkey, '猴子'],
  [hamster, '仓鼠'],
  [raccoon, '浣熊'],
] as const;
const handMoveSpeed = 4000;

export function circleDuel(level: CircleLevel, number: number): Node {
  // Numbers count from 1: level 1 gets the cat, level 5 the raccoon and level 6 the cat again. A
  // number of 0 would give the index -1 and fail in the destructuring.
  const [animal, DName] = runners[(number - 1) % runners.length];
  // Whoever can't see may well miss a way out beside it.
  const figure = animal.with({ wears: [blindfold] });
  // Odd levels get the pig and even ones the farmer. With five runners, a pair comes back after
  // ten levels.
  const [hero, WName] = number % 2 ? [pig, '小猪'] : [farmer, '农夫'];
  const { nodes, pitch, spotOf, playerRowCol } = circleBoard(level, number, {
    isDuel: true,
    top: 275,
    bottom: -515,
    cell: () => component(CatchSDBoxItem),
    piece: component(CatchSDPlayer),
    // It wonders where it is.
    figure: figure.with({ motions: { daiji: underBubble.sikao1 } }),
  });
  return node('circleDuel', {}, [
    component(CatchSDGameLogic, { playerRowCol, DName, WName }),
    nodes,
    (level.holes ?? []).map((hole) => scooterOn(hole, spotOf(hole), pitch)),
    seats([hero, figure], { verdicts: { player: `${DName}被圈住了`, ai: `${DName}摸到出路了` } }),
    handNode('PlayerHand', 'player', [
      component(PlayerHandLogic, { handMoveSpeed }),
      pictureNode('piece', obstaclePicture(level.ground, 76), { x: 20, active: false, zIndex: -1 }),
    ]),
    handNode('AiHand', 'ai', [component(AiHandLogic, { handMoveSpeed })]),
    touchInput(),
    level.guide && guideHand(level.guide.map(spotOf)),
  ]);
}

/**
 * Relies on the children of the box's node standing in the order of the cell numbers; another
 * child put before them would shift each lookup.
 */
const cellOf = (level: Node, cell: number): Node => level.first(CatchSDBox)!.node.children[cell];

/** "13" sets an obstacle on that cell. */
export const blockWords = (cell: string): Solution => tapOn(cellOf(LevelRoot.inst.levelNode!, Number(cell)));

/** The first obstacle. What comes after it depends on the runner. */
export const firstBlockTip = (level: Node, first: number): Node =>
  asWay(ringTip(level, [level.toLocal(cellOf(level, first).worldPlace)]));
