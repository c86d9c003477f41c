/*
 * Builds the node tree of one level from plain data. Sockets come first, because each plug gets
 * its list of socket points when it is made; obstacles come after all heads exist, because each
 * head has to know the others. Logic is attached as components on the way. In play, a plug tells
 * its phone, the phone asks the socket whether it has power, and then reports to the game logic on
 * the root node. Places are the room's own, with y upwards.
 */
import { roundKey } from '../../../art/panels/keys';
import { component, type Node, node, pictureNode } from '../../../engine';
import type { Spot } from '../../../engine/geometry';
import { TouchMove } from '../../../kits/input/TouchMove';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { plugPicture, roomPicture } from '../common/plugs/art';
import {
  type Block,
  cable,
  type LoosePlug,
  outletOf,
  plugHead,
  plugNode,
  pointsIn,
  resident,
  socketNode,
} from '../common/plugs/pieces';
import { pitch, plugBox, snapSide } from '../common/plugs/sizes';
import { bookshelf, cupboard, headPort, onwards, painting, phonePicture, usbPicture, usbPlate } from './art';
import { ChaZuoLogic } from './ChaZuoLogic';
import { LifeJieMiGameLogic } from './LifeJieMiGameLogic';
import { LifeJieMiGameLogic1 } from './LifeJieMiGameLogic1';
import { LJMNodeMoveLogic } from './LJMNodeMoveLogic';
import { NodeMoveLogic2 } from './NodeMoveLogic2';
import { RoomKey } from './RoomKey';
import { TelephoneLogic } from './TelephoneLogic';

/**
 * `isUsb` is looked at before `head`: with both set, no loose head is built.
 */
export interface Phone extends LoosePlug {
  /** Its plug wears a wide adapter that a double tap takes off. */
  splits?: boolean;
  /** Its cable ends flat, for a USB port. */
  isUsb?: boolean;
  /** Its cable ends flat, and here lies the head that makes a plug of it. */
  head?: Spot;
}

export interface ChargeLevel {
  phones: readonly Phone[];
  walls?: readonly Block[];
  strip?: Block & { plug: LoosePlug };
  usbPort?: Spot;
  /** A picture that hangs in front of something. */
  painting?: Spot;
  /** The height of a live strip that is nearly hidden behind a cupboard. */
  drawer?: number;
  /** How far the room goes on to the right. */
  pan?: number;
  /**
   * The way of the guide hand, such as from a plug to its socket.
   */
  guide?: readonly Spot[];
}

const phoneY = -385;

/** No bulkier than a small plug: a bare end stays in the others' way after its head is on. */
const usbHead = (name: string, { colour }: Phone): Node =>
  plugHead(name, 'small', colour, (_shape, tone, isIn) => usbPicture(tone, isIn));

const portAt = ([x, y]: Spot): Node =>
  node('usb', { x, y }, [pictureNode('face', usbPlate()), node('point', { size: [snapSide + 20, 110] })]);

/** A strip of three whose last point looks out from behind the cupboard. Its anchor is there, where the finger pulls. */
function drawerAt(y: number) {
  // Shifts all children left by one pitch, so that the strip's own x is that of its last point:
  // with a pitch of 104, a strip at 215 has its points at 7, 111 and 215. The anchor shifts as
  // well, to keep the node's box on its picture.
  const stripAt = (x: number) => {
    const strip = socketNode({ at: [x, y], columns: 3, rows: 1 }, 'teal');
    strip.child('redLight')!.active = true;
    for (const child of strip.children) child.x -= pitch;
    strip.anchorX = 0.5 + pitch / strip.width;
    return strip;
  };
  // The way out is 220 long, so a strip let go beyond 105 slides on and otherwise back. The short
  // strip loses its two points behind the cupboard, or they would be offered to the plugs.
  const [moveChaZuo, ChaZuo1] = [stripAt(-5), stripAt(215)];
  for (const point of pointsIn([moveChaZuo]).slice(0, 2)) point.destroy();
  ChaZuo1.active = false;
  const cover = node('cupboard', { x: -215, y, size: [300, 370] }, [pictureNode('look', cupboard())]);
  return { moveChaZuo, ChaZuo1, cover };
}

