/*
 * Turns a Board, which holds places and sizes, and a Theme, which holds the looks, into the node
 * tree of one level. Small helpers make static bodies, triggers and figures; larger ones assemble
 * shooter, target, cover and bullet from them. oneShotLevel calls these in the order in which they
 * need one another: the effect layer and the bullet exist before the target, which takes both. It
 * then finds the shooter's parts by their node names and hands them to the logic components, so
 * renaming a child breaks the wiring. The order of children in the returned node decides what is
 * drawn over what.
 */
import { white } from '../../../../art/drawing/palette';
import { stars } from '../../../../art/figures/effects';
import {
  BoxCollider,
  CircleCollider,
  component,
  Figure,
  type FigureData,
  Graphics,
  type Node,
  node,
  type Pieces,
  pictureNode,
} from '../../../../engine';
import { BodyBox, BodyCircle, RigidBody } from '../../../../engine/physics';
import { unitsPerMetre } from '../../../../engine/units';
import { onlooker } from '../../../../kits/actors/Onlooker';
import { LookLine } from '../../../../kits/drawing/LookLine';
import type { Spot } from '../../../../kits/replay/solution';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { effectPool } from '../../../../kits/screen/EffectPool';
import { guideHand } from '../../../../kits/screen/GuideHand';
import * as art from './art';
import {
  areas,
  type Board,
  type Box,
  type Bumper,
  type Cover,
  facing,
  figureScale,
  frame,
  goalScale,
  JianCiMoveType,
  type Mover,
  mouthOf,
  room,
  shot,
} from './board';
import { GoalStretch } from './GoalStretch';
import { LangRenLogic } from './LangRenLogic';
import { bombPieces, moverPiece, portalPieces } from './props';
import { SheepGunBulletLogic } from './SheepGunBulletLogic';
import { SheepGunDrawLogic } from './SheepGunDrawLogic';
import { SheepGunGameLogic } from './SheepGunGameLogic';
import { SheepGunTouchLogic } from './SheepGunTouchLogic';
import { Slider } from './Slider';
import { SlidingGate } from './SlidingGate';
import { SpentShot } from './SpentShot';
import { AimShow, BasketShow, Beckon, DodgeShow, FlightShow, HeldShot, HitShow, Net, RubShow } from './shows';
import type { Theme } from './theme';

const solid = (width: number, height: number, sensor = false): Pieces => [
  component(RigidBody, { type: 'static' }),
  component(BodyBox, { size: { width, height }, friction: 0, sensor }),
];
/**
 * The box is read in the parent's coordinates: its middle becomes the node's position, so the
 * collider itself needs a size and no offset. The pieces sit on the same node as the collider.
 */
const trigger = (name: string, [x, y, width, height]: Box, pieces: Pieces) =>
  node(name, { x, y }, [component(BoxCollider, { size: { width, height } }), pieces]);
/** The feet sink a little into the light edge of what they stand on. */
const figureNode = (data: FigureData, y = -4) =>
  node('figure', { y, scale: figureScale }, [component(Figure, { data })]);
/**
 * LangRenLogic gets the Figure component of the very node returned beside it, so the two have to
 * be mounted together.
 */
const watcher = (data: FigureData, y?: number): Pieces => {
  const figure = figureNode(data, y);
  return [figure, component(LangRenLogic, { spine: figure.get(Figure) })];
};
/**
 * The angle is the direction of the push in degrees: 0 is right, 90 up, 180 left. Position and
 * angle belong to the outer node, while Beckon works on the inner one.
 */
const nudge = (x: number, y: number, angle: number) =>
  node('nudge', { x, y, angle }, [node('beat', {}, [component(Beckon), pictureNode('picture', art.nudge())])]);

/**
 * The turn is set on the node, so body and picture tilt together and both keep the width and
 * height of the box without a turn. An angle other than 0 also switches the look to the spring.
 */
const wall = ([x, y, width, height, angle]: Box, theme: Theme) =>
  node('wall', { x, y, angle }, [
    solid(width, height),
    pictureNode('look', art.bar(width, height, angle ? art.springLook : theme.wall)),
  ]);

const bumper = ([x, y, radius]: Bumper, theme: Theme) =>
  node('bumper', { x, y }, [
    component(RigidBody, { type: 'static' }),
    component(BodyCircle, { radius, friction: 0 }),
    pictureNode('look', art.bumper(radius, theme.wall.tones)),
  ]);

/**
 * Makes the piece that shuts the target in. Gates return early, so what reaches the last return is
 * rubbed away or dragged aside. The box gives the middle of the piece, hence a figure in its place
 * stands at -height / 2 - 4, its feet just under the lower edge.
 */
