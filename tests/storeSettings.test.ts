/*
 * Gives sets of build settings to `wrongSetting` and checks which setting its answer blames, if
 * any.
 */
import { expect, test } from 'vitest';
import { wrongSetting } from '../tools/storeSettings';

// Unset and empty settings pass alike. A JSON value has to be an object with known keys and values
// of the right type: `"drumaven":3` passes, `"drumaven":"3"` does not, nor does `toString`, which
// every plain object inherits.
test.each([
  [{}, undefined],
  [{ VITE_STORE: '', VITE_OPERATOR: '', VITE_AD_IDS: '', VITE_BOX: '', VITE_GAME_SERVER: '' }, undefined],
  [{ VITE_STORE: 'OPPO_RPK', VITE_OPERATOR: 'Selvo', VITE_AD_IDS: '{"video_Id":"1"}', VITE_BOX: '{}' }, undefined],
  [{ VITE_AD_IDS: '{"nativeCustom_Id_Result":"1"}', VITE_BOX: '{"drumaven":3,"selvo":true}' }, undefined],
  [{ VITE_GAME_SERVER: 'games.example.org' }, undefined],
  [{ VITE_STORE: 'oppo' }, 'VITE_STORE'],
  [{ VITE_OPERATOR: 'selvo' }, 'VITE_OPERATOR'],
  [{ VITE_AD_IDS: '{video_Id:1}' }, 'VITE_AD_IDS'],
  [{ VITE_AD_IDS: '{"videoId":"1"}' }, 'VITE_AD_IDS'],
  [{ VITE_AD_IDS: '{"video_Id":1}' }, 'VITE_AD_IDS'],
  [{ VITE_BOX: '3' }, 'VITE_BOX'],
  [{ VITE_BOX: '{"drumaven":"3"}' }, 'VITE_BOX'],
  [{ VITE_BOX: '{"toString":3}' }, 'VITE_BOX'],
  [{ VITE_GAME_SERVER: 'https://games.example.org' }, 'VITE_GAME_SERVER'],
  [{ VITE_GAME_SERVER: 'games.example.org:4443' }, 'VITE_GAME_SERVER'],
])('of the settings %o the build refuses %s', (env, name) => {
  // The answer begins with the setting's name; no answer stays undefined.
  expect(wrongSetting(env)?.split(' ')[0]).toBe(name);
});
