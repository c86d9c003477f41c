import type { floatingTip } from '../../art/ui/pieces';
import { PoolSystem } from '../../core/loading/PoolSystem';
import { TimeSystem } from '../../core/services/TimeSystem';
import type { Picture } from '../../engine';
import { type Com, root, type ShapeOf } from '../../gui';

type Tip = Com<ShapeOf<typeof floatingTip>>;

/** How many faces cards and tiles have; higher values begin with the first face again. */
const faces = { poker: 27, mjong: 34 };
const modes = { text: 0, poker: 1, mjong: 2 } as const;
/** How far a tip climbs, in one second. */
const rise = 200;

let keyId = 0;

/** Lets a tip climb over the middle of the screen. There may be several at once. */
function float(mode: keyof typeof modes, fill: (tip: Tip) => void, delay: number): void {
  PoolSystem.initMain();
  const tip = PoolSystem.createObj(PoolSystem.TipCom) as Tip | undefined;
  if (!tip) return;
  tip.pages.mode = modes[mode];
  fill(tip);
  const top = root().height / 3;
  tip.setXY(root().width / 2, top);
  const start = () =>
    TimeSystem.timeUpdate(1, (share) => {
      tip.y = top - rise * share;
      if (share === 1) PoolSystem.revert(PoolSystem.TipCom, tip);
    });
  if (delay > 0) TimeSystem.scheduleOnce(`utilsSystemTipDelay${keyId++}`, delay, start);
  else start();
}

const faceOf = (value: number, count: number) => value % count || count;

export const floatText = (text: string, state: number, delay: number): void =>
  float(
    'text',
    (tip) => {
      tip.pages.state = state;
      tip.ui.content.text = text;
    },
    delay,
  );

export type Atlas = Readonly<Record<string, Picture>>;

export const floatPoker = (atlas: Atlas, value: number, delay: number): void =>
  float(
    'poker',
    (tip) => {
      tip.ui.icon.icon = atlas[`icon${faceOf(value, faces.poker)}`];
    },
    delay,
  );

export const floatMjong = (atlas: Atlas, value: number, delay: number): void =>
  float(
    'mjong',
    (tip) => {
      tip.ui.icon2.icon = atlas[faceOf(value, faces.mjong)];
    },
    delay,
  );
