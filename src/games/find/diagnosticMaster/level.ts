/*
 * Builds the node tree of one case from its data. The skeleton goes into the lens parts and the
 * ill body lies in the same place; the findings get their dish and their line by index. The game
 * logic receives the nodes it has to change, and the swap of the two figures comes to it as a
 * callback.
 */
import type { ToneName } from '../../../art/drawing/palette';
import { bandaged } from '../../../art/figures/cast/bandaged';
import { cold } from '../../../art/figures/cast/cold';
import { cured } from '../../../art/figures/cast/cured';
import { hot } from '../../../art/figures/cast/hot';
import { nauseated } from '../../../art/figures/cast/nauseated';
import { sleepy } from '../../../art/figures/cast/sleepy';
import { counter } from '../../../art/panels/panels';
import { component, type Node, node, pictureNode } from '../../../engine';
import { Actor } from '../../../kits/actors/Actor';
import { backdrop } from '../../../kits/screen/Backdrop';
import { darkGrid } from '../common/lens/art';
import {
  dialogNode,
  glowing,
  lensGuide,
  lensParts,
  roleNode,
  targetNode,
  verdictKey,
  wantLens,
} from '../common/lens/nodes';
import { bodyPicture, type Cause, causePicture, dishAt, heart, screenAt, skeleton, surgery } from './art';
import { DiagnosticMasterGameLogic } from './DiagnosticMasterGameLogic';
import { DMFindNodeLogic } from './DMFindNodeLogic';
import { DMMirroScannerLogic } from './DMMirroScannerLogic';

const patients = { nauseated, cold, bandaged, hot, sleepy };

export interface Finding {
  cause: Cause;
  /** From the middle of the screen. */
  x: number;
  /**
   * Upwards is positive, unlike in the drawings.
   */
  y: number;
  line: string;
  /**
   * Becomes isNeedClick here, and the maker hands it to passOver for the solution.
   */
  tiny?: boolean;
}

export interface DiagnosticLevel {
  patient: keyof typeof patients;
  paint: ToneName;
  opening: string;
  thanks: string;
  findings: readonly Finding[];
  guide?: boolean;
}

const start = [160, 70] as const;

export function diagnosticLevel({ patient, paint, opening, thanks, findings, guide }: DiagnosticLevel): Node {
  const targets = findings.map(({ cause, x, y, tiny }, i) => {
    // The index ties three things together: the finding, its line in onSaleContent and its dish.
    const logic = component(DMFindNodeLogic, {
      dialogIndex: i,
      isNeedClick: tiny,
      endPos: dishAt(i),
      endScaleNum: 1.1,
    });
    // A brain finding at (0, 262) comes to (-80, 110) in the level.
    return targetNode(i, { x: screenAt.x + x, y: screenAt.y + y }, logic, glowing(causePicture(cause)));
  });
  const { props, pieces, lens } = lensParts(
    { start, rim: 'teal', handle: 'navy' },
    [backdrop(darkGrid), pictureNode('skeleton', skeleton, screenAt)],
    targets,
  );
  const oriNode = pictureNode('外部图', bodyPicture(patient, 'sky'), screenAt);
  const showNode = pictureNode('展示图', bodyPicture('cured', 'sky'), { ...screenAt, active: false });
  // The logic fills heartNode.children[clickNum], and clickNum is 1 at the first finding; heart 0
  // therefore starts full. It takes the fill as the second child, so the order of the two pictures
  // matters.
  const hearts = Array.from({ length: 5 }, (_, i) =>
    node('heart', { x: (i - 2) * 68 }, [
      pictureNode('empty', heart(false)),
      pictureNode('fill', heart(true), { scale: i ? 0 : 1 }),
    ]),
  );
  const heartNode = pictureNode('heartNode', counter(372, 72), { x: 164, y: 262 }, hearts);
  const place = { x: -250, y: 218, scale: 1.8 };
  // The logic looks this actor up by the name 'sales'.
  const ill = roleNode('sales', patients[patient], place);
  const well = roleNode('cured', cured, { ...place, active: false }, component(Actor, { idle: 'shengli' }));
  // The logic swaps the two body pictures itself. This swaps the figures in the corner, and the
  // healthy one idles in 'shengli' because the ill one that plays it is hidden.
  const onCured = () => {
    ill.active = false;
    well.active = true;
    lens.active = false;
  };
  const lines = {
    beforeSaleContent: opening,
    onSaleContent: findings.map(({ line }) => line),
    gameWinContent: thanks,
    gameLoseContent: '医生，您没查全吧？',
  };
  const times = { winDelay: 1.2, loseDelay: 1 };
  const logic = component(DiagnosticMasterGameLogic, { heartNode, oriNode, showNode, onCured, ...times });
  // Later children lie on top, so the surgery comes first. The endNode has no offset, and dishAt's
  // places hold inside it.
  const made = node('diagnosis', {}, [
    logic,
    backdrop(surgery(paint)),
    ill,
    well,
    heartNode,
    node('MirroScanner', {}, [component(DMMirroScannerLogic, props), oriNode, showNode, pieces, node('endNode')]),
    dialogNode({ x: -118, y: 318 }, lines),
    verdictKey('诊断'),
    guide && lensGuide(start, targets[0]),
  ]);
  // Turns true with the first press of the key: strikeBargain sets awaited then, and even an empty
  // list is truthy.
  wantLens(made, [oriNode], () => !!logic.awaited);
  return made;
}
