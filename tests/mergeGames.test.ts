/*
 * Puts two merge games through the same tests: their guide, keys, end of a round, restart and
 * return after leaving. Touches come from scripted taps, a bot that is faster than a person, and
 * seeded random play; then the cards on the screen are compared with the piles that the rules
 * keep. The system of a game outlives its level while levelCom is replaced on each return, so
 * tests read it anew after coming back. Errors are collected on the side and have to be empty at
 * the end of the tests that ask for them.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { UIDef } from '../src/core/windows/UIDef';
import { UIWind } from '../src/core/windows/UIWind';
import { Button, device, type Node, type Point, stage } from '../src/engine';
import { type Random, seeded } from '../src/engine/random';
import { leaveRunningGame } from '../src/flow/levels/enterGame';
import { LevelRoot } from '../src/flow/levels/LevelRoot';
import { composeSystems } from '../src/flow/rules/composeSystem';
import { PokerGuideUI } from '../src/games/merge/coinCompose/PokerGuideUI';
import { canCompose, PokerComposeBoardType } from '../src/games/merge/common/compose/boards';
import { nextTouch } from '../src/games/merge/common/compose/bot';
import { displayKeys } from '../src/games/merge/common/compose/display';
import { MergeCardCom } from '../src/games/merge/common/compose/MergeCardCom';
import type { MergeSystem } from '../src/games/merge/common/compose/MergeSystem';
import { playLastAnim } from '../src/games/merge/common/compose/roundEnd';
import { MjongGuideUI } from '../src/games/merge/mjongCompose/MjongGuideUI';
import type { Com, UIObject } from '../src/gui';
import { switchGame } from '../src/menu/lists/listedGames';
import { enter, silence, takeErrors } from '../tools/proof/game';

silence();
beforeEach(() => {
  // Throws away what earlier tests have left, so that a later takeErrors reports the errors of its
  // own test.
  takeErrors();
  // Each guide runs once in a program.
  for (const guide of [PokerGuideUI, MjongGuideUI]) guide.curGuideIndex = 1;
});

/**
 * The same system is found before and after a level is left; what changes is the level component
 * that it holds.
 */
const systemOf = (kind: GameTypeDef) => composeSystems.get(kind) as MergeSystem;

/** Enters the game as a player does who has just got the program. */
async function begin(kind: GameTypeDef): Promise<MergeSystem> {
  await enter({ kind, level: 1 });
  return systemOf(kind);
}

/** Leaves the game, whatever moves there, and comes back. */
function comeBack(kind: GameTypeDef): void {
  // Remembers the old component so that the last line can prove that the level was built anew. A
  // caller that kept levelCom from before holds a dead one.
  const { levelCom } = systemOf(kind);
  leaveRunningGame();
  stage.run(0.5);
  switchGame(kind, 1, () => {});
  // Long enough for the new level to be loaded and its cards to be laid.
  stage.run(6);
  expect(systemOf(kind).levelCom).not.toBe(levelCom);
}

/**
 * Takes a place on the stage, with y upwards. The step between down and up lets the stage see the
 * finger resting.
 */
function tap({ x, y }: Point): void {
  const finger = stage.finger().down(x, y);
  stage.step();
  finger.up();
  stage.step();
}
/**
 * No step follows the lifting, so the effect of the drag shows once the caller lets time pass.
 */
function drag(from: Point, to: Point): void {
  const finger = stage.finger().down(from.x, from.y);
  stage.step();
  finger.move(to.x, to.y);
  stage.step();
  finger.up();
}
/** Comes down on what is next or lets go of it in every step, sooner than any person. */
function hastyBot(system: MergeSystem): () => void {
  // Kept between the calls: one call puts the finger down, the following one lifts it, so a test
  // may well end with the finger still on the stage.
  let finger: ReturnType<typeof stage.finger> | undefined;
  return () => {
    // void makes the assigned value undefined, which lifts the finger and forgets it in one go.
    if (finger) finger = void finger.up();
    else {
      // Asked anew for every touch, as the last one may have changed which board or key comes
      // next.
      const { x, y } = nextTouch(system).worldPlace;
      finger = stage.finger().down(x, y);
    }
  };
}
/** The middle of a key that lies over the level. */
function placeOf(key: UIObject): Point {
  // Windows count y from the top and the stage from the bottom, so the height is turned round
  // before a finger can use it.
  const { x, y } = key.toRoot({ x: key.width / 2, y: key.height / 2 });
  return { x, y: stage.height - y };
}

