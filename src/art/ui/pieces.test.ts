/*
 * Builds the shared pieces on a fresh stage and checks what can be told without looking at them:
 * that each registered component can be made, that windows keep their parts on the screen, and
 * that tabs change colour with the controller's page. Each test relies on the packages being
 * registered anew beforehand.
 */
import { beforeEach, expect, it } from 'vitest';
import { stage } from '../../engine';
import { addPackage, type Com, com, create, createObject, list, root, screen, type Text } from '../../gui';
import { packages } from './packages';
import { frame, gameRow, key, offer, page, tabs } from './pieces';

beforeEach(() => {
  // The reset comes first, so that packages are registered on the clean stage.
  stage.reset();
  for (const [name, content] of Object.entries(packages)) addPackage(name, content);
});

it('builds every shared component of every package', () => {
  for (const [name, { components = {} }] of Object.entries(packages))
    for (const item of Object.keys(components)) expect(createObject(name, item), `${name}/${item}`).toBeDefined();
});

it('builds each kind of window, with a title that fits and parts that lie within the screen', () => {
  const windows = [
    com(
      { ...screen, pages: { c1: 3, c2: 2 } },
      {
        ...frame('难度飙升', 'btnClose', { head: 224, foot: 226 }),
        ...tabs('c1', { btnHot: '热门', btnNew: '最新', btnMore: '更多' }),
        list1: list(gameRow, { w: 626, top: 284, bottom: 234, gap: 14, pad: 22, on: { c1: 0 } }),
        btnUnlockAll: key('grape', '0/1', { w: 626, bottom: 106, video: true, caption: '全部解锁', on: { c2: 0 } }),
      },
    ),
    offer('加时', '看一段视频，多玩一分钟', 'btnExit', 'btnSure', '加一分钟'),
    com({ ...screen }, page('过关啦', 'btnBack')),
  ];
  // Only direct children are measured, on a screen of 750 by 1334.
  for (const definition of windows) {
    const pane = create<Com>(definition as never);
    pane.setSize(750, 1334);
    root().addChild(pane);
    for (const child of pane.children) {
      // These reach beyond the screen on purpose.
      if (['veil', 'ground', 'rays'].includes(child.name)) continue;
      // The free space on the left, above, on the right and below. A key 92 wide at x 700 would
      // leave 750 - 700 - 92 = -42, and the smallest value gives it away.
      const box = [child.x, child.y, 750 - child.x - child.width, 1334 - child.y - child.height];
      expect(Math.min(...box), child.name).toBeGreaterThanOrEqual(0);
    }
  }
});

it('tells the chosen tab by its colour', () => {
  const pane = create(com({ w: 750, h: 1334, pages: { c1: 2 } }, tabs('c1', { btnHot: '热门', btnNew: '最新' })));
  const colours = () => [pane.ui.btnHot, pane.ui.btnNew].map((tab) => (tab.getChild('title') as Text).color);
  const [chosen, other] = colours();
  // Without this, two equal colours would pass the exchange below unnoticed.
  expect(chosen).not.toBe(other);
  pane.pages.c1 = 1;
  // Page 1 chooses the second tab, so the two colours must have changed places.
  expect(colours()).toEqual([other, chosen]);
});
