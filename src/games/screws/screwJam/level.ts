/*
 * Builds the scene of a stage and of the game around it from plain level data. Plates hang by
 * joints from fixed screws, and each plate gets a cover that answers touches on screws behind it.
 * Boxes, slots and screws are laid out as nodes whose order decides what is drawn in front. The
 * stage logic and the replay of solutions both work on these nodes, so the child names and the
 * order of the screws matter.
 */
import lockIcon from '~icons/fluent-emoji-flat/locked?raw';
import toolboxIcon from '~icons/fluent-emoji-flat/toolbox?raw';
import { emoji } from '../../../art/drawing/svg';
import { pointer } from '../../../art/figures/drawn/pointer';
import { stars } from '../../../art/figures/effects';
import { asBoard } from '../../../art/scenery/behind';
import { wallpaper } from '../../../art/scenery/wallpaper';
import { shelf } from '../../../art/things/wood';
import { GamingData } from '../../../core/app/GamingData';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { Component, component, Figure, type Node, node, pictureNode, stage, type TouchEvent } from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';
import { BodyPolygon, RevoluteJoint, RigidBody } from '../../../engine/physics';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import type { Solution } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { nudge } from '../../../kits/screen/nudge';
import { ScreenLayout } from '../../../kits/screen/playArea';
import { sideboard } from '../../../kits/screen/sideboard';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { apprentice } from '../common/plates/apprentice';
import { holePicture, wallPicture } from '../common/plates/art';
import { FallWatcher, plateNode } from '../common/plates/plateNode';
import { onPlate, type Plate, platesOf, pointOf } from '../common/plates/plates';
import { jamHead, lid, screwFigure, toolbox, tray } from './art';
import { type JamLevel, placeInBox } from './ScrewJamEvent';
import ScrewJamGameLogic from './ScrewJamGameLogic';
import ScrewJamGameRootLogic from './ScrewJamGameRootLogic';
import { ScrewJamLogic } from './ScrewJamLogic';
import { SJScrewItemLogic } from './SJScrewItemLogic';

/**
 * Level data counts from the middle of the picture. Whatever is placed outside `gameRoot` but has
 * to meet a screw, such as the hand or a replayed tap, must add this.
 */
const fieldY = -100;

/** A plate takes the touches meant for what lies behind it, until it falls; if that is a screw, it shows itself. */
class Cover extends Component {
  /**
   * The screws that hold this plate. They are handed over when the component is added, because
   * `onLoad` already counts them.
   */
  pins: Node[] = [];

  override onLoad(): void {
    const { node } = this;
    stage.groups.apart('plate', 'plate');
    // A small plate on a single screw keeps its place in the picture.
    node.get(RigidBody)!.fixedRotation = this.pins.length < 2;
    // Once no pin has its joint left, the plate is falling and lets touches through. The outline
    // is in the plate's own coordinates, so the point is converted first and the test still fits a
    // plate that has swung.
    node.hitTest = (world) =>
      this.pins.some((pin) => pin.get(RevoluteJoint)) &&
      pointInPolygon(node.toLocal(world), node.get(BodyPolygon)!.points);
    node.on('start', this.onTouch, this);
  }

  private onTouch({ location }: TouchEvent): void {
    const { node } = this;
    // Screws in front would have taken the touch themselves, so a hit here lies behind the plate.
    // Screws that have moved answer false and cause no nudge.
    if (!node.parent!.all(SJScrewItemLogic).some((screw) => screw.node.hitTest!(location))) return;
    SoundMgr.playSound('error');
    nudge(node, { x: 12 });
  }
}

function screwNode([x, y, , colour]: JamLevel['screws'][number], plate: Plate, held: Node): Node {
  // The screw stays fixed, and the joint ties the plate to it at the same spot, given in the
  // plate's coordinates. With one joint left the plate can swing about it.
  const made = node('screw', { x, y }, [
    node('spine', {}, [component(Figure, { data: screwFigure(colour), auto: 'step_2' })]),
    component(RigidBody, { type: 'static' }),
    component(RevoluteJoint, { other: held.get(RigidBody), otherAnchor: onPlate(plate, { x, y }) }),
    component(SJScrewItemLogic, { curScrewColorType: colour, moveSpeed: 2200 }),
  ]);
  // The radius of 44 is larger than the drawn head of 36. A screw that has moved no longer takes
  // touches, which leaves them to whatever lies below.
  made.hitTest = (world) =>
    !made.get(SJScrewItemLogic)!.isMoved && Math.hypot(made.toLocal(world).x, made.toLocal(world).y) <= 44;
  return made;
}

