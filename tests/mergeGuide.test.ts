/*
 * Plays through the guide of one merge level with real taps, and checks where its frame lies and
 * when it hides. The single test is one long story: every stretch of it starts from the guide step
 * that the taps before have reached, so its order matters.
 */
import { expect, test, vi } from 'vitest';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { instantiate, type Node, registerBundle, stage } from '../src/engine';
import { GameTipPokerUI } from '../src/flow/windows/GameTipPokerUI';
import { PokerComposeSystem } from '../src/games/merge/coinCompose/PokerComposeSystem';
import { PokerGuideUI } from '../src/games/merge/coinCompose/PokerGuideUI';
import { root, type UIObject } from '../src/gui';
import { switchGame } from '../src/menu/lists/listedGames';
import { storeBundles } from '../src/store/bundles';
import { mainPortrait } from '../src/store/MyMain';
import { middleOf, windows } from '../tools/fumble/screen';

/**
 * A second is 60 steps, with a wait at every tenth, so that code and bundles which the steps ask
 * for by dynamic import can arrive: 4 seconds make 240 steps and 24 waits. A run of 0.1 seconds
 * has 6 steps and waits for none.
 */
async function run(seconds: number): Promise<void> {
  for (let left = 60 * seconds; left > 0; left--) {
    stage.step();
    if (left % 10 === 0) await vi.dynamicImportSettled();
  }
}
async function tap(target: Node, seconds = 1.2): Promise<void> {
  const { x, y } = middleOf(target);
  stage.finger().down(x, y).up();
  await run(seconds);
}

test('the merge guide makes way for the clearing tool, and ends even after an early deal', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // The game bundle is swapped for the collection before anything is registered; the others stay
  // as they are.
  const early = { ...storeBundles, game: () => import('../src/start/collection') };
  for (const [name, load] of Object.entries(early)) registerBundle(name, load);
  stage.root.add(instantiate(mainPortrait));
  await run(4);
  switchGame(GameTypeDef.CoinCompose, 1, () => {});
  await run(4);
  const level = PokerComposeSystem.levelCom!;

  // The frame has to follow its target when the screen changes its height.
  for (const height of [1624, 1334]) {
    stage.resize(750, height);
    await run(0.1);
    expect(PokerGuideUI.Inst!.ui.guideRect.ui.rect.node.worldPlace).toEqual(level.node.find('容器/1')!.worldPlace);
  }

  GameTipPokerUI.showUI();
  await run(1);
  const offer = root().windows.find((window) => window instanceof GameTipPokerUI)!;
  await tap((offer.contentPane!.getChild('btnExit') as UIObject).node);
  expect(windows()).not.toContain('GameTipPokerUI');

  for (const place of ['容器/1', '容器/2']) await tap(level.node.find(place)!);

  level.startClear();
  expect(PokerGuideUI.Inst!.visible).toBe(false);
  await tap(level.node.find('容器/2')!);
  expect(PokerGuideUI.Inst!.visible).toBe(true);

  // A second finger deals before the guide has pointed at the key.
  await tap(level.node.child('btnCompose')!, 0.5);
  level.onClickSend();
  await run(1.5);
  for (let step = 5; step <= 6; step++) await tap(level.node.child('配方')!, 0.5);
  expect(windows()).toEqual(['GamingUICoin']);
}, 180_000);