export function chargeLevel(level: ChargeLevel, number: number): Node {
  const { phones, walls = [], strip, usbPort, pan, guide } = level;
  const drawer = level.drawer === undefined ? undefined : drawerAt(level.drawer);
  // Both strips of the drawer are listed, though one is still hidden, because the lists of points
  // are made just once.
  const live = [...walls.map((wall) => socketNode(wall)), ...(drawer ? [drawer.moveChaZuo, drawer.ChaZuo1] : [])];
  const ports = usbPort ? [portAt(usbPort)] : [];
  // `isElectrified` is true by default, so a phone charges as soon as it is in one of these.
  for (const socket of [...live, ...ports]) socket.addComponent(ChaZuoLogic);
  const stripNode = strip && socketNode(strip, strip.plug.colour);
  // For the phones. The strip's own plug gets only the points of `live`, so that a strip can't
  // feed itself. USB ports are in neither list.
  const mains = pointsIn(stripNode ? [...live, stripNode] : live);

  const picture = level.painting && node('painting', { x: level.painting[0], y: level.painting[1], size: [220, 220] });
  picture?.add(pictureNode('look', painting));
  // With `isOnlyMove`, `follow` just carries the picture and never gets to the steps that need a
  // `telephoneNode`.
  picture?.addComponent(LJMNodeMoveLogic, { isOnlyMove: true });
  const furniture = [picture, drawer?.cover].filter((one) => one !== undefined);

  const cables = node('cables');
  const plugs = node('plugs');
  /** Heads that stand in each other's way, each with its plug. */
  const heads: { head: Node; plug: Node; drag: NodeMoveLogic2 | LJMNodeMoveLogic }[] = [];

  if (strip && stripNode) {
    const head = plugHead('strip', strip.plug.shape, strip.plug.colour);
    const plug = plugNode('strip', strip.plug, [head]);
    const wire = cable(outletOf(strip, plug.x), plug, strip.plug.colour);
    // Dead until its plug is in. Phones that were plugged in earlier wait in `currTelephoneNode`
    // and charge then.
    stripNode.addComponent(ChaZuoLogic, { isElectrified: false, ...wire.wiring });
    const drag = head.addComponent(NodeMoveLogic2, { ChaZuoNode: stripNode, adsorbNodeArr: pointsIn(live) });
    heads.push({ head, plug, drag });
    cables.add(wire.node);
    plugs.add(plug);
  }

  const phoneNodes = phones.map((phone, i) => {
    // Plug and heads share this name because the win is counted by it: a phone that charged under
    // two names would count twice.
    const name = `phone${i}`;
    // Two phones stand at -130 and 130; three stand 700 / 3, about 233, apart.
    const x = (i - (phones.length - 1) / 2) * Math.min(260, 700 / phones.length);
    const cdNode = pictureNode('charging', phonePicture(phone.colour, true), { x, y: phoneY, active: false });
    const telephoneNode = node(name, {}, [
      pictureNode('look', phonePicture(phone.colour, false), { x, y: phoneY }),
      cdNode,
    ]);
    const plug = plugNode(name, phone, []);
    // `props` is spread last, so an `adsorbNodeArr` in it replaces the mains. A loose head is
    // listed with its cable's plug although another node holds it; that keeps head and bare end
    // out of each other's obstacles, so that they can meet.
    const mount = (head: Node, holder: Node, props: Partial<LJMNodeMoveLogic>) => {
      holder.add(head);
      heads.push({
        head,
        plug,
        drag: head.addComponent(LJMNodeMoveLogic, { telephoneNode, adsorbNodeArr: mains, ...props }),
      });
      return head;
    };
    const head = plugHead(name, phone.shape, phone.colour);
    plugs.add(plug);
    if (phone.isUsb) mount(usbHead(name, phone), plug, { isUSB: true, adsorbNodeArr: pointsIn(ports) });
    else if (phone.head) {
      // With no points to snap to, the bare end can't charge a phone under its different name.
      const HcNode = mount(usbHead('bare end', phone), plug, { adsorbNodeArr: [], charger: head });
      const holder = node('loose', { x: phone.head[0], y: phone.head[1], size: plugBox(phone.shape) });
      head.child('normal')!.add(pictureNode('port', headPort()));
      plugs.add(holder);
      mount(head, holder, { isCanHC: true, HcNode });
    } else mount(head, plug, {});
    // The inner head has to be mounted before the adapter: `changeChaTou` takes the plug's
    // children in this order.
    if (phone.splits) {
      head.active = false;
      const adapter = mount(plugHead(name, 'wide', 'grey'), plug, { isCanCF: true });
      for (const look of adapter.children) look.add(pictureNode('inner', plugPicture('small', phone.colour, true)));
    }
    // The cable starts just inside the phone: -385 + 122 is -263, and the upper edge of the
    // picture, 250 tall, is at -260.
    const wire = cable([x, phoneY + 122], plug, phone.colour);
    cables.add(wire.node);
    telephoneNode.addComponent(TelephoneLogic, { cdNode, ...wire.wiring });
    return telephoneNode;
  });

  // Has to wait until all heads are mounted, or the earlier ones would not know the later ones.
  for (const { head, plug, drag } of heads) {
    // The plug's size measures every block; for an adapter that is wider, the others must seem wider instead.
    const more = head.width - plug.width;
    const others = heads.filter((other) => other.plug !== plug).map((other) => other.head);
    // If an adapter is, say, 100 wider than its plug, each guard is 100 wider than the head it is
    // on, 50 to each side. The heads keep their own size, by which the other drags go.
    const widened = (other: Node) => {
      const guard = node('guard', { size: [other.width + more, other.height] });
      other.add(guard);
      return guard;
    };
    drag.obstacleNodeArr = [...furniture, ...(more > 10 ? others.map(widened) : others)];
  }

  const phoneArr = phoneNodes.map((phone) => phone.get(TelephoneLogic)!);
  const room = roomPicture(number);
  const ground =
    pan !== undefined && node('pan', { size: [3000, 3000] }, [component(TouchMove, { minX: -pan, maxX: 0 })]);
  // Later children lie over earlier ones: the cupboard over the strip, the picture over its
  // socket, the plugs over the cables. The phones must be direct children, because
  // `TelephoneLogic` looks for the game logic on its parent.
  return node('lifeJieMi', {}, [
    drawer
      ? component(LifeJieMiGameLogic1, { phoneArr, moveChaZuo: drawer.moveChaZuo, ChaZuo1: drawer.ChaZuo1 })
      : component(LifeJieMiGameLogic, { phoneArr }),
    pan !== undefined && node('next room', { x: 750 }, [backdrop(room)]),
    backdrop(room),
    pan !== undefined && [
      ground,
      pictureNode('onwards', roundKey('orange', 'up', 88), { x: 300, y: 420 }, [
        component(RoomKey, { pan }),
        pictureNode('arrows', onwards(), { y: 4 }),
      ]),
    ],
    // Where the room goes on, the key for that hangs here.
    pan === undefined && pictureNode('shelf', bookshelf(), { x: 235, y: 470 }),
    live,
    ports,
    stripNode,
    drawer?.cover,
    picture && node('wall', {}, [picture]),
    cables,
    phoneNodes,
    resident(number),
    plugs,
    guide && guideHand(guide, drawer && (() => !drawer.ChaZuo1.active), () => !!ground && 2 * ground.parent!.x < -pan),
  ]);
}