/** What lies on the screen, board by board, each card with its place in the pile; and what the rules have there. */
function boards({ levelCom }: MergeSystem): [seen: unknown, meant: unknown] {
  const place = ({ x, y, scale, angle, opacity, activeInTree }: Node) => [x, y, scale, angle, opacity, activeInTree];
  const list = levelCom!.broadList;
  // The first list is read from the nodes as they are drawn, including a fade, a turn or a scale
  // that an animation has left behind.
  const seen = list.map(({ curPokerList }) =>
    curPokerList.map((card) => {
      const { pokerId, isHidePoker } = card.get(MergeCardCom)!;
      return [pokerId, isHidePoker, ...place(card)];
    }),
  );
  // The second is worked out from the pile: the place for card i, full size, no turn, full
  // opacity. The two agree only once nothing moves, so let the cards land before comparing.
  const meant = list.map((board) =>
    board.pile.cards.map(({ id, hidden }, i) => {
      const { x, y } = board.getPokerPos(i);
      return [id, hidden, x, y, 1, 0, 255, true];
    }),
  );
  return [seen, meant];
}

describe.each([GameTypeDef.CoinCompose, GameTypeDef.MjongCompose])('merge game %d', (kind) => {
  it('hides its guide under the pause window', async () => {
    const { twin } = await begin(kind);
    stage.run(1);
    // Both are called without UIWind before the dot, so neither may depend on its this. The guide
    // is looked at after each change.
    const seen = [UIWind.show, UIWind.hide].map((change) => {
      change(UIDef.Urls.UI.GamePauseUI);
      stage.run(0.5);
      return twin.guide.Inst!.visible;
    });
    expect(seen).toEqual([false, true]);
  });

  it('tells who drags a run that a tap sends it, once the guide has gone', async () => {
    const { levelCom, twin } = await begin(kind);
    stage.run(1);
    const [from, to] = levelCom!.broadList.map(({ node }) => node.worldPlace);
    // Drags from the first board to the second, or to the point given, and answers whether a
    // remark has appeared on the level root.
    const isTold = ({ x, y }: Point = to) => {
      drag(from, { x, y });
      stage.run(0.5);
      return Boolean(LevelRoot.inst.root.child('remark'));
    };
    // While the guide is up it does the talking, so the same drag must bring no remark yet.
    const isToldByBoth = isTold();
    levelCom!.tryMoveDown();
    UIWind.hide(UIWind.urlOf(twin.guide));
    stage.run(1);
    expect([isToldByBoth, isTold()]).toEqual([false, true]);
    levelCom!.tryMoveDown();
    stage.run(1);
    // Nobody is sent where the run lies already.
    expect(isTold({ x: from.x, y: from.y + 45 })).toBe(false);
  });

  // The run that is dragged is a single card 1. It goes onto [2, 1] because the last card is the
  // top one; [2] has the wrong kind on top, and ten cards leave no room.
  it.each([
    ['an unlike board', [2], false],
    ['a full board', Array<number>(10).fill(1), false],
    ['a board of its kind', [2, 1], true],
  ])('who drags a run onto %s is told to tap there only if that sends it', async (_, ids, isTold) => {
    const { levelCom, twin } = await begin(kind);
    stage.run(3);
    UIWind.hide(UIWind.urlOf(twin.guide));
    const [from, to] = levelCom!.broadList;
    for (const [board, cards] of [
      [from, [1]],
      [to, ids],
    ] as const) {
      // Writes the piles directly and has the cards laid again, since the screen is to match
      // before the finger picks up the run.
      board.pile.cards = cards.map((id) => ({ id, hidden: false }));
      board.layPokers();
    }
    drag(from.node.worldPlace, to.node.worldPlace);
    stage.run(0.5);
    expect(Boolean(LevelRoot.inst.root.child('remark'))).toBe(isTold);
  });

  it('teaches a hasty player step by step', async () => {
    const system = await begin(kind);
    // The spy counts and still lets the real deal happen.
    const deals = vi.spyOn(system.model, 'deal');
    const bot = hastyBot(system);
    const { guide } = system.twin;
    stage.run(0.2);
    // Stops as soon as the guide has counted to 7; the limit of 600 steps keeps a stuck guide from
    // running on without end.
    for (let steps = 0; steps < 600 && guide.curGuideIndex < 7; steps++) {
      bot();
      stage.step();
    }
    expect([guide.curGuideIndex, deals.mock.calls.length, guide.Inst === null]).toEqual([7, 1, true]);
  });

  it.each([
    ['1', '2'],
    ['2', '1'],
  ])('guides who taps board %s first to board %s, and on to ten cards', async (first, next) => {
    const { levelCom, model, twin } = await begin(kind);
    // Looks the boards up by name and not by their position in the list, as the guide may begin
    // with either.
    const board = (name: string) => levelCom!.node.find(`容器/${name}`)!.worldPlace;
    stage.run(1);
    tap(board(first));
    // After the first tap the frame of the guide has to lie on the other board at once, with no
    // wait in between.
    expect(twin.guide.Inst!.ui.guideRect.ui.rect.node.worldPlace).toEqual(board(next));
    tap(board(next));
    // The second tap completes a board that can be composed, so the guide works in both orders.
    expect(model.boards.some(canCompose)).toBe(true);
  });

  it('lets no finger reach the boards that leave at the end of a round', async () => {
    const system = await begin(kind);
    const level = system.levelCom!;
    // The old boards get their own node for the way out, which exists for a part of the animation,
    // so it is looked up at each call.
    const leaving = () => level.node.child('旧容器');
    UIWind.hide(UIWind.urlOf(system.twin.guide));
    // Starts the end of a round directly instead of playing up to it; the guide is hidden first so
    // that it cannot take the touches.
    playLastAnim(level, 3);
    for (let steps = 0; steps < 600 && !leaving(); steps++) stage.step();
    const keys = leaving()!.all(Button);
    // Without this the loop below could pass by finding no key at all.
    expect(keys.length).toBeGreaterThan(0);
    for (const key of keys) if (key.on) tap(key.node.worldPlace);
    expect(takeErrors()).toEqual([]);
  });

  it('offers no tool while the end of a round hides them', async () => {
    const system = await begin(kind);
    const level = system.levelCom!;
    stage.run(3);
    UIWind.hide(UIWind.urlOf(system.twin.guide));
    // Measured while the key is still in its place, because the end of the round is about to take
    // it away.
    const clear = placeOf(displayKeys()[system.twin.keys.clear]!);
    playLastAnim(level, 3);
    stage.run(0.3);
    // Falls into the animation and must not start the choice of a board, neither now nor once the
    // round has ended.
    tap(clear);
    stage.run(8);
    expect([level.isPlayAnim, level.isClearMode]).toEqual([false, false]);
    // The same touch in the same place works afterwards, so it was the moment that was refused and
    // not the spot.
    tap(clear);
    stage.run(0.5);
    expect(level.isClearMode).toBe(true);
  });

  it('has room for all its keys when the player comes back to a crowded game', async () => {
    const system = await begin(kind);
    // Nine cards alternating 1, 2, 1 and so on: every open board is nearly full and no two
    // neighbours are alike.
    for (const { pile } of system.levelCom!.broadList)
      if (system.model.isOpen(pile))
        pile.cards = Array.from({ length: 9 }, (_, i) => ({ id: 1 + (i % 2), hidden: false }));
    // The piles were changed behind the back of the model, so they have to be recorded before the
    // player leaves, or the return would bring the old ones.
    system.recordHistory();
    comeBack(kind);
    const [send, compose, wash] = ['btnSend', 'btnCompose', 'btnWash'].map((name) => {
      const { activeInTree, scale, worldPlace, width, height } = system.levelCom!.node.child(name)!;
      expect([activeInTree, scale > 0.9]).toEqual([true, true]);
      return { ...worldPlace, width, height };
    });
    for (const { x, y, width, height } of [send, compose]) {
      // Two keys lie apart if their middles are further from each other than half of both widths,
      // or of both heights: at widths of 200 and 100 that takes more than 150.
      const isBeside = Math.abs(x - wash.x) > (width + wash.width) / 2;
      expect(isBeside || Math.abs(y - wash.y) > (height + wash.height) / 2).toBe(true);
    }
  });

  it('goes on with the cards of another page in which the player has gone on', async () => {
    const system = await begin(kind);
    const { revert } = system.twin.keys;
    UIWind.hide(UIWind.urlOf(system.twin.guide));
    // Sending is done at once, without waiting for the opening animation to finish.
    system.levelCom!.isPlayAnim = false;
    system.levelCom!.onClickSend();
    stage.run(2);
    // First makes sure that there is something to undo, so that its absence below means something.
    expect([system.model.canRevert, displayKeys()[revert]!.touchable]).toEqual([true, true]);
    const stored = JSON.parse(device.storage.get('playerData')!);
    const { history } = stored.playerData[system.twin.save];
    history.curMaxNum = 14;
    // The other page is played by rewriting the stored data: one board with one card is left, and
    // the raised version marks it as newer than what this page holds.
    const [first] = Object.keys(history.boardMap);
    history.boardMap = { [first]: [{ id: 12, h: 0 }] };
    stored.version++;
    device.storage.set('playerData', JSON.stringify(stored));
    // The loop variable hides the function of the same name; these are the listeners for a player
    // who returns to the page.
    for (const comeBack of device.onReturn) comeBack();
    stage.run(2);
    // An undo would bring back the cards from before.
    expect([system.model.canRevert, displayKeys()[revert]!.touchable]).toEqual([false, false]);
    expect(system.model.getHistory()).toMatchObject({ curMaxNum: 14, boardMap: { [first]: [{ id: 12, h: 0 }] } });
    const [seen, meant] = boards(system);
    expect(seen).toEqual(meant);
    expect(takeErrors()).toEqual([]);
  });

  it('keeps the face on a key that is pressed again and again', async () => {
    const key = (await begin(kind)).levelCom!.node.child('btnCompose')!;
    UIWind.hide(UIWind.urlOf(systemOf(kind).twin.guide));
    // Eight presses with a single step in between, too short for the key to spring back. The face
    // is read while the finger is down and must not sink further with each press.
    const places = Array.from({ length: 8 }, () => {
      const finger = stage.finger().down(key.worldPlace.x, key.worldPlace.y);
      stage.step();
      const { y } = key.child('face')!;
      finger.up();
      stage.step();
      return y;
    });
    expect(new Set(places).size).toBe(1);
  });

  it.each([0.2, 1.9])('deals anew %d s into the end of a round, and celebrates no longer', async (seconds) => {
    const system = await begin(kind);
    const level = system.levelCom!;
    UIWind.hide(UIWind.urlOf(system.twin.guide));
    playLastAnim(level, 3);
    stage.run(seconds);
    system.restart();
    // Checked after each of 400 steps, because a timer left over from the round could bring the
    // rays back long after the restart.
    for (let steps = 0; steps < 400; steps++) {
      stage.step();
      expect([level.isPlayAnim, level.node.child('rays')!.active]).toEqual([false, false]);
    }
  });

  it.each(['composes', 'is cleared'])('deals anew while a board %s', async (what) => {
    const system = await begin(kind);
    const level = system.levelCom!;
    stage.run(3);
    UIWind.hide(UIWind.urlOf(system.twin.guide));
    const [board] = level.broadList;
    // Ten equal cards, so that the board can be composed, and cleared just as well.
    board.pile.cards = Array.from({ length: 10 }, () => ({ id: 1, hidden: false }));
    board.layPokers();
    if (what === 'is cleared') {
      level.startClear();
      level.clearMode.tryClearBroad(board.node.worldPlace);
    } else level.onClickCompose();
    // Stops in the middle of the flight: cards on their way must not land in the piles of the new
    // deal.
    stage.run(0.1);
    system.restart();
    rest(system);
    const [seen, meant] = boards(system);
    expect(seen).toEqual(meant);
  });

  it('sweeps each card of a board off to the side on which it lies', async () => {
    const system = await begin(kind);
    const level = system.levelCom!;
    stage.run(3);
    const board = level.broadList.find(({ pile }) => system.model.isOpen(pile))!;
    board.pile.cards = Array.from({ length: 10 }, () => ({ id: 1, hidden: false }));
    board.layPokers();
    // Measured from the middle of the screen, so the sign tells the side: left is negative.
    const xs = () => board.curPokerList.map(({ worldPlace }) => worldPlace.x - stage.width / 2);
    const before = xs();
    level.startClear();
    level.clearMode.tryClearBroad(board.node.worldPlace);
    stage.run(0.1);
    // A card exactly in the middle counts as lying on the right. The next check adds that each
    // card is further out than before.
    expect(xs().map(Math.sign)).toEqual(before.map((x) => (x < 0 ? -1 : 1)));
    expect(xs().every((x, i) => Math.abs(x) > Math.abs(before[i]))).toBe(true);
  });

  it.each(['a board is picked', 'a round ends'])('has all its keys again after it was left while %s', async (what) => {
    const system = await begin(kind);
    const level = system.levelCom!;
    stage.run(3);
    UIWind.hide(UIWind.urlOf(system.twin.guide));
    const keys = ['btnSetting', ...Object.values(system.twin.keys)] as const;
    // A key counts as seen if its node is active and it is not fully faded. The keys are fetched
    // at each call, since the return builds new ones.
    const seen = () => keys.map((name) => displayKeys()[name]!).filter((key) => key.node.activeInTree && key.alpha);
    if (what === 'a round ends') playLastAnim(level, 3);
    else level.startClear();
    stage.run(0.2);
    // Proves that something really was hidden when the player left; otherwise the last check would
    // say nothing.
    expect(seen().length).toBeLessThan(keys.length);
    comeBack(kind);
    expect(seen().length).toBe(keys.length);
  });

  it.runIf(kind === GameTypeDef.CoinCompose)(
    'has a snack key of its own size after it was left in mid-jump',
    async () => {
      const system = await begin(kind);
      stage.run(3);
      UIWind.hide(UIWind.urlOf(system.twin.guide));
      playLastAnim(system.levelCom!, 3);
      // Waits for the frame in which the key has grown to 1.2, so that the level is left at that
      // size.
      for (let steps = 0; steps < 600 && displayKeys().btnSnack!.scale < 1.2; steps++) stage.step();
      comeBack(kind);
      expect(displayKeys().btnSnack!.scale).toBe(1);
    },
  );

  it('shows that a slot is closed by a restart right after it was opened', async () => {
    const system = await begin(kind);
    stage.run(3);
    UIWind.hide(UIWind.urlOf(system.twin.guide));
    const slot = system.levelCom!.broadList.find(({ boardType }) => boardType === PokerComposeBoardType.临时槽位)!;
    // The restart comes 0.2 seconds into the opening, while the key of the slot is still moving;
    // it has to be back at y 0 and active.
    system.unlockVideoBroad(slot);
    stage.run(0.2);
    system.restart();
    stage.run(1);
    expect(slot.node.find('Mask/btnUnlock')).toMatchObject({ active: true, y: 0 });
  });

  it('shows what the rules have, whatever is pressed, and when', async () => {
    const system = await begin(kind);
    // The number of the game is the seed, so a failing run can be repeated move by move.
    const random = seeded(kind);
    const bot = hastyBot(system);
    for (let round = 0; round < 40; round++) {
      for (let i = 0; i < 300; i++) {
        bot();
        stage.step();
      }
      for (let i = 0; i < 25; i++) {
        // After the steady play of the bot come 25 touches in places drawn by chance, up to 0.4
        // seconds apart, so that many fall into running animations.
        tap(anyPlace(system, random));
        stage.run(0.4 * random());
        // An open window would swallow the touches that follow, so it is answered first.
        closeWindows(random);
      }
      rest(system);
      const [seen, meant] = boards(system);
      expect(seen).toEqual(meant);
    }
    expect(takeErrors()).toEqual([]);
  });

  it('goes on as it was, also when it is closed while cards fly', async () => {
    const system = await begin(kind);
    const random = seeded(kind);
    for (let visit = 0; visit < 12; visit++) {
      // A new bot for each visit, as the old one may still hold a finger from the level that was
      // left.
      const bot = hastyBot(system);
      for (let steps = 200 + 400 * random(); steps > 0; steps--) {
        bot();
        stage.step();
      }
      // Taken at an arbitrary step, with cards perhaps in the air: the piles have to come back the
      // same, wherever the cards were on the screen.
      const left = system.model.getHistory();
      comeBack(kind);
      expect(system.model.getHistory()).toEqual(left);
    }
    expect(takeErrors()).toEqual([]);
  });
});

