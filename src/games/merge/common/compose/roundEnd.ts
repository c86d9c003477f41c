/*
 * Plays the end of a round as one chain: the last card grows in front of the rays, flies to its
 * prize and makes it jump, four bursts follow, and the old boards slide out as the new ones slide
 * in. The card runs on a tween, while the steps after its landing hang on keyed timers, which a
 * restart can clear by name. Prize places are worked out in world coordinates and turned into the
 * level node's own before use.
 */
import { tone } from '../../../../art/drawing/palette';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { assign, ease, Figure, Label, type Node, type Point, stopTweens, tween } from '../../../../engine';
import { LevelTimers } from '../../../../flow/rules/LevelTimers';
import { displayKeys } from './display';
import { MergeCardCom } from './MergeCardCom';
import type { MergeLevelCom } from './MergeLevelCom';
import { cutText } from './parts';

const ribbons = [1, 2, 3, 4];

/** The last goal is reached: its card shows itself, flies to its prize, and the boards make room for new ones. */
export function playLastAnim(level: MergeLevelCom, id: number): void {
  level.isPlayAnim = true;
  const card = level.getPoker();
  card.get(MergeCardCom)!.init(level, id);
  // Kept so that the card can return to its former parent before it is cached.
  const home = card.parent!;
  // Above the darkness that the rays bring.
  card.moveTo(level.node, 'local');
  assign(card, { x: 0, y: 0, scale: 0, angle: 0, opacity: 255, zIndex: 999 });
  const rays = level.node.child('rays')!;
  // The rules have begun the next round already.
  rays.child('ribbon')!.first(Label)!.text = `第 ${level.system.round - 1} 轮完成`;
  shine(rays, true);
  level.system.hideTools(true);
  // Taken after the card has changed parents, so the result is in the level node's coordinates, in
  // which the card now moves.
  const prize = card.parent!.toLocal(prizePlace(level));
  // Pulls the path to the left: a prize at (300, 400) gives (30, 200), while halfway along the
  // straight line would be (150, 200).
  const middle = { x: prize.x / 2 - 120, y: prize.y / 2 };
  tween(card)
    .to(0.5, { scale: 2 }, ease.backOut)
    .call(() => {
      PlaySoundMgr.playSound('paifangda');
      level.playOnce('guang', { x: 0, y: 0 }).scale = 2;
    })
    .delay(1)
    .call(() => {
      shine(rays, false);
      level.system.hideTools(false);
      // A tween of its own, running beside the flight. Both last 0.66, so the card is smallest
      // just as it arrives.
      tween(card).to(0.66, { scale: 0.2 }, ease.quadIn).start();
    })
    .along(0.66, [{ x: 0, y: -60 }, middle, prize], ease.quadIn)
    .call(() => {
      card.moveTo(home, 'local');
      assign(card, { zIndex: 0, scale: 1 });
      bump(level);
      level.cachePoker(card);
      PlaySoundMgr.playSound('yanhua');
      level.node.child('caidai')!.active = true;
      for (const i of ribbons) playCaidaiAnim(level, i);
      level.hold('AnimEnd', 1.58, () => changeRound(level));
    })
    .start();
}

/** Ends the show where a restart comes in between. */
export function stopLastAnim(level: MergeLevelCom): void {
  // Cleared first, so that no burst still waiting lights up after the show has ended.
  for (const key of [`${level.twin.key}AnimEnd`, ...ribbons.map((i) => `caidai${i}`)]) LevelTimers.scheduleClear(key);
  const rays = level.node.child('rays')!;
  // A fade-in still running would otherwise switch the rays on again in its last call.
  stopTweens(rays);
  rays.active = false;
  level.system.hideTools(false);
  level.node.child('caidai')!.active = false;
}

/**
 * Fades the rays in or out. On the way out they stay active until the fade ends after 0.3, or it
 * could not be seen; the sheaf would shrink for 0.5, but the rest of that is hidden.
 */
function shine(rays: Node, isOn: boolean): void {
  rays.active = true;
  rays.opacity = isOn ? 0 : 255;
  const sheaf = rays.child('sheaf')!;
  const ribbon = rays.child('ribbon')!;
  if (isOn) {
    ribbon.scale = 0;
    tween(ribbon).delay(0.3).to(0.3, { scale: 1 }, ease.backOut).start();
  }
  if (isOn) sheaf.scale = 0.3;
  tween(sheaf)
    .to(0.5, { scale: isOn ? 1 : 0.6 }, ease.quadOut)
    .start();
  tween(rays)
    .to(0.3, { opacity: isOn ? 255 : 0 })
    .call(() => {
      rays.active = isOn;
    })
    .start();
}

/** The prize has arrived. */
function bump(level: MergeLevelCom): void {
  const { node, twin } = level;
  const key = twin.givesSnack ? displayKeys().btnSnack : undefined;
  const prize: { scale: number } = key ?? node.find('配方/gift')!;
  if (key) countUp(level);
  tween(prize, node).to(0.1, { scale: 1.3 }, ease.quadOut).to(0.26, { scale: 1 }, ease.backOut).start();
}

/** One drink more. */
function countUp(level: MergeLevelCom): void {
  const { x, y } = level.node.toLocal(prizePlace(level));
  const sign = cutText('+1', 60, tone.sun.deep, { x: x - 92, y: y - 10, zIndex: 300 });
  level.node.add(sign);
  tween(sign)
    .by(0.3, { y: 10 }, ease.backOut)
    .delay(0.5)
    .to(0.3, { opacity: 0 })
    .call(() => sign.destroy())
    .start();
}

/**
 * In world coordinates. A key of 100 by 80 is met at (50, -40) from its origin; without a snack
 * the place is the fifth goal on the strip.
 */
function prizePlace({ node, twin }: MergeLevelCom): Point {
  const key = twin.givesSnack ? displayKeys().btnSnack : undefined;
  if (key) return key.node.toWorld({ x: key.width / 2, y: -key.height / 2 });
  return node.find('配方/mask/moveNode/p5')!.worldPlace;
}

function playCaidaiAnim(level: MergeLevelCom, i: number): void {
  const ribbon = level.node.find(`caidai/${i}`)!;
  // One key serves both the start and the end of a burst, so a single clear stops it at either
  // stage. Burst 4 waits 0.4 × 3 = 1.2 and is hidden 1 later.
  const key = `caidai${i}`;
  LevelTimers.scheduleOnce(key, 0.4 * (i - 1), () => {
    ribbon.active = true;
    ribbon.get(Figure)!.play('animation');
    LevelTimers.scheduleOnce(key, 1, () => {
      ribbon.active = false;
    });
  });
}

/** The old boards leave to one side while the new ones come in from the other. */
function changeRound(level: MergeLevelCom): void {
  const boards = level.node.child('容器')!;
  // Copied before showRound(), so that the picture keeps the old boards.
  const old = boards.clone();
  old.name = '旧容器';
  // A mere picture: its keys belong to no board of the game.
  old.clip = () => false;
  level.node.add(old, boards.siblingIndex);
  level.system.showRound();
  // Both slides share their length and easing, so the new boards stay 1000 behind the old ones all
  // the way.
  boards.x = 1000;
  tween(old)
    .to(1, { x: -1000 }, ease.inOut(2.5))
    .call(() => old.destroy())
    .start();
  tween(boards)
    .to(1, { x: 0 }, ease.inOut(2.5))
    .call(() => level.free())
    .start();
}
