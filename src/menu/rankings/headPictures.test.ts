/*
 * Checks `showHead` with a fake photo fetcher: which picture each row ends up with, and how often
 * a photo is really fetched.
 */
import { expect, test, vi } from 'vitest';
import { device, type Picture } from '../../engine';
import { anybody, showHead } from './headPictures';

test('a row shows the head of whom it holds now, and anybody where none comes', async () => {
  const fetchPhoto = vi.fn(async (url: string) => {
    if (url.includes('lost')) throw new Error(url);
    return { ...anybody, name: url };
  });
  device.fetchPhoto = fetchPhoto;
  const rows = [['https://a'], ['https://a', ''], ['https://lost'], ['file:///a']].map((urls) => {
    const row: { icon?: Picture } = {};
    for (const url of urls) showHead(row, url);
    return row;
  });
  await new Promise((done) => setTimeout(done));
  expect(rows.map(({ icon }) => icon?.name)).toEqual(['https://a', anybody.name, anybody.name, anybody.name]);
  expect(fetchPhoto).toHaveBeenCalledTimes(2);
});