/** A board, a key of the level or a tool; now and then the menu, which is closed again. */
function anyPlace({ levelCom, twin }: MergeSystem, random: Random): Point {
  const { node, broadList } = levelCom!;
  const { revert, clear, super: superKey } = twin.keys;
  const keys = displayKeys();
  // Keys that are not active are left out, so the index below is drawn from those that can be
  // pressed.
  const level = ['btnSend', 'btnCompose', 'btnWash'].map((name) => node.child(name)!).filter(({ active }) => active);
  const tools = [keys[revert], keys[clear], keys[superKey], keys.btnSetting].flatMap((key) => (key ? [key] : []));
  // Splits one number into 60% boards, 25% keys of the level and 15% tools: 0.7 picks a key of the
  // level, 0.9 a tool.
  const choice = random();
  if (choice < 0.6) return broadList[Math.floor(random() * broadList.length)].node.worldPlace;
  if (choice < 0.85) return level[Math.floor(random() * level.length)].worldPlace;
  return placeOf(tools[Math.floor(random() * tools.length)]);
}

/** Answers the window that the last touch opened, one way or the other. */
function closeWindows(random: Random): void {
  for (const [name, ...keys] of [
    ['GamePauseUI', 'btnBack', 'btnRestart'],
    ['GameTipPokerUI', 'btnExit', 'btnSure'],
  ] as const) {
    const window = UIWind.get(UIDef.Urls.UI[name]);
    // Drawn even if the window is closed, so the sequence of random numbers does not depend on
    // which windows were open.
    const key = keys[Math.floor(random() * keys.length)];
    if (window?.isShowing) tap(placeOf((window.contentPane as Com).getChild(key)!));
  }
}

/** Lets everything land. */
function rest({ levelCom }: MergeSystem): void {
  // The first wait ends running animations, since a board can be tapped for the choice only when
  // the level listens again.
  stage.run(8);
  // The choice of a board ends with one that holds cards.
  for (const board of levelCom!.broadList) if (levelCom!.isClearMode) tap(board.node.worldPlace);
  // A second wait for the cards that the choice may have swept away; after it a run that is still
  // lifted is put back.
  stage.run(8);
  levelCom!.tryMoveDown();
  stage.run(1);
}
