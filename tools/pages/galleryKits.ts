/*
 * Shows samples of the drawing kits one below the other, each with its name. The pen lines and the
 * ribbon follow the same wave, while the stream is started by a timer and then keeps itself going.
 * `kitsPage` attaches the view first, then builds the exhibits and places them by the stage's
 * measures.
 */
import { ink, tone } from '../../src/art/drawing/palette';
import { cableLook, ropeLook, type Stroke, wayLook } from '../../src/art/things/lines';
import { component, label, MeshSprite, type Node, node, type Pieces, stage } from '../../src/engine';
import { LookLine } from '../../src/kits/drawing/LookLine';
import { ribbonPicture } from '../../src/kits/ribbon/lineLook';
import { PLCMeshTool } from '../../src/kits/ribbon/PLCMeshTool';
import { guideHand } from '../../src/kits/screen/GuideHand';
import { WaterFlow } from '../../src/kits/water/WaterFlow';
import { attachView } from '../../src/view/view';

/**
 * 33 points, 18 apart, from x = -288 to 288 around the node's middle; the height swings by up to
 * 36 either way.
 */
const wave = Array.from({ length: 33 }, (_, i) => ({ x: 18 * (i - 16), y: 36 * Math.sin(i / 3) }));

function drawn(look: readonly Stroke[]): Pieces {
  const pen = component(LookLine, { strokeColor: ink, looks: new Map([[ink, look]]) });
  const line = node('line', {}, [pen]);
  wave.forEach(({ x, y }, i) => (i ? pen.lineTo(x, y) : pen.moveTo(x, y)));
  pen.stroke();
  return [line];
}

function ribbon(): Pieces {
  const band = node('band', {}, [component(MeshSprite, { picture: ribbonPicture('gallery', ropeLook('berry')) })]);
  PLCMeshTool.setVertexData(band.get(MeshSprite)!, wave, 1, 30, 24);
  return [band];
}

function stream(): Pieces {
  const flow = node('flow', {}, [component(WaterFlow, { strokeColor: tone.sky.base })]);
  const [top, low] = [
    { x: 0, y: 70 },
    { x: 0, y: -70 },
  ];
  // Two runs call each other through their callbacks without end: the one with `false`, then the
  // one with `true`, then `pour` again.
  const pour = () =>
    flow
      .get(WaterFlow)!
      .playFlowAni(top, low, 0.5, false, () => flow.get(WaterFlow)!.playFlowAni(top, low, 0.5, true, pour));
  // `flow` isn't on the stage yet here; `kitsPage` adds it after this function has returned.
  stage.after(100, pour, flow);
  return [flow];
}

/** Lines, ribbons, streams and gestures; what makes whole boards is seen on the page of levels. */
export async function kitsPage(main: HTMLElement): Promise<void> {
  main.className = 'stage';
  await attachView(main);
  const exhibits: Record<string, Pieces> = {
    'LookLine: rope': drawn(ropeLook()),
    'LookLine: way': drawn(wayLook('sun')),
    'LookLine: cable': drawn(cableLook('navy')),
    'PLCMeshTool: ribbon': ribbon(),
    WaterFlow: stream(),
    guideHand: [
      guideHand([
        [-200, 0],
        [200, 0],
      ]),
    ],
  };
  Object.entries(exhibits).forEach(([name, pieces], i) => {
    // The step of 210 has room for the stream, 140 high, and for the title 90 below the middle.
    const place: Node = node(name, { x: stage.middle.x, y: stage.top - 130 - 210 * i }, pieces);
    place.add(node('title', { y: -90 }, [label(name, 24, { color: '#33265E' })]));
    stage.root.add(place);
  });
}
