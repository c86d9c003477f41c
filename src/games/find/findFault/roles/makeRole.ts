/*
 * Builds one level: for each band it draws the right part, lines up lookalikes and strangers
 * beside it, and mixes them into a row. The answer holds the place of each wanted picture in its
 * row, and the solution spells the same places out as moves.
 */
import type { ToneName } from '../../../../art/drawing/palette';
import type { Dice } from '../../../../kits/makers/Dice';
import type { RoleLevel } from './level';
import { bands } from './wardrobe';

const curtains: readonly ToneName[] = ['grape', 'teal', 'berry', 'navy', 'sky'];

/** Each idea holds for five levels. */
const steps = [
  { idea: 'silhouette', show: 'plain', alike: false, mirrors: false },
  { idea: 'like outlines', show: 'talk', alike: true, mirrors: false },
  { idea: 'mirrored outlines', show: 'talk', alike: false, mirrors: true },
  { idea: 'dancing outlines', show: 'dance', alike: true, mirrors: true },
  { idea: 'like and mirrored outlines', show: 'talk', alike: true, mirrors: true },
] as const;

/** The `index`th level of sliding bands, from 0. */
export function makeRole(index: number, dice: Dice) {
  // Five steps of five levels cover index 0 to 24; there is no step for a higher one.
  const { idea, show, alike, mirrors } = steps[Math.floor(index / 5)];
  // Rounding lets rows grow in mid-step: three pictures at index 2, four at 3, eight at 24.
  const count = 3 + Math.round(index / 5);
  const guide = index === 0 || undefined;
  const choices = bands.map(({ parts }, band) => {
    const names = Object.keys(parts);
    // Bands take turns to ask for a twin: at index 10 these are bands 0 and 2, at 11 bands 1 and
    // 3.
    const pool = mirrors && (band + index) % 2 === 0 ? names.filter((name) => parts[name].sided) : names;
    const right = dice.pick(pool);
    const others = dice.mix(names.filter((name) => name !== right));
    const like = others.filter((name) => parts[name].group === parts[right].group);
    const unlike = others.filter((name) => !like.includes(name));
    const twin = mirrors && parts[right].sided ? [`${right}<`] : [];
    // The cut takes from the end, so strangers go first and lookalikes stay.
    const chosen = [right, ...twin, ...(alike ? like : []), ...unlike].slice(0, count);
    const wanted = twin.length && dice.chance(0.5) ? twin[0] : right;
    // A level that begins at its first pictures must not begin solved.
    return { wanted, row: guide ? [chosen[1], right, chosen[2]] : dice.mix(chosen) };
  });
  const answer = choices.map(({ wanted, row }) => row.indexOf(wanted));
  const level: RoleLevel = { show, curtain: curtains[index % 5], layers: choices.map(({ row }) => row), answer, guide };
  return { idea, ...level, solution: [...answer.map((k, band) => `${band}=${k}`), 'check'] };
}
