import { expect, test } from 'vitest';
import { wrongSetting } from '../tools/storeSettings';

test.each([
  [{}, undefined],
  [{ VITE_STORE: '', VITE_OPERATOR: '', VITE_AD_IDS: '', VITE_BOX: '' }, undefined],
  [{ VITE_STORE: 'OPPO_RPK', VITE_OPERATOR: 'Selvo', VITE_AD_IDS: '{"video_Id":"1"}', VITE_BOX: '{}' }, undefined],
  [{ VITE_STORE: 'oppo' }, 'VITE_STORE'],
  [{ VITE_OPERATOR: 'selvo' }, 'VITE_OPERATOR'],
  [{ VITE_AD_IDS: '{video_Id:1}' }, 'VITE_AD_IDS'],
  [{ VITE_BOX: '3' }, 'VITE_BOX'],
])('of the settings %o the build refuses %s', (env, name) => {
  expect(wrongSetting(env)?.split(' ')[0]).toBe(name);
});
