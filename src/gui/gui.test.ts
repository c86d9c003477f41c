/*
 * Checks the gui objects on a working stage: components are made from definitions, hung on the
 * root, touched with fingers and carried on by stage time. Each test starts from a reset stage of
 * 750 by 1334, and many expected numbers follow from that size. Gui places count y downwards from
 * the top, fingers and engine nodes count it upwards, so the helpers convert between the two. Time
 * is moved on by hand with `stage.step` and `stage.run`, which lets a test look at a state in the
 * middle of a tween, a fade or a wait.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { hearLater, node, stage, tween } from '../engine';
import {
  addPackage,
  type Button,
  button,
  Com,
  com,
  create,
  createObject,
  type Definition,
  input,
  list,
  loader,
  object,
  registerClass,
  root,
  type ShapeOf,
  screen,
  text,
  type UIObject,
  Window,
} from '.';

beforeEach(() => {
  stage.reset();
  stage.resize(750, 1334);
});

/** Puts a component on the root. */
const shown = <O extends UIObject>(definition: Definition<O>): O => root().addChild(create(definition));

/** The finger's place over the middle of an object. */
const over = (target: UIObject): [number, number] => {
  // On a stage 1334 high, a middle that lies 100 below the top is touched at 1234.
  const { x, y } = target.toRoot({ x: target.width / 2, y: target.height / 2 });
  return [x, stage.height - y];
};
const tap = (target: UIObject) => {
  stage
    .finger()
    .down(...over(target))
    .up();
  // The step belongs to the tap, so that callers can check its effect right away.
  stage.step();
};

/**
 * Writes down its life-cycle calls in order, so that a test can compare the whole sequence and not
 * just the final state.
 */
class TestWindow extends Window {
  log: string[] = [];
  constructor(
    readonly content: Definition<Com> = com({ ...screen }, { key: button({ w: 100, h: 100 }) }) as Definition<Com>,
    isModal = false,
  ) {
    super();
    this.modal = isModal;
  }
  override onInit() {
    // `content` is set after super() has returned, so the pane can't be made while Window is being
    // constructed.
    this.contentPane = create(this.content);
    this.log.push('init');
  }
  override onShown() {
    this.log.push(`shown ${this.data}`);
  }
  override onHide() {
    this.log.push('hide');
  }
}

describe('places', () => {
  // Boxes are x, y, width, height in a parent of 750 by 1334 and then of 1000 by 1500. Held on the
  // right: 750 - 100 - 20 = 630, then 880. Centred: (750 - 100) / 2 + 5 = 330. Stretched: 750 - 10
  // - 30 = 710. With the anchor [0.5, 1], x and y mean the middle of the lower edge, so left 0
  // gives x = 50 and bottom 0 gives y = 1334.
  it.each([
    ['held by one side', { w: 100, h: 50, right: 20, top: 10 }, [630, 10, 100, 50], [880, 10, 100, 50]],
    ['centred and shifted', { w: 100, h: 50, dx: 5, dy: -7 }, [330, 635, 100, 50], [455, 718, 100, 50]],
    ['stretched', { left: 10, right: 30, top: 20, bottom: 14 }, [10, 20, 710, 1300], [10, 20, 960, 1466]],
    [
      'by its middle',
      { w: 100, h: 50, anchor: [0.5, 1], bottom: 0, left: 0 },
      [50, 1334, 100, 50],
      [50, 1500, 100, 50],
    ],
  ] as const)('%s, and after the parent has grown', (_name, place, before, after) => {
    const pane = shown(com({ w: 750, h: 1334 }, { it: object(place) }));
    const { it: child } = pane.ui;
    const box = () => [child.x, child.y, child.width, child.height];
    expect(box()).toEqual(before);
    pane.setSize(1000, 1500);
    expect(box()).toEqual(after);
    // A shift made by code must outlast the next layout: the first case comes back to 630 + 40 =
    // 670, not to 630.
    child.x += 40;
    pane.setSize(750, 1334);
    expect(box()).toEqual([before[0] + 40, ...before.slice(1)]);
  });

  it('reads as (x, −y) on the node, grows about the middle, and converts to the root and back', () => {
    const pane = shown(com({ w: 400, h: 400 }, { it: object({ left: 30, top: 50, w: 100, h: 60 }) }));
    pane.setXY(100, 200);
    const { it: child } = pane.ui;
    expect([child.node.x, child.node.y]).toEqual([30, -50]);
    // The middle lies at 100 + 30 + 50 = 180 and 200 + 50 + 30 = 280, and neither scale nor angle
    // may move it. The middle of the right edge is 50 away from it, 100 after doubling, and the
    // quarter turn brings it straight above, to y = 180.
    child.scale = 2;
    child.angle = 90;
    expect(child.toRoot({ x: 50, y: 30 })).toEqual({ x: expect.closeTo(180), y: expect.closeTo(280) });
    expect(child.toRoot({ x: 100, y: 30 })).toEqual({ x: expect.closeTo(180), y: expect.closeTo(180) });
    expect(child.toLocal(child.toRoot({ x: 7, y: 9 }))).toEqual({ x: expect.closeTo(7), y: expect.closeTo(9) });
  });

  it('keeps a text in its place when its letters change, and shrinks what is too long for its width', () => {
    const { ui } = shown(
      com({ w: 400, h: 100 }, { free: text('一', { size: 40 }), tight: text('一二三四五', { size: 40, w: 100 }) }),
    );
    // The text is centred in a parent 400 wide, so its middle has to stay at 200 while its width
    // grows.
    ui.free.text = '一二三';
    expect(ui.free.x + ui.free.width / 2).toBeCloseTo(200);
    expect(ui.tight.width).toBe(100);
    // The object keeps the width it was given; it is the node with the letters that shrinks.
    expect(ui.tight.node.child('letters')!.width).toBeLessThanOrEqual(100);
  });
});

