/*
 * Builds the board of zippers: each gets a collider along its whole length, a tab that moves, and
 * tapes that open. Later zippers lie higher, and the tabs use that order to tell what may stop
 * them. The guide hand, if wanted, points to the tab of the topmost.
 */
import { Component, component, Figure, type Node, node, PolygonCollider, pictureNode, stage } from '../../../../engine';
import { fitTable, tableSize } from '../../../../kits/pens/desk';
import { onTable, strip } from '../../../../kits/pens/layout';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { tabPicture, zipperFigure } from './art';
import { OCZipperMoveNode } from './OCZipperMoveNode';
import { OCZipperNode } from './OCZipperNode';
import { reachOf, type Zipper, zipperSize } from './zipper';

class ZipperGroups extends Component {
  override onLoad(): void {
    // Sets the tab group apart from itself, so that tabs do not stop one another; `layerOf` would
    // misread a tab as a zipper.
    stage.groups.apart('tab', 'tab');
  }
}

function zipperNode(zipper: Zipper, index: number): Node {
  const { x, y, angle, length, tone } = zipper;
  const { width, tab, touch } = zipperSize;
  const reach = reachOf(zipper);
  // The tab has to come before the tapes, since `OCZipperNode` finds them by position. The tab's
  // touch area is larger than its collider, 126 × 96 against 44.
  return node(`zipper${index}`, { x, y, angle }, [
    component(OCZipperNode),
    component(PolygonCollider, { points: strip(-length / 2, length / 2, width) }),
    node('tab', { x: -reach, size: [touch + 30, touch], anchor: [0.4, 0.5], group: 'tab' }, [
      component(OCZipperMoveNode, { moveEndPos: { x: reach, y: 0 } }),
      component(PolygonCollider, { points: strip(-tab / 2, tab / 2, tab) }),
      pictureNode('picture', tabPicture()),
    ]),
    node('tapes', {}, [component(Figure, { data: zipperFigure(tone, length) })]),
  ]);
}

/** The node "Root" with the zippers, the lowest first. */
export function zipperBoard(zippers: readonly Zipper[], guide?: boolean): Node {
  const top = zippers.at(-1)!;
  // The tab's start lies on the zipper's own axis, so it is converted to table coordinates for the
  // hand.
  const { x, y } = onTable(top, -reachOf(top));
  return node('Root', { size: tableSize }, [
    fitTable(),
    component(ZipperGroups),
    zippers.map(zipperNode),
    guide && guideHand([[x, y]]),
  ]);
}
