/*
 * Builds a figure from one clothed picture set on two drawn legs. The pieces hang from `root`,
 * accessories from `body`, and pass through `assemble` into `castFigure`.
 */
import { picture, placed } from '../../drawing/svg';
import { accessoryPiece } from './accessory';
import { type CastFigure, castFigure, type Outfit } from './castFigure';
import { tint } from './colour';
import { assemble, joint, marks, type Piece, shadow } from './parts';

/**
 * One picture serves both legs, which differ only in place.
 */
const legLook = /*#__PURE__*/ picture('leg', 22, 34, () => {
  return '<path d="M11 12v11" stroke="#433B6B" stroke-width="20" stroke-linecap="round"/>';
});

/**
 * The picture is 22 wide, so taking off 11 centres it on 12 * side.
 */
const leg = (side: -1 | 1): Piece => ({
  name: side < 0 ? 'footL' : 'footR',
  picture: legLook,
  left: 12 * side - 11,
  bottom: -1,
  at: [12 * side, 20],
  parent: 'root',
});

/** People with a trade: the set draws them with clothes, down to the waist; they get two legs. */
export function half(name: string, raw: string, more: Outfit = {}): CastFigure {
  const { colour, wears = [], motions } = more;
  const svg = () => placed(colour ? tint(raw, colour) : raw, 55, 55, 110);
  const pieces: Piece[] = [
    shadow(),
    joint('root', [0, 0]),
    leg(-1),
    leg(1),
    {
      name: 'body',
      picture: picture(`${name}-half${colour?.base ?? ''}`, 110, 110, svg),
      left: -55,
      bottom: 12,
      at: [0, 14],
      parent: 'root',
    },
    ...wears.map((thing) => accessoryPiece(thing, 'body', ...(thing.on === 'hand' ? ([40, 30] as const) : []))),
    ...marks(122),
  ];
  return castFigure({
    name: [name, colour?.base, ...wears.map((thing) => thing.name)].filter(Boolean).join('+'),
    width: 100,
    height: 122,
    parts: assemble(pieces),
    own: motions,
    // The new outfit replaces whole fields: other `wears` drop the old accessories, while a colour
    // it does not mention stays.
    again: (outfit) => half(name, raw, { ...more, ...outfit }),
  });
}