describe('pages', () => {
  // `both` needs two controllers to agree: c1 on page 0 or 2, and c2 on page 1. The key has a c1
  // of its own, which shares nothing but the name with the c1 of the component around it.
  const content = com(
    { w: 750, h: 400, pages: { c1: 3, c2: 2 } },
    {
      first: object({ w: 10, h: 10, on: { c1: 0 } }),
      both: object({ w: 10, h: 10, on: { c1: [0, 2], c2: 1 } }),
      words: text('a', { when: { c1: { 0: { text: 'zero', dy: 30 }, else: { text: 'other' } } } }),
      key: button(
        { w: 160, h: 94, pages: { c1: [{ title: '开始' }, { title: '解锁', alpha: 0.5 }] } },
        { title: text('') },
      ),
    },
  );

  it('shows an object only where code and all its pages allow it', () => {
    const pane = shown(content);
    const { first, both } = pane.ui;
    const seen = () => [first.node.active, both.node.active];
    expect(seen()).toEqual([true, false]);
    pane.pages.c2 = 1;
    expect(seen()).toEqual([true, true]);
    pane.pages.c1 = 1;
    // Code can't show what a page hides, for the two conditions are kept apart and both must hold.
    first.visible = true;
    expect(seen()).toEqual([false, false]);
    pane.pages.c1 = 0;
    // The other way round, a page that allows the object doesn't undo its hiding by code: `first`
    // stays away although c1 is back on 0.
    first.visible = false;
    pane.pages.c1 = 2;
    pane.pages.c1 = 0;
    expect(seen()).toEqual([false, true]);
  });

  it('changes looks by page and takes back what the new page does not name', () => {
    const { ui, pages } = shown(content);
    const y = ui.words.y;
    expect(ui.words.text).toBe('zero');
    expect(ui.key.title).toBe('开始');
    pages.c1 = 1;
    ui.key.pages.c1 = 1;
    // Page 1 falls under `else`, which names a text but no dy. The dy of 30 from page 0 therefore
    // goes back to the value remembered before the pages were first applied, and y is 30 less.
    expect([ui.words.text, ui.words.y, ui.key.title, ui.key.alpha]).toEqual(['other', y - 30, '解锁', 0.5]);
    pages.c1 = 0;
    ui.key.pages.c1 = 0;
    expect([ui.words.text, ui.words.y, ui.key.alpha]).toEqual(['zero', y, 1]);
  });

  it('tells listeners about a change by code, not about the present page, and refuses a page that is not there', () => {
    const pane = shown(content);
    const heard = vi.fn();
    pane.controller(0)!.onChanged(heard);
    // The controller is on page 0 already, so the setter returns before it reaches the listeners.
    pane.pages.c1 = 0;
    pane.pages.c1 = 2;
    expect(heard.mock.calls).toEqual([[2]]);
    expect(() => {
      // c1 has the pages 0 to 2. The refusal goes through `report`, which throws here, and comes
      // before the page is changed.
      pane.pages.c1 = 3;
    }).toThrow('no page 3');
  });
});

