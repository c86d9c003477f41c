import { inkSoft, type ToneName, white } from '../../art/drawing/palette';
import { crown } from '../../art/figures/accessories/crown';
import type { CastFigure } from '../../art/figures/build/castFigure';
import { plaque } from '../../art/panels/panels';
import { page as plainPage } from '../../art/ui/pieces';
import { GamingData } from '../../core/app/GamingData';
import { ResSystem } from '../../core/loading/ResMgr';
import { assign, Figure, instantiate, loadBundle, type Node, node } from '../../engine';
import { type Button, com, type Loader, type MoveStep, screen, text } from '../../gui';
import { SkinSystem } from '../../menu/skins/SkinSystem';
import { LevelSystem } from '../levels/LevelSystem';
import { celebration } from './celebration';

const figures = 'bundle1';

/** The place of something whose upper edge lies at `top` on a screen of 1334. */
export const from = (top: number, h: number) => ({ h, dy: top + h / 2 - 667 });

/** Milliseconds in which a tap was meant to hurry the banner, and shall begin neither a level nor a video. */
export const hurry = 800;

/** The place of the key that leads on, also in an offer that comes between. */
export const placeOfWayOn = from(994, 156);

/** After the last level it leads home, and the answer is false. */
export function nameWayOn(key: Button, words: string): boolean {
  const hasNext = LevelSystem.haveNextLevel();
  key.icon = hasNext ? 'ui://Game/下一关' : 'ui://Game/返回';
  key.title = hasNext ? words : '回主页';
  return hasNext;
}

/** The place at a page's foot for a piece of advice. */
const footTip = com(
  { w: 700, ...from(1256, 52) },
  { text: text('', { ...screen, size: 30, color: white, strong: false }) },
);

/** The same on paper, for pages with room under the figures. */
export const paperTip = com(
  { w: 620, ...from(826, 92), skin: (w, h) => plaque(w, h, 36) },
  { text: text('', { left: 30, right: 30, top: 0, bottom: 0, size: 30, color: inkSoft, strong: false }) },
);

/** A page that grows in and fades out as a whole; where the ribbon is red, with fireworks. */
export function resultPage<N extends string>(title: string, homeName: N, name: ToneName = 'berry') {
  const { ground, rays, tip: _, ...parts } = plainPage(title, homeName, name);
  return {
    veil: ground.at({ left: -140, right: -140, top: -180, bottom: -180 }),
    rays,
    celebration: celebration.at({ visible: name === 'berry' }),
    ...parts,
    tip: footTip,
  };
}

/** How ribbon and figures come in; the keys are there at once. */
export const arrival: readonly MoveStep[] = [
  { of: 'ribbon', from: 0.06, for: 0.3, set: { dy: [-90, 0] }, ease: 'backOut' },
  { of: 'loader', from: 0.1, for: 0.34, set: { dy: [70, 0], scale: [0.85, 1] }, ease: 'backOut' },
];

/** Fetches the figures while a level is played, so that they stand there when it ends. */
export const fetchFigures = (): void => loadBundle(figures, () => {});

/** Brings one of the player's figures, once its picture is there. */
function withRole(number: number, use: (figure: Node) => void): void {
  ResSystem.loadBundleRes(figures, `role/${number}`, 'prefab', (_error, role) => role && use(instantiate(role)));
}

/** The player's figure, alone on the stand. */
export function showRole(loader: Loader, motion: string): void {
  withRole(SkinSystem.data.curSkin, (role) => {
    role.scale = 2.9;
    role.get(Figure)!.play(motion, true);
    loader.content = role;
  });
}

/** How many figures there are to cheer beside the first. */
const friends = 9;

/** The first figure with a crown; beside it cheers the player's own, or after each level another friend. */
export function showWinners(loader: Loader): void {
  const { curSkin } = SkinSystem.data;
  const stand = node('winners');
  loader.content = stand;
  const next = 2 + ((GamingData.curGameLevel || 0) % friends);
  withRole(curSkin === 1 ? next : curSkin, (friend) => {
    assign(friend, { x: -107, y: 6, scale: 1.77 });
    stand.add(friend, 0);
  });
  // The first figure's head is rounder than most, so the crown sits higher.
  withRole(1, (winner) => {
    assign(winner, { x: 71, scale: 2.38 });
    const figure = winner.get(Figure)!;
    figure.data = (figure.data as CastFigure).with({ wears: [{ ...crown, y: 144 }] });
    stand.add(winner);
  });
}