function coverPiece({ how, box: [x, y, width, height], by = [0, 0] }: Cover, theme: Theme, layer: Node): Node {
  // A kicked theme without a keeper falls through to the plain bar below, which slides by the same
  // way.
  if (how === 'gate' && theme.isKicked && theme.keeper)
    return node('gate', { x, y }, [
      solid(width, height),
      component(SlidingGate, { by }),
      watcher(theme.keeper, -height / 2 - 4),
    ]);
  if (how === 'gate')
    return node('gate', { x, y }, [
      solid(width, height),
      component(SlidingGate, { by }),
      pictureNode('look', art.bar(width, height, art.gateLook)),
    ]);
  // Rubbed and dragged covers show the rival in a kicked theme and a board otherwise. A dragged
  // one also gets a nudge on the side it moves to: with by [-290, 0] it sits at x -92 and points
  // to 180 degrees.
  const defender = theme.isKicked && theme.rival;
  // A stroke that just misses it would fire the only shot, so it feels the finger well beyond its edges.
  return node('cover', { x, y, size: [Math.max(150, width + 50), Math.max(150, height + 50)] }, [
    solid(width, height),
    defender ? watcher(defender, -height / 2 - 4) : pictureNode('look', art.flimsyBoard(width, height)),
    how === 'rub'
      ? [component(SheepGunTouchLogic, { opacityDelta: 6 }), component(RubShow, { layer })]
      : [component(Slider, { by }), nudge(Math.sign(by[0]) * 92, -20, by[0] > 0 ? 0 : 180)],
  ]);
}

/**
 * The origin is at the feet, because the anchor is [0.5, 0]. oneShotLevel looks up "figure",
 * "glove", "mouth" and, inside the mouth, "held" by these names. The glove is there only if the
 * theme has one.
 */
function shooterPiece({ shooter: [x, y], walk }: Board, theme: Theme, layer: Node): Node {
  const [mouthX, mouthY] = mouthOf(!!theme.isKicked);
  const piece = node('shooter', { x, y, size: [150, 200], anchor: [0.5, 0] }, [
    theme.goal && pictureNode('ring', art.teamRing()),
    figureNode(theme.shooter),
    trigger('sheep', areas.shooter, [component(HitShow, { layer, sound: 'diaoxue' })]),
    theme.hasGlove && node('glove', { x: mouthX, y: mouthY }, [node('figure', {}, [glove()])]),
    node('mouth', { x: mouthX, y: mouthY }, [
      node('held', {}, [component(HeldShot, { layer }), pictureNode('picture', theme.missile)]),
    ]),
    walk !== undefined && [component(Slider, { by: [walk, 0] }), nudge(104, 110, 0)],
  ]);
  // Whoever puts the finger on the shot wants to aim, also where the shooter himself can be moved.
  piece.hitTest = (world) => {
    // The mouth is given in the shooter's own coordinates, so the touch has to be brought into
    // them before the distance is taken. This keeps the test right after the shooter has walked.
    const at = piece.toLocal(world);
    return piece.holds(world) && Math.hypot(at.x - mouthX, at.y - mouthY) > shot.radius + 8;
  };
  return piece;
}
const glove = () => component(Figure, { data: art.gloveFigure() });

/** What a roof over the target shelters is a den, with a wall behind it. */
function den({ target: [x, y], walls, cover }: Board, theme: Theme): Node | undefined {
  // A cover may be the roof as well, as when the lid of a shelter lies on top.
  const boxes = cover ? [...walls, cover.box] : walls;
  // A roof is level, wider than high, within 40 of the target's middle, and has its underside
  // between 70 and 340 above the target's feet. The first match counts.
  const roof = boxes.find(
    ([cx, cy, width, height, angle]) =>
      !angle && width > height && Math.abs(cx - x) < 40 && cy - height / 2 > y + 70 && cy - height / 2 < y + 340,
  );
  if (!roof) return undefined;
  const [cx, cy, width, height] = roof;
  // The clear height under the roof. With the underside 196 above the feet, the den is 196 high
  // and its middle lies 98 above them.
  const tall = cy - height / 2 - y;
  return pictureNode('den', art.den(Math.round(width), Math.round(tall), theme.wall.tones), { x: cx, y: y + tall / 2 });
}

/** A shelf at a wall lies on a bracket. */
function bracketUnder([x, y, width, height, angle]: Box, theme: Theme): Node | undefined {
  // Tilted boxes and those less than twice as wide as high, such as posts, get no bracket.
  if (angle || width < 2 * height) return undefined;
  const [left, right] = [x - width / 2, x + width / 2];
  const under = y - height / 2;
  // The picture fits the left wall as drawn: side -1 gives scaleX 1, and side 1 mirrors it.
  const bracket = (side: number) =>
    pictureNode('bracket', art.bracket(theme.wall.tones), { x: side * room.side, y: under, scaleX: -side });
  // An end within 1 of the wall counts as touching it. A shelf that reaches both walls gets the
  // left bracket alone.
  if (left <= 1 - room.side) return bracket(-1);
  if (right >= room.side - 1) return bracket(1);
  return undefined;
}