describe('transitions', () => {
  // The first step runs from 0.2 to 0.5 and the second from 1 to 1.5, so the whole transition
  // lasts 1.5 seconds; the waits below are measured by this.
  const content = com(
    {
      w: 400,
      h: 400,
      moves: {
        t0: [
          { of: 'it', from: 0.2, for: 0.3, set: { visible: true, dy: [300, 0], alpha: [0, 1] }, ease: 'linear' },
          { of: 'it', from: 1, for: 0.5, set: { alpha: [1, 0] }, ease: 'linear' },
        ],
      },
    },
    { it: object({ w: 10, h: 10 }) },
  );

  it('holds its first values from the call on, also while it waits, ends in time and starts afresh', () => {
    const { ui, moves } = shown(content);
    const { it: child } = ui;
    const resting = child.y;
    const state = () => [child.visible, child.dy, child.alpha];
    const end = vi.fn();
    child.visible = false;
    moves.t0.play(end, { delay: 0.5 });
    // Position and alpha take their first values at once, though the delay has just begun.
    // `visible` has to wait for its step, 0.7 seconds from the call.
    expect(state()).toEqual([false, 300, 0]);
    stage.run(0.5 + 0.2);
    expect(state()).toEqual([true, 300, 0]);
    stage.run(0.3);
    expect(state()).toEqual([true, 0, 1]);
    stage.run(1);
    expect(state()).toEqual([true, 0, 0]);
    expect(end).toHaveBeenCalledTimes(1);
    // The transition moves dy and not the resting place, so with dy back at 0 the child is where
    // it was.
    expect(child.y).toBe(resting);

    moves.t0.play(end);
    // The first play left the child visible; a new play hides it again until the step begins.
    expect(state()).toEqual([false, 300, 0]);
    stage.run(0.1);
    // This cuts off the play begun 0.1 seconds earlier, whose end must not be told: two calls in
    // all, not three.
    moves.t0.play(end);
    stage.run(1.5);
    expect(end).toHaveBeenCalledTimes(2);
  });

  it('runs backwards to its first values', () => {
    const { ui, moves } = shown(content);
    const end = vi.fn();
    // Backwards, the fade that closes the transition comes first: alpha rises from 0 to 1 in the
    // first half second. After 1.5 seconds the child is as before the first step, hidden and with
    // a dy of 300.
    moves.t0.playReverse(end);
    expect(ui.it.alpha).toBe(0);
    stage.run(0.5);
    expect(ui.it.alpha).toBe(1);
    stage.run(1);
    expect([ui.it.visible, ui.it.dy, ui.it.alpha]).toEqual([false, 300, 0]);
    expect(end).toHaveBeenCalledTimes(1);
  });
});

