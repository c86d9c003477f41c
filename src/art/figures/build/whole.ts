import type { Motion } from '../../../engine/figureData';
import { picture, placed } from '../../drawing/svg';
import * as mark from '../marks';
import { collapse, topple } from '../motions';
import { along, arc, circling, squash, wave } from '../moves';
import { type CastFigure, castFigure, type Outfit } from './castFigure';
import { tint } from './colour';
import { assemble, joint, marks, type Piece, shadow } from './parts';

interface WholeLook extends Outfit {
  /** How much of the picture's height is empty below the feet, and where its upper edge ends, in its 32 units. */
  floor?: number;
  top?: number;
  /** Most side views of the set look left and are mirrored once here. */
  facesLeft?: boolean;
  /** Swimmers and fliers have no shadow. */
  aloft?: boolean;
  /** The colour that `colour` replaces, where the first one is not the main one. */
  main?: string;
  /** Answers of its kind: `onWheels`, `afloat`, `appliance`. */
  kind?: Readonly<Record<string, Motion>>;
}

/** Whole animals roll onto their backs and lie with their feet in the air. */
function rolling(height: number): Record<string, Motion> {
  const roll = (t: number, part: Parameters<Motion['pose']>[1]) => {
    const root = part('root');
    root.angle += along(t, 0, 0, 0.12, -8, 0.6, 186, 0.78, 176, 1, 180);
    root.y += height * along(t, 0.1, 0, 0.55, 1) + 26 * arc(t, 0.08, 0.62);
    circling(part, t, mark.star, 0, 10, along(t, 0.6, 0, 0.85, 1));
  };
  const fall: Motion = { seconds: topple.seconds, pose: roll };
  const lies: Motion = {
    seconds: 1.2,
    pose(t, part) {
      roll(1, part);
      squash(part('body'), 0.03 * wave(t));
      circling(part, t, mark.star, 0, 10);
    },
  };
  return { siwang: fall, siwang2: lies, shiwang: collapse(fall, lies), yanjiang: fall, duye: fall };
}

/** An animal, a vehicle or a thing as the set draws it, 100 across, standing on y = 0 and looking right. */
export function whole(name: string, raw: string, look: WholeLook = {}): CastFigure {
  const { floor = 2, top = 2, facesLeft, aloft, main, kind, colour, motions } = look;
  const unit = 100 / 32;
  const height = Math.round((32 - floor - top) * unit);
  const svg = () => {
    const inner = placed(colour ? tint(raw, colour, main) : raw, 50, 50, 100);
    return facesLeft ? `<g transform="translate(100 0) scale(-1 1)">${inner}</g>` : inner;
  };
  const body: Piece = {
    name: 'body',
    picture: picture(`${name}-whole${colour?.base ?? ''}`, 100, 100, svg),
    left: -50,
    bottom: -floor * unit,
    at: [0, aloft ? height / 2 : 0],
    parent: 'root',
  };
  return castFigure({
    name: colour ? `${name}+${colour.base}` : name,
    width: 100,
    height,
    parts: assemble([...(aloft ? [] : [shadow(78)]), joint('root', [0, 0]), body, ...marks(height)]),
    build: { ...rolling(height), ...kind },
    own: motions,
    again: (outfit) => whole(name, raw, { ...look, ...outfit }),
  });
}