/**
 * Builds one of two targets: a figure if the theme has one, otherwise a goal. The second way reads
 * theme.goal without a check, so a theme has to bring at least one of them.
 */
function targetPiece({ target: [x, y], lift, stretch }: Board, theme: Theme, layer: Node, bullet: Node): Node {
  const { goal, goalFront, target, gifted, hit, missile } = theme;
  const figure = target && figureNode(target);
  if (figure)
    return node('target', { x, y, size: [190, 220], anchor: [0.5, 0] }, [
      figure,
      component(DodgeShow, { bullet, figure }),
      node('glow', { y: 92, zIndex: -1 }, [component(Beckon), pictureNode('picture', art.glow())]),
      trigger('wolf', areas.figure, [component(HitShow, { layer, figure, changed: gifted, ...hit })]),
      lift !== undefined && [component(Slider, { by: [0, lift] }), nudge(0, 262, 90)],
    ]);
  // The ball in the net starts hidden and exists only together with a goal front. It comes before
  // the front among the children, so the front is drawn over it.
  const ball = goalFront && pictureNode('ball', missile, { active: false });
  const front = goalFront && pictureNode('front', goalFront, { anchor: [0.5, 0] });
  const look = pictureNode('picture', goal!, { anchor: [0.5, 0], y: -2 }, [ball, front]);
  const [, , width, height] = areas.goal;
  const whole = node('goal', { scale: stretch ? goalScale.small : 1 }, [
    look,
    trigger('qiumen', areas.goal, [
      solid(width, height, true),
      component(Net),
      ball && component(BasketShow, { ball }),
      component(HitShow, { layer, look, ...hit }),
    ]),
  ]);
  // The same arrow nodes go to GoalStretch and into the tree, so the component holds the ones on
  // screen. They point up and outwards, at 135 and 45 degrees.
  const arrows = stretch ? [nudge(-104, 150, 135), nudge(104, 150, 45)] : [];
  // The touch size stays on the outer node. The smaller scale of a goal that can be stretched is
  // set on the inner one and does not shrink the area for the finger.
  return node('target', { x, y, size: [320, 280], anchor: [0.5, 0.15] }, [
    whole,
    stretch && component(GoalStretch, { goal: whole, arrows }),
    arrows,
  ]);
}

/** The push that gives the shot its speed within one step. */
const mass = 10 * Math.PI * (shot.radius / unitsPerMetre) ** 2;
/**
 * Grows in step with shot.speed and with the square of shot.radius: twice the radius means four
 * times the mass and four times the push.
 */
const strength = (60 * mass * shot.speed) / unitsPerMetre / 100;

/**
 * No gravity, no friction and full restitution keep the path straight between mirror-like bounces,
 * and damping limits its length. The flight model used for making rooms counts on the same
 * behaviour, so a change here has to be matched there. SheepGunBulletLogic must get the same body
 * that is mounted.
 */
function bulletPiece(theme: Theme): Node {
  const { radius, damping } = shot;
  const body = component(RigidBody, { gravityScale: 0, damping, fixedRotation: true, reportsContacts: true });
  return node('bullet', { active: false }, [
    body,
    component(BodyCircle, { radius, friction: 0, restitution: 1 }),
    component(CircleCollider, { radius }),
    component(SheepGunBulletLogic, { knifeRigid: body, knifeSpeedNum: strength }),
    node('heading', {}, [pictureNode('picture', theme.missile)]),
  ]);
}

/** From the ceiling to the end of the handle. */
const hammerRope = ([x, y]: Mover) =>
  pictureNode('rope', art.rope(room.ceiling - y - 70), { x, y: y + 70, anchor: [0.5, 0] });

/**
 * Needs at least one spot, since the pen starts at way[0]. Nothing is drawn before the closing
 * stroke.
 */
function hintLine(way: readonly Spot[]): Node {
  const looks = new Map([[white, [{ width: 14, colour: white, alpha: 0.9, dashed: [0.1, 32] as const }]]]);
  const pen = component(LookLine, { looks, strokeColor: white });
  const made = node('hint', {}, [pen]);
  pen.moveTo(...way[0]);
  for (const [x, y] of way.slice(1)) pen.lineTo(x, y);
  pen.stroke();
  return made;
}