/** Each plate, then its screws: what comes later lies in front. */
const field = ({ picture, screws }: JamLevel) =>
  platesOf(picture).map((plate, i) => {
    const own = screws.filter((screw) => screw[2] === i);
    const held = plateNode(plate, own.map(pointOf), 'plate', [component(FallWatcher)]);
    const pins = own.map((screw) => screwNode(screw, plate, held));
    held.opacity = 205;
    held.addComponent(Cover, { pins });
    return [held, pins];
  });

/**
 * The first box starts at -350, the others wait further left at -800. ScrewJamLogic finds
 * `screws`, `lid` and `stars` by name and shows screw n as child n - 1, so there must be `wanted`
 * of them. The lid hangs from the box's top edge with no height, and closes downwards.
 */
const boxNode = ([colour, wanted]: JamLevel['boxes'][number], i: number) =>
  node('box', { x: i ? -800 : -350 }, [
    component(ScrewJamLogic, { colour, wanted }),
    pictureNode('body', toolbox(colour, wanted)),
    node(
      'screws',
      {},
      Array.from({ length: wanted }, (_, n) =>
        pictureNode('screw', jamHead(colour), { x: placeInBox(n, wanted), scale: 0.92, active: false }),
      ),
    ),
    pictureNode('lid', lid(colour, wanted), { y: 52, anchor: [0.5, 1], scaleY: 0, active: false }),
    node('stars', { active: false }, [component(Figure, { data: stars })]),
  ]);

const slotPitch = 112;

function slotNode(i: number): Node {
  // Slots 0 to 5 stand at -280, -168, -56, 56, 168 and 280; the last one carries the lock.
  const slot = pictureNode('slot', holePicture(), { x: slotPitch * (i - 2.5) }, [
    i === 5 && pictureNode('lock', emoji('locked', lockIcon, 62), { y: 4 }),
  ]);
  // The hole is smaller than a fingertip.
  slot.hitTest = (world) => Math.hypot(slot.toLocal(world).x, slot.toLocal(world).y) <= slotPitch / 2;
  return slot;
}

/** The shelf with the boxes moves up into the room that a tall screen has. */
class Rise extends ScreenLayout {
  from = 0;

  /**
   * Starts from `from` each time, so that repeated calls don't add up. A stage 1334 high leaves
   * the node where it was; one 1624 high lifts it by 0.4 * 145 = 58.
   */
  fit(): void {
    this.node.y = this.from + 0.4 * (stage.height / 2 - 667);
  }
}

export function jamStage(level: JamLevel, number: number): Node {
  // Entry 0 of a solution is a wait, so entry 1 names the first screw to tap, and the hand points
  // there.
  const first = pointOf(level.screws[Number(level.solution[1])]);
  return node('stage', {}, [
    component(ScrewJamGameLogic),
    node('shelf', {}, [
      component(Rise, { from: 388 }),
      pictureNode('board', shelf(1100), { anchor: [0.5, 1] }),
      apprentice(number, { x: 280, scale: 0.95 }),
    ]),
    node('boxRoot', {}, [component(Rise, { from: 448 }), level.boxes.map(boxNode)]),
    pictureNode('wall', asBoard(wallPicture(702, 770)), { y: fieldY - 28 }),
    pictureNode('tray', tray(), { y: 312 }),
    node('bottomRoot', { y: 312 }, [0, 1, 2, 3, 4, 5].map(slotNode)),
    node('gameRoot', { y: fieldY }, field(level)),
    number === 1 &&
      node('hand', { x: first.x, y: first.y + fieldY }, [component(Figure, { data: pointer, auto: 'tap' })]),
  ]);
}

/**
 * The keys call the root logic by method name, so renaming a method there means changing the
 * string here.
 */
export const jamRoot = (): Node =>
  node('screwJam', {}, [
    component(ScrewJamGameRootLogic),
    backdrop((width, height) => wallpaper(GamingData.curGameLevel + 10, width, height)),
    sideboard(GamingData.curGameLevel + 10, fieldY - 440),
    node('levelRoot'),
    toolKeys(
      { name: '加位置', icon: 'plus', method: 'onClickAddPos' },
      { name: '装满', icon: emoji('toolbox', toolboxIcon, 52), method: 'onClickSendBox' },
    ),
    aimAboveKeys('把螺丝装进同色的工具箱'),
    stageCurtain(),
  ]);

/**
 * A word of a solution is a screw's number in the level data. `field` sets screws down plate by
 * plate, so the data must be sorted by plate for the numbers to keep to the order of the nodes.
 */
export function jamWords(word: string): Solution {
  const { x, y } = LevelRoot.inst.levelNode!.first(ScrewJamGameLogic)!.screwItemArr[Number(word)].node;
  return [{ tap: [x, y + fieldY] }];
}