describe('touches', () => {
  it('reach the level where a window has nothing to touch, and not through an opaque object', () => {
    // Stands for the level: a node over the whole stage, added before the pane and so beneath it.
    const ground = node('ground', { x: 375, y: 667, size: [750, 1334] });
    const below = vi.fn();
    ground.on('start', below, ground);
    stage.root.add(ground);
    const pane = shown(
      com(
        { ...screen, w: 750, h: 1334 },
        { key: button({ w: 200, h: 100, top: 100 }), deaf: object({ w: 100, h: 100 }) },
      ),
    );
    const clicked = vi.fn();
    pane.ui.key.onClick(clicked);
    // An object without a click handler that isn't opaque lets the touch through to the ground.
    tap(pane.ui.deaf);
    expect(below).toHaveBeenCalledTimes(1);
    tap(pane.ui.key);
    expect([below.mock.calls.length, clicked.mock.calls.length]).toEqual([1, 1]);
    pane.ui.deaf.opaque = true;
    tap(pane.ui.deaf);
    expect(below).toHaveBeenCalledTimes(1);
    // An untouchable pane takes its children with it: a tap on the key now reaches the ground and
    // clicks nothing.
    pane.touchable = false;
    tap(pane.ui.key);
    expect([below.mock.calls.length, clicked.mock.calls.length]).toEqual([2, 1]);
  });

  it('click only the innermost object, hit small keys beside their picture, and end with cleared handlers', () => {
    const row = shown(com({ w: 400, h: 200 }, { key: button({ w: 40, h: 40, left: 100, top: 80 }) }));
    const [outer, inner] = [vi.fn(), vi.fn()];
    row.onClick(outer);
    row.ui.key.onClick(inner);
    const [x, y] = over(row.ui.key);
    // The key reaches 20 to either side of its middle, so this finger comes down 20 outside its
    // picture and still has to count for the key.
    stage
      .finger()
      .down(x + 40, y)
      .up();
    stage.step();
    expect([outer.mock.calls.length, inner.mock.calls.length]).toEqual([0, 1]);
    // A key without a handler keeps its taps to itself. The one click that the row gets comes from
    // the tap on its own middle, which lies beside the key.
    row.ui.key.clearClick();
    tap(row.ui.key);
    tap(row);
    expect([outer.mock.calls.length, inner.mock.calls.length]).toEqual([1, 1]);
  });

  it('sink a key and let it come back', () => {
    const key = shown(button({ w: 200, h: 100 }, { title: text('好') }));
    // The face needs 0.06 seconds to sink and 0.16 to come back, so the runs of 0.1 and 0.2 see
    // each tween finished. The title hangs on the face, hence the look at its parent.
    const finger = stage.finger().down(...over(key));
    stage.run(0.1);
    expect([key.state, key.ui.title.node.parent!.y]).toEqual(['down', -6]);
    finger.move(700, 1300).up();
    stage.run(0.2);
    expect([key.state, key.ui.title.node.parent!.y]).toEqual(['up', 0]);
  });

  it('hold down no key that gets hidden, whatever holds it', () => {
    const panel = shown(com({ ...screen }, { key: button({ w: 200, h: 100 }) }));
    stage.finger().down(...over(panel.ui.key));
    stage.run(0.1);
    // The panel is hidden and not the key itself, and the finger lifts meanwhile. The key must not
    // come back still pressed.
    panel.visible = false;
    stage.finger().up();
    stage.run(0.1);
    panel.visible = true;
    expect(panel.ui.key.state).toBe('up');
  });
});

describe('lists', () => {
  const row = com({ w: 600, h: 100 }, { name: text(''), key: button({ w: 120, h: 90, right: 0 }) });

  it('scrolls by a drag that begins on a key, without a click; a plain tap clicks once however often rows were filled', () => {
    const pane = shown(com({ w: 600, h: 500 }, { rows: list(row, { ...screen, gap: 10 }) }));
    const { rows } = pane.ui;
    const clicked = vi.fn();
    rows.renderItem = (i, item) => {
      item.ui.name.text = `${i}`;
      item.ui.key.onClick(() => clicked(i));
    };
    rows.count = 20;
    // Filling twice sets the click handler twice on the same rows; the last check shows that one
    // tap still makes one click.
    rows.count = 20;
    // This list makes all its rows, but with 100 for a row and 10 for the gap just five of them
    // reach into a height of 500.
    expect([rows.children.length, rows.children.filter((child) => child.node.active).length]).toEqual([20, 5]);
    const key = rows.rowAt(3)!.ui.key;
    const [x, y] = over(key);
    const finger = stage.finger().down(x, y);
    // The finger goes up in small steps, as a real drag does. Of its way of 100 the list must
    // follow more than 80, which leaves room for the first bit that tells a drag from a tap.
    for (let way = 5; way <= 100; way += 5) {
      finger.move(x, y + way);
      stage.step();
    }
    expect(rows.scrolledBy).toBeGreaterThan(80);
    stage.run(0.1);
    finger.up();
    stage.run(1);
    expect(clicked).not.toHaveBeenCalled();
    tap(key);
    expect(clicked.mock.calls).toEqual([[3]]);
  });

  it('makes some twenty items for 388 rows and fills them again as they come into view', () => {
    const cell = com({ w: 130, h: 150 }, { title: text('') });
    const pane = shown(
      com({ w: 750, h: 700 }, { cells: list(cell, { ...screen, virtual: true, columns: 5, gap: 10 }) }),
    );
    const { cells } = pane.ui;
    cells.renderItem = (i, item) => {
      item.title = `${i + 1}`;
    };
    cells.count = 388;
    const titles = () =>
      cells.children.filter((child) => child.node.active).map((child) => Number((child as Com).title));
    // The start, the middle and the end. A row taken over for another index must be filled anew,
    // and no index may be shown by two items at once.
    for (const index of [0, 200, 387]) {
      cells.scrollTo(index);
      expect(titles()).toContain(index + 1);
      expect(new Set(titles()).size).toBe(titles().length);
    }
    expect(cells.children.length).toBeLessThan(40);
    // The list is scrolled to its end at this moment, so it has to come back to show the three
    // rows that are left. The plain sort compares as text, which is right for single digits.
    cells.count = 3;
    expect(titles().sort()).toEqual([1, 2, 3]);
  });

  it('rests on whole pages, each as large as the list', () => {
    // The sheet has no size of its own, so its width of 750 comes from the list.
    const sheet = com({}, { title: text('') });
    const pages = shown(
      com({ w: 750, h: 700 }, { it: list(sheet, { ...screen, virtual: true, across: true, paged: true }) }),
    ).ui.it;
    pages.count = 5;
    expect(pages.rowAt(0)!.width).toBe(750);
    const finger = stage.finger().down(600, 1000);
    // The finger moves 300 to the left, less than half a page, and the list still settles on page
    // 1.
    for (let x = 600; x >= 300; x -= 50) {
      finger.move(x, 1000);
      stage.step();
    }
    finger.up();
    stage.run(1);
    expect([pages.currentPage, pages.scrolledBy]).toEqual([1, 750]);
    pages.scrollTo(4);
    expect(pages.currentPage).toBe(4);
    // A new size must keep the page and not the distance: page 4 lies at 4 * 1000 = 4000, and
    // later page 2 at 2 * 750 = 1500.
    pages.setSize(1000, 700);
    expect([pages.currentPage, pages.scrolledBy, pages.rowAt(4)!.width]).toEqual([4, 4000, 1000]);
    pages.scrollTo(2);
    pages.setSize(750, 700);
    expect([pages.currentPage, pages.scrolledBy]).toEqual([2, 1500]);
  });
});

