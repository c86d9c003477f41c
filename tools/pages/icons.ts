// Each game's icon on a phone that shows its first level: /tools/pages/icons.html?kinds=0-29,52
import { fontUrl } from '../../src/art/drawing/font';
import { gameIcon } from '../../src/art/panels/icons';
import { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import { getGameLevelConfigJson, hasLevel } from '../../src/core/catalogue/levelLookup';
import { numbersOf } from '../../src/core/catalogue/levelRecords';
import { importBundle } from '../../src/engine';
import { registerAll } from '../../src/start/registry';
import { loadFont, loadLaterFont } from '../../src/view/font';
import { paintSvg } from '../../src/view/painter/paint';
import { silence } from '../proof/game';
import { openScreen } from '../sheet/screens';

const kinds = numbersOf(new URLSearchParams(location.search).get('kinds') ?? '0-29');
/**
 * A picture is half as large as the screen of 390 by 844 that it is taken from; `heading` is the
 * strip above it for the title, `size` the icon's edge.
 */
const [columns, width, height, heading, size] = [10, 195, 422, 24, 104];

silence();
registerAll();
await Promise.all([
  loadFont(fontUrl),
  loadLaterFont(fontUrl),
  ...['bundle1', 'sprite', 'HardGameIcon'].map(importBundle),
]);
// The game, which starts anew for each picture, would take this address for its own.
history.replaceState(null, '', location.pathname);
/**
 * Filtered before the sheet is measured, so kinds without a first level leave no gaps: 30 kinds
 * make 3 rows of 446.
 */
const played = kinds.filter((kind) => hasLevel(1, kind));
const sheet = document.querySelector('canvas')!;
sheet.width = columns * (width + 8);
sheet.height = Math.ceil(played.length / columns) * (height + heading);
const pen = sheet.getContext('2d', { willReadFrequently: true })!;
// Set after the sizes, since a canvas that is resized forgets its font.
pen.font = 'bold 17px sans-serif';
const screen = await openScreen({ width: 2 * width, height: 2 * height, ratio: 1, marks: false, tip: false });
for (const [i, kind] of played.entries()) {
  // `y` is the top of the picture, below its title: the 13th kind, i = 12, gets x = 406 and y =
  // 470.
  const [x, y] = [(i % columns) * (width + 8), Math.floor(i / columns) * (height + heading) + heading];
  pen.fillText(`${kind} ${GameTypeDef[kind]}`, x, y - 6, width);
  // One screen serves all kinds in turn, so each is awaited before the next; a failure is written
  // into the page's text, and the sheet goes on.
  await screen
    .atRest({ kind, level: 1 }, 0, (picture) => pen.drawImage(picture, x, y, width, height))
    .catch((error) => document.querySelector('pre')!.append(`${kind}: ${error}\n`));
  const icon = document.createElement('canvas');
  icon.width = icon.height = size;
  paintSvg(icon.getContext('2d')!, gameIcon(getGameLevelConfigJson(kind)!.icon).svg(), 0, 0, 1);
  pen.drawImage(icon, x + width - size, y + height - size);
}
// Set after the last icon, so it tells that the sheet has been gone through to its end.
Object.assign(globalThis, { result: true });
