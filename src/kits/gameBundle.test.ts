/*
 * Checks two things that `gameBundle` does besides making prefabs: writing a game's words into the
 * shared level records, and adding its music to the bundle's sounds.
 */
import { expect, test } from 'vitest';
import { GameLevelConfigJson } from '../core/catalogue/GameLevelConfig.json';
import type { LevelRecord } from '../core/catalogue/levelRecords';
import { node } from '../engine';
import { gameBundle } from './gameBundle';

const level = () => node('level');

test("a game's words reach the records of its boards, also where a festival has borrowed them", () => {
  const levels = { 10001: {}, 10227: {} };
  // Called for its effect on the records; the bundle itself is not needed. Two records carry board
  // 10227, so its words are expected twice.
  gameBundle({ folder: 'recaptureQY', levels, level, texts: (at, board) => ({ gameTip: `${at} ${board}` }) });
  const tips = GameLevelConfigJson.flatMap(({ config }) => config as readonly LevelRecord[])
    .filter(({ folder, gameTip }) => folder === 'recaptureQY' && gameTip)
    .map(({ gameTip }) => gameTip);
  expect(tips).toEqual(['1 10001', '246 10227', '246 10227']);
});

test.each([
  ["its group's mood", 'lineHome', undefined, { bgm: 'calm lineHome' }],
  ['a mood of its own, under another name', 'cutPaving', 'bgm2', { bgm2: 'festive cutPaving' }],
  ['none where its rules play it as an effect', 'cutMaster', false, {}],
] as const)('a game brings its music along: in %s', (_, folder, tune, expected) => {
  // An undefined `tune` falls back to "bgm", while false adds no clip at all. The clip's name
  // shows which mood and folder were chosen.
  const { sound = {} } = gameBundle({ folder, levels: {}, level, tune });
  const names = Object.entries(sound).map(([path, clip]) => [path.replace(`${folder}/res/sound/`, ''), clip.name]);
  expect(Object.fromEntries(names)).toEqual(expected);
});
