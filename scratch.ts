/*
 * Loads the font and the view, builds one level by hand from parts of several kits, and then keeps
 * a rope moving in it. The order counts: the level is prepared, the splitter initialised and the
 * level put on the stage before its drawing parts are looked up by node name. One wave function
 * feeds both the four line looks, stroked once each, and the rope mesh, which is given new points
 * again and again.
 */
import { fontUrl } from './src/art/font';
import { world } from './src/art/worlds';
import { tone } from './src/art/palette';
import { ropeLook, wayLook, cableLook, threadLook } from './src/art/things/lines';
import { ground } from './src/art/things/ground';
import { component, Graphics, MeshSprite, node, pictureNode, PolygonCollider, ref, stage } from './src/engine';
import { GamingData } from './src/flow/GamingData';
import { cutParts } from './src/kits/cutting/cutParts';
import { IncisionDrawLogicBase } from './src/kits/cutting/IncisionDrawLogicBase';
import { UISplitTextureBase } from './src/kits/cutting/UISplitTextureBase';
import { GraphicsSpriteMesh_rope } from './src/kits/ribbon/GraphicsSpriteMesh_rope';
import { strokeLook } from './src/kits/ribbon/lineLook';
import { toolKeys } from './src/kits/stages/toolKeys';
import { Ad_Mgr } from './src/store/Ad/Ad_Mgr';
import { loadFont } from './src/view/font';
import { attachView } from './src/view/view';
await loadFont(fontUrl);
await attachView(document.body);
Ad_Mgr.Instance.Ad_Platform = 1 as never;
GamingData.curGameLevelConfig = { folder: 'cut', prefabId: 1, successTip: '' };
const corners = [[0, 0], [400, 0], [400, 160], [300, 200], [0, 160]] as const;
const pic = ground(corners);
console.log(pic.width, pic.height);
/**
 * Moves the corners from a 400 × 200 box with y pointing down to one centred on zero with y
 * pointing up: [0, 0] becomes (-200, 100) and [400, 160] becomes (200, -60). The collider's
 * outline has to follow the same corners as the picture.
 */
const points = corners.map(([x, y]) => ({ x: x - 200, y: 100 - y }));
const splitter = component(UISplitTextureBase, { textureRoot: ref('root'), pic });
const level = node('level', { x: stage.width / 2, y: stage.height / 2 }, [
  pictureNode('ground', world('canyon', stage.width, stage.height)),
  node('soil', { y: 150 }, [splitter, component(PolygonCollider, { points }), node('root')]),
  node('look', { y: -150 }, [component(Graphics)]),
  node('rope', { y: -400 }, [node('mesh', {}, [component(GraphicsSpriteMesh_rope), component(Graphics), component(MeshSprite)])]),
  node('cut', {}, [component(IncisionDrawLogicBase), cutParts({ size: [750, 800] })]),
  toolKeys(
    { name: '撤回', icon: 'undo', method: 'a', marked: false },
    { name: '加瓶', icon: 'plus', method: 'a' },
    { name: '增加瓶子', icon: 'restart', method: 'a' },
  ),
]);
level.prepare();
splitter.init();
stage.root.add(level);
const g = level.child('look')!.get(Graphics)!;
/**
 * Sixty points, 11 apart, from x = -330 to x = 319, swinging 20 above and below y.
 */
const wave = (y: number) => Array.from({ length: 60 }, (_, i) => ({ x: -330 + 11 * i, y: y + 20 * Math.sin(i / 6) }));
strokeLook(g, wave(60), ropeLook());
strokeLook(g, wave(0), wayLook('pink'));
strokeLook(g, wave(-60), cableLook('sky'));
strokeLook(g, wave(-110), threadLook('berry'));
level.child('rope')!.first(GraphicsSpriteMesh_rope)!.refreshPoint(wave(60), 30);
void tone;

let n = 0;
stage.every(() => {
  n++;
  // The count of points changes as well as their height: 60 for n = 1 to 9, 40 for n = 10 to 19,
  // then 60 again, so the mesh has to cope with a rope that shrinks and grows.
  level.child('rope')!.first(GraphicsSpriteMesh_rope)!.refreshPoint(wave(60 + 30 * Math.sin(n / 10)).slice(0, n % 20 < 10 ? 60 : 40), 20);
});