/** Where the finger rubs, or along which way it lifts somebody. */
function choreOf({ lift, cover }: Board, target: Node, lid?: Node): SheepGunDrawLogic['chore'] {
  // A rubbed cover comes first, then a target that can be lifted; other boards have no chore.
  const piece = cover?.how === 'rub' ? lid : lift === undefined ? undefined : target;
  if (!piece) return undefined;
  const { x, y, width, height, anchorY } = piece;
  // The place is not a child of the piece, so moving the piece does not carry it along. For a
  // target 220 high, anchored at its feet, a lift of 216 gives an area 436 high, which covers the
  // whole way up.
  return { piece, place: node('chore', { x, y, size: [width, height + (lift ?? 0)], anchor: [0.5, anchorY] }) };
}

export function oneShotLevel(board: Board, theme: Theme): Node {
  const { walls, bumpers = [], movers = [], cover, lift, walk, stretch, guide, hint } = board;
  const layer = effectPool(stars, 0.7);
  const bullet = bulletPiece(theme);
  const shooter = shooterPiece(board, theme, layer);
  const target = targetPiece(board, theme, layer, bullet);
  const mouth = shooter.child('mouth')!;
  const dots = component(Graphics, { fillColor: white, fillAlpha: 0.8 });
  const tail = component(Graphics);
  // These components need nodes that did not exist when the bullet was built, so they are added
  // afterwards.
  bullet.addComponent(FlightShow, { layer, tail, dots, colour: theme.colour.hi });
  bullet.addComponent(SpentShot, { shooter });
  const pen = component(LookLine, { looks: new Map([[white, art.aimLook(theme.colour)]]), strokeColor: white });
  // A ball in the goal comes to rest at a height of 140 in its parent: that shall be the goal's floor.
  const ground = board.target[1] + shot.radius + 3 - 140;
  // Decides the target's place among the children: one that is lifted comes after the walls and is
  // drawn in front of the roof it passes.
  const isLifted = lift !== undefined;
  // True where no finger work other than aiming is asked for. A gate still counts as free, while a
  // rubbed or dragged cover does not.
  const isFree = !lift && !walk && !stretch && (!cover || cover.how === 'gate');
  const lid = cover && coverPiece(cover, theme, layer);
  const crosshair = pictureNode('crosshair', art.crosshair(theme.colour));
  shooter.addComponent(AimShow, {
    crosshair,
    held: mouth.child('held')!,
    body: shooter.child('figure')!,
    prey: target.child('figure'),
  });
  const chore = choreOf(board, target, lid);
  // Lies right above the backdrop, so the shooter, the target and the cover come over it.
  const surface = node('DrawNode', { size: [1100, 2400] }, [
    component(SheepGunDrawLogic, { lineGraphicsCom: pen, startPosNode: mouth, zhuanxinNode: crosshair, chore, isFree }),
    chore?.place,
  ]);
  // The bullet lives in "field", which is raised by ground, so its coordinates differ from the
  // room's by that much. The portals are lowered by the same amount and thus stay in room
  // coordinates.
  return node('oneShot', {}, [
    component(SheepGunGameLogic, {
      sheepNode: shooter,
      sheepMouseNode: mouth,
      roleNodeScaleX: facing(board.shooter),
      wolfNode: target,
      wolfNodeScaleX: theme.goal ? 1 : facing(board.target),
      bulletNode: bullet,
      isSJB: !!theme.goal,
      isKaTaer: !!theme.isKicked,
      quanjiNode: shooter.child('glove'),
    }),
    backdrop(theme.background),
    surface,
    hint && hintLine(hint),
    node('dots', {}, [dots]),
    board.bomb && bombPieces(board.bomb, board.target, layer),
    movers.filter(([, , way]) => way === JianCiMoveType.Down).map(hammerRope),
    den(board, theme),
    walls.map((box) => bracketUnder(box, theme)),
    !isLifted && target,
    node('floor', { y: frame[3][1] }, [solid(frame[3][2], frame[3][3])]),
    node('walls', {}, [
      [...walls, ...frame.slice(0, 3)].map((box) => wall(box, theme)),
      bumpers.map((one) => bumper(one, theme)),
    ]),
    isLifted && target,
    lid,
    theme.fans?.map((data, i, { length }) =>
      onlooker(data, { x: 116 * (i - (length - 1) / 2), y: room.floor - 168 - 26 * (i % 2), scale: 0.9 }),
    ),
    theme.rival &&
      node('watcher', { x: 130 * facing(board.shooter), y: room.floor - 190, scale: 0.8 }, watcher(theme.rival)),
    node('tail', { opacity: 200 }, [tail]),
    shooter,
    movers.map((mover) => moverPiece(mover, layer)),
    node('field', { y: ground }, [
      node('portals', { y: -ground }, [board.portal && portalPieces(board.portal, board.target, layer)]),
      bullet,
    ]),
    node('aim', {}, [node('line', {}, [pen]), crosshair]),
    layer,
    guide && guideHand(guide, cover?.how === 'rub' && (() => lid!.valid), () => bullet.active),
  ]);
}
