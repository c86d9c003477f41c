// All levels of a game with their solutions, twenty to a page: /tools/pages/levels.html?type=52&from=21
// `plain` leaves the solutions out. A tap on the right half turns the page, one on the left half turns it back.

import { fontUrl } from '../../src/art/font';
import { App } from '../../src/core/App';
import {
  type AssetType,
  type AssetTypes,
  importBundle,
  instantiate,
  label,
  type Node,
  node,
  stage,
} from '../../src/engine';
import { EventDef } from '../../src/flow/EventDef';
import { GamingData } from '../../src/flow/GamingData';
import { LevelRoot, levelRoot } from '../../src/flow/LevelRoot';
import { LevelSystem } from '../../src/flow/LevelSystem';
import type { LevelRecord } from '../../src/flow/levelRecords';
import type { GameProof } from '../../src/kits/gameBundle';
import { tipPicture } from '../../src/kits/tips/tipPicture';
import { registerAll } from '../../src/registry';
import { loadFont } from '../../src/view/font';
import { attachView } from '../../src/view/view';

const query = new URLSearchParams(location.search);
const kind = Number(query.get('type') ?? 52);
const [columns, rows] = [5, 4];
const perPage = columns * rows;

registerAll();
await loadFont(fontUrl);
const view = await attachView(document.body);
view.setBorder('#FFFFFF');

/** The level, or each of its stages, as it looks at the start. */
async function tipsOf(level: number, record: LevelRecord): Promise<Node[]> {
  const { folder, prefabId, arrayParam } = record;
  const bundle = await importBundle(folder);
  const load = <T extends AssetType>(path: string, type: T) =>
    new Promise<AssetTypes[T] | undefined>((done) =>
      bundle.load(path, type, (_error, asset) => done(asset?.content as AssetTypes[T])),
    );
  const { solutions, words } = (await load(`${folder}/proof`, 'json')) as GameProof;
  Object.assign(GamingData, { curGameType: kind, curGameLevel: level, curGameLevelConfig: record });
  const tips: Node[] = [];
  for (const name of arrayParam?.map((number) => `level${number}`) ?? [String(prefabId)]) {
    const prefab = await load(`${folder}/levels/${name}`, 'prefab');
    if (!prefab) continue;
    const running = instantiate(prefab);
    App.inst.dispatchEventWith(EventDef.AddLevelNodeToRoot, running);
    stage.run(0.1);
    const solution = solutions[name] ?? [];
    // Where dozens of moves lie over each other, none can be read.
    tips.push(tipPicture(running, query.has('plain') || solution.length > 8 ? [] : solution, words));
    LevelRoot.inst.empty();
  }
  return tips;
}

async function show(first: number): Promise<void> {
  stage.root.destroyChildren();
  stage.root.add(levelRoot(node('Bg')));
  const cells: Node[] = [];
  const count = LevelSystem.getLevelTotalCount(kind);
  const [width, height] = [stage.width / columns, stage.height / rows];
  const scale = Math.min(width / 570, (height - 42) / 740);
  for (let level = first; level < Math.min(first + perPage, count + 1); level++) {
    const at = level - first;
    const x = width * ((at % columns) + 0.5);
    const y = stage.height - height * Math.floor(at / columns);
    const tips = await tipsOf(level, LevelSystem.getGameLevelConfig(level, kind)!.levelCfg);
    // Stages share the place of one level.
    for (const [i, tip] of tips.entries())
      cells.push(
        node('cell', { x: x + (i - (tips.length - 1) / 2) * (width / tips.length), y: y - 40 - 740 * scale }, [
          node('scaled', { scale: scale / tips.length }, [tip]),
        ]),
      );
    cells.push(node('number', { x, y: y - 18 }, [label(String(level), 26)]));
  }
  for (const cell of cells) stage.root.add(cell);
}

let from = Number(query.get('from') ?? 1);
await show(from);
addEventListener('click', ({ clientX }) => {
  const last = LevelSystem.getLevelTotalCount(kind);
  const next = from + (clientX > innerWidth / 2 ? perPage : -perPage);
  if (next < 1 || next > last) return;
  from = next;
  show(from);
});
// For programs that look at many pages in one go.
Object.assign(globalThis, { ready: true, show });
