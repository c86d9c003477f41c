/*
 * Paints a street backdrop from layers, back to front: sky, clouds, skyline, houses, street,
 * trees. Layers draw for the size they are given, with x counted from the middle. Three shared
 * heights hold them together: the houses end at foot, where the pavement begins, and the road lies
 * between kerb and verge.
 */
import { ink, material, tone, white, world } from '../../../art/drawing/palette';
import { area, disc, faded, line, rect } from '../../../art/drawing/shapes';
import { backdrop } from '../../../kits/screen/Backdrop';
import { across, clouds, type Layer, place, sky, skyline } from '../../../kits/screen/layers';

/** Where the houses stand and where the road begins and ends, y down. */
const [foot, kerb, verge] = [146, 173, 363];

const fronts = [
  ['#F9D2C4', '#E58F7E'],
  ['#FCE8BA', '#E9B45E'],
  ['#CDEBDA', '#74BF9C'],
  ['#DED7F6', '#A08FD8'],
  ['#CBE1F8', '#78A9DA'],
] as const;

/** Two floors under a gable or a flat roof, and a door. */
function house(x: number, i: number): string {
  // Colours repeat every five houses. A negative i such as -1 would find no pair and throw.
  const [wall, roof] = fronts[i % fronts.length];
  // The remainder runs 0, 2, 1, so heights go 270, 358, 314. With five colours and two kinds of
  // roof, the same house returns after 30.
  const height = 270 + 44 * ((2 * i) % 3);
  const top = foot - height;
  const panes = [-52, 12].map((dx) => rect(x + dx, top + 36, 40, 54, 9, white, faded(0.85))).join('');
  return [
    i % 2
      ? area(`M${x - 98} ${top + 10}L${x} ${top - 70}L${x + 98} ${top + 10}z`, roof)
      : rect(x - 96, top - 14, 192, 30, 10, roof),
    rect(x - 86, top, 172, height, 0, wall),
    panes,
    rect(x - 60, foot - 112, 56, 112, 12, roof),
    disc(x - 16, foot - 52, 5, white),
    rect(x + 14, foot - 108, 52, 60, 9, white, faded(0.85)),
    rect(x + 8, foot - 50, 64, 12, 5, roof),
  ].join('');
}

const houses: Layer = ({ w }) => across(w, 190, house);

/**
 * Later bands cover earlier ones: the pavement first fills everything below foot, then the road is
 * laid on it. The dashes at kerb + 95 = 268 run along the middle of the road, which is 190 high.
 */
const street: Layer = ({ w, h }) => {
  const band = (y: number, height: number, fill: string, more = '') => rect(-w, y, 2 * w, height, 0, fill, more);
  return [
    band(foot, h - foot, world.streetWalk),
    band(foot, 6, '#F4F7FD'),
    band(kerb, verge - kerb, world.streetRoad),
    band(kerb, 8, ink, faded(0.12)),
    line(`M${10 - w} ${kerb + 95}H${w}`, white, 10, 'stroke-dasharray="44 34" opacity=".85"'),
    band(verge, 12, '#F4F7FD'),
    band(verge + 12, 8, '#B9C3DC'),
  ].join('');
};

const trees: Layer = ({ w }) =>
  across(w, 380, (x) => {
    // Half the houses' step of 190, a shift from the middle of a house towards the gap beside it.
    const at = x + 95;
    return (
      rect(at - 7, foot - 70, 14, 76, 4, material.woodLip) +
      disc(at, foot - 104, 44, tone.leaf.base) +
      disc(at - 10, foot - 114, 24, tone.leaf.hi, faded(0.7))
    );
  });

/** A street on which the houses stand behind the players. */
export const town = () =>
  backdrop(
    place(
      'town street',
      sky('#7CCBFA', '#DDF3FF', '#F3FBFF'),
      clouds,
      skyline('#C9E4F8', white, 40),
      houses,
      street,
      trees,
    ),
  );