describe('windows', () => {
  it('are built once, told of every request, and call back only when they were not there', () => {
    const window = new TestWindow();
    const back = vi.fn();
    window.show('a', back);
    // The window is there already, so it hears of the new data, but this request's callback isn't
    // called.
    window.show('b', back);
    expect(window.log).toEqual(['init', 'shown a', 'shown b']);
    expect(back).toHaveBeenCalledTimes(1);
    window.hide();
    // Hiding what is already hidden adds nothing to the log, and showing it again brings no second
    // `init`.
    window.hide();
    window.show('c');
    expect(window.log.slice(3)).toEqual(['hide', 'shown c']);
  });

  it('hear no second tap of a quick pair whose first one opened or closed what lies over them', () => {
    const clicks: string[] = [];
    const [below, above] = [new TestWindow(), new TestWindow()];
    below.show();
    above.show();
    const keyOf = (window: TestWindow) => window.contentPane!.getChild('key')!;
    keyOf(below).onClick(() => {
      clicks.push('below');
      above.show();
    });
    keyOf(above).onClick(() => {
      clicks.push('above');
      above.hide();
    });
    // Both windows have their key at the same place, so the second tap of a pair would meet
    // whatever the first one uncovered or opened. The pause of 0.4 seconds lets the next pair
    // count again. The windows start with `above` open, and each pair leaves the other state
    // behind, so the answers alternate.
    const twice = () => {
      tap(keyOf(below));
      stage.run(0.1);
      tap(keyOf(below));
      stage.run(0.4);
      return clicks.splice(0);
    };
    expect([twice(), twice(), twice()]).toEqual([['above'], ['below'], ['above']]);
  });

  it('hear no tap that came before a slow screen had shown what the one before did', () => {
    const clicks: string[] = [];
    const [below, above] = [new TestWindow(), new TestWindow()];
    below.show();
    above.show();
    const keyOf = (window: TestWindow) => window.contentPane!.getChild('key')!;
    keyOf(below).onClick(() => clicks.push('below'));
    keyOf(above).onClick(() => above.hide());
    const { x, y } = keyOf(below).toRoot({ x: 5, y: 5 });
    // Touches are put in with times of their own, because this test is about the gap between a tap
    // and the picture that the player saw.
    const tapAt = (time: number) => {
      for (const type of ['start', 'end'] as const) stage.touches.put(type, 0, { x, y: stage.height - y }, time);
      stage.run(0.1);
      return clicks.length;
    };
    tapAt(1000);
    // The first tap closed `above`, and that became visible at 1400. The tap at 1500 comes too
    // soon after it and is dropped; the one at 1800 counts.
    stage.touches.shown(1400);
    expect([tapAt(1500), tapAt(1800)]).toEqual([0, 1]);
  });

  it('wait for their sources, close when one fails, and try again; one hidden meanwhile is built but not shown', () => {
    // Holds the end of the latest load, so that the test decides when it arrives and whether it
    // succeeded. `loaded` is set before `done`, as the window has to find the result there.
    let arrive = (_ok: boolean) => {};
    const source = () => {
      const made = {
        loaded: false,
        load(done: () => void) {
          arrive = (ok) => {
            made.loaded = ok;
            done();
          };
        },
      };
      return made;
    };
    const [waits, gone] = [new TestWindow(), new TestWindow()];
    const back = vi.fn();
    waits.addSource(source());
    waits.show(1);
    // A failed source closes the window before it is built, so even `init` is missing from the
    // log.
    arrive(false);
    expect([waits.isShowing, waits.log.length]).toEqual([false, 0]);
    waits.show(1);
    // Two requests during one wait end in one showing with the latest data.
    waits.show(2, back);
    arrive(true);
    expect(waits.log).toEqual(['init', 'shown 2']);
    expect(back).toHaveBeenCalledTimes(1);
    gone.addSource(source());
    gone.show();
    // Hidden while it waits: the arrival still builds the window but may not bring it up.
    gone.hide();
    arrive(true);
    expect(gone.log).toEqual(['init']);
  });

  it('have one black layer, right under the topmost modal one', () => {
    const [low, high, plain] = [new TestWindow(undefined, true), new TestWindow(undefined, true), new TestWindow()];
    const order = () => {
      const names = new Map<UIObject, string>([
        [low, 'low'],
        [high, 'high'],
        [plain, 'plain'],
      ]);
      // The sort is stable, so children with the same sortingOrder keep their drawing order.
      // Whatever is none of the three windows is taken for the black layer.
      return [...root().children]
        .sort((a, b) => a.sortingOrder - b.sortingOrder)
        .map((child) => names.get(child) ?? 'layer');
    };
    low.show();
    high.show();
    plain.show();
    expect(order()).toEqual(['low', 'layer', 'high', 'plain']);
    // This lifts `low` over the others and makes it the topmost modal window, so the layer has to
    // move along beneath it. Once no modal window is left, the layer goes too.
    low.sortingOrder = 5;
    expect(order()).toEqual(['high', 'plain', 'layer', 'low']);
    low.hide();
    expect(order()).toEqual(['layer', 'high', 'plain']);
    high.hide();
    expect(order()).toEqual(['plain']);
  });

  it('fade when they have a veil, deaf and already gone for the code, and can come back meanwhile', () => {
    const window = new TestWindow(com({ ...screen }, { veil: object({ ...screen, opaque: true }) }) as Definition<Com>);
    window.show();
    stage.run(0.5);
    window.hide();
    // For the code the window is closed at once, while its node stays in the tree for the fade.
    // Meanwhile even its opaque veil must not catch a touch.
    expect([window.isShowing, window.log.at(-1), window.node.activeInTree]).toEqual([false, 'hide', true]);
    expect(stage.touches.ownersAt({ x: 300, y: 300 })).toEqual([]);
    stage.step();
    // Comes in the middle of the fade, which must neither remove the window later nor leave it
    // half transparent or shrunk.
    window.show();
    stage.run(0.5);
    expect([window.node.activeInTree, window.contentPane!.alpha, window.contentPane!.scale]).toEqual([true, 1, 1]);
    window.hide();
    stage.run(0.5);
    expect(window.node.parent).toBeUndefined();
  });

  it('hear no tap in the first half second where they come by themselves, and let none through', () => {
    class Surprise extends TestWindow {
      /**
       * Runs at each showing, so the deaf half second begins anew when the window returns.
       */
      override onShown() {
        hearLater(this.contentPane!.node);
      }
    }
    const clicks: string[] = [];
    const parts = () =>
      com({ ...screen }, { veil: object({ ...screen, opaque: true }), key: button({ w: 90, h: 90 }) });
    const taps = (window: Window) => {
      window.show();
      const key = window.contentPane!.getChild('key')!;
      // The surprise window goes through `taps` twice, so the handler of the first round is taken
      // off.
      key.clearClick();
      key.onClick(() => clicks.push(window.constructor.name));
      // The taps come about 0.35, 0.7 and 1.05 seconds after the showing; the first lies within
      // the deaf half second, which leaves two for the surprise.
      for (let i = 0; i < 3; i++) {
        stage.run(0.35);
        tap(key);
      }
      return clicks.splice(0);
    };
    const [asked, surprise] = [TestWindow, Surprise].map((kind) => new kind(parts() as unknown as Definition<Com>));
    expect(taps(asked)).toEqual(['TestWindow', 'TestWindow', 'TestWindow']);
    expect(taps(surprise)).toEqual(['Surprise', 'Surprise']);
    surprise.hide();
    stage.run(0.5);
    expect(taps(surprise)).toEqual(['Surprise', 'Surprise']);
  });

  it('follow the size of the screen', () => {
    const window = new TestWindow();
    window.show();
    stage.resize(1000, 1500);
    const key = window.ui.key as Button;
    // The key is 100 by 100 and centred: (1000 - 100) / 2 = 450 and (1500 - 100) / 2 = 700.
    expect([window.width, key.x, key.y]).toEqual([1000, 450, 700]);
    expect(key.toRoot()).toEqual({ x: 450, y: 700 });
  });
});

