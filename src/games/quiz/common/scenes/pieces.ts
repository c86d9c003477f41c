import { emoji } from '../../../../art/drawing/svg';
import { type WorldName, world } from '../../../../art/scenery/worlds';
import {
  component,
  Figure,
  type FigureData,
  type Node,
  type NodeProps,
  node,
  type Pieces,
  PolygonCollider,
  pictureNode,
  tween,
} from '../../../../engine';
import { rectCorners } from '../../../../engine/geometry';
import { backdrop } from '../../../../kits/screen/Backdrop';

/** A background, raised where its floor lies too low for the scene. */
export const place = (name: WorldName, seed = 0, raised = 0) =>
  node('place', { y: raised }, [backdrop((width, height) => world(name, width, height + 2 * raised, seed))]);

/** A member of the cast with its feet at the node. */
export const actor = (data: FigureData, props: NodeProps, auto = 'daiji', pieces: Pieces = []) =>
  node(data.name, { size: [data.width, data.height], anchor: [0.5, 0], ...props }, [
    component(Figure, { data, auto }),
    pieces,
  ]);

export const act = (who: Node, motion: string) => void who.first(Figure)?.play(motion, true);

/** A picture of the set with its middle at the node. */
export const thing = (name: string, raw: string, size: number, props: NodeProps = {}, pieces: Pieces = []) =>
  pictureNode(name, emoji(`quiz ${name} ${size}`, raw, size), props, pieces);

/** A rectangular outline whose middle is `y` above its node. */
export const outline = (width: number, height: number, y = 0) =>
  component(PolygonCollider, { points: rectCorners({ x: -width / 2, y: y - height / 2, width, height }) });

export const bounce = (what: Node, up = 1.2, rest = 1) =>
  void tween(what).to(0.1, { scale: up }).to(0.1, { scale: rest }).start();
