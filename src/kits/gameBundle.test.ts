import { expect, test } from 'vitest';
import { ownSound } from '../art/sound/sounds';
import { node } from '../engine';
import { GameLevelConfigJson } from '../flow/catalogue/GameLevelConfig.json';
import type { LevelRecord } from '../flow/catalogue/levelRecords';
import { gameBundle } from './gameBundle';

const level = () => node('level');

test("a game's words reach the records of its boards, also where a festival has borrowed them", () => {
  const levels = { 10001: {}, 10227: {} };
  gameBundle({ folder: 'recaptureQY', levels, level, texts: (at, board) => ({ gameTip: `${at} ${board}` }) });
  const tips = GameLevelConfigJson.flatMap(({ config }) => config as readonly LevelRecord[])
    .filter(({ folder, gameTip }) => folder === 'recaptureQY' && gameTip)
    .map(({ gameTip }) => gameTip);
  expect(tips).toEqual(['1 10001', '246 10227', '246 10227']);
});

test('two games may each have a sound of the same name', () => {
  const [one, other] = ['one', 'other'].map(
    (folder) =>
      gameBundle({ folder, levels: {}, level, res: { sound: [ownSound('哞', '猪')] } }).sound![
        `${folder}/res/sound/哞`
      ],
  );
  expect([one.name, other.name]).toEqual(['one/哞', 'other/哞']);
});