describe('packages', () => {
  it('make every instance of a component of its registered class, also where it is placed under another name', () => {
    const coin = com({ w: 200, h: 60, pages: { c1: 2 } }, { num: text('0') });
    class CoinCom extends Com<ShapeOf<typeof coin>> {
      log: string[] = [];
      override onConstruct() {
        this.ui.num.text = 50;
      }
      override onEnable() {
        this.log.push('on');
      }
      override onDisable() {
        this.log.push('off');
      }
    }
    registerClass('ui://Test/Coin', CoinCom);
    addPackage('Test', { components: { Coin: coin } });
    // `at` makes a new definition but hands on the same `identity`, so the registered class is
    // found although the child is called purse.
    const pane = shown(com({ w: 750, h: 1334 }, { purse: coin.at({ left: 24, top: 24, w: 300 }) }));
    const purse = pane.ui.purse as CoinCom;
    expect(purse).toBeInstanceOf(CoinCom);
    expect([purse.ui.num.text, purse.x, purse.width]).toEqual(['50', 24, 300]);
    pane.removeFromParent();
    expect(purse.log).toEqual(['on', 'off']);
    expect(createObject('Test', 'Coin')).toBeInstanceOf(CoinCom);
    // An unknown address gives undefined and doesn't throw.
    expect(createObject('ui://Test/Nothing')).toBeUndefined();
  });
});

