/*
 * Builds the tile nodes: each has a component that holds its kind, a face sprite and a mask sprite
 * that starts inactive. Both sprites are empty until `init` gives the tile a kind, and a later
 * `init` turns it into another one where it hangs.
 */
import { tuckedTile } from '../../../art/panels/tiles';
import { component, type Node, type NodeProps, node, Sprite, sprite } from '../../../engine';
import { tilePicture, tileShade, tileSize } from '../common/mahjong/art';
import { PileTile } from '../common/mahjong/PileTile';

/** The faces of the kinds 1 to 17. */
const faces =
  'characters 1,dots 1,east,characters 9,bamboo 9,dots 9,characters 5,bamboo 5,dots 5,north,south,green,bamboo 1,white,red,west,flower'.split(
    ',',
  );

export class CrushComponent extends PileTile<number> {
  /** Hangs in no column: it may be hidden from any side, not just from below. */
  isAlone = false;

  init(kind: number): void {
    // Kinds count from 1, so kind 17 reads `faces[16]`, the flower.
    this.crushId = kind;
    this.node.child('face')!.get(Sprite)!.picture = tilePicture(faces[kind - 1]);
    // `isAlone` must be set before this, as `crushItem` does.
    this.maskNode.get(Sprite)!.picture = this.isAlone ? shadow : tuckedTile(faces[kind - 1], 120);
  }
}

const size = tileSize(89);
const shadow = tileShade('#BE863A', '#7A5A2E');

export const crushItem = (place: NodeProps, isAlone = false): Node =>
  node('crushItem', { ...place, size: [89, 114] }, [
    component(CrushComponent, { isAlone }),
    node('face', { size }, [sprite(undefined)]),
    node('mask', { size, active: false }, [sprite(undefined)]),
  ]);