it('holds engine nodes: a figure with its feet on the lower edge, and nodes between the children', () => {
  const pane = shown(
    com({ w: 400, h: 400 }, { a: object(), b: object(), who: loader({ w: 100, h: 200, left: 0, top: 0 }) }),
  );
  const figure = node('figure');
  pane.ui.who.content = figure;
  // The loader is 100 wide and 200 high in the upper left corner, so the feet stand at half its
  // width and 200 below the top of the stage.
  expect(figure.worldPlace).toEqual({ x: 50, y: 1334 - 200 });
  pane.node.add(node('coin'), 1);
  const late = create(object());
  // Place 1 counts children, not nodes. `late` goes right before the node of `b`, and the coin
  // that hangs between them stays after `a`. The empty name in the list is that of `late`.
  pane.addChild(late, 1);
  expect(pane.node.children.map((child) => child.name)).toEqual(['a', 'coin', '', 'b', 'who']);
  tween(late).to(0.1, { x: 60, alpha: 0 }).start();
  stage.run(0.1);
  expect([late.node.x, late.alpha]).toEqual([60, 0]);
});

it('takes into a field only what it may hold, and tells of changes', () => {
  const field = shown(input({ w: 300, h: 80, digits: true, maxLength: 3 }));
  const heard = vi.fn();
  field.onChanged(heard);
  // The letter and the line break are dropped, which leaves 12. Setting 12 again is no change and
  // isn't told, and 12345 is cut to three digits.
  field.text = '1a2\n';
  field.text = '12';
  field.text = '12345';
  expect(heard.mock.calls).toEqual([['12'], ['123']]);
});
