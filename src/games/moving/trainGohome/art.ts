/*
 * Draws the cars, rails, stations and sheds of the game from plain shapes. A livery is an index
 * into one list of tones, and the same number gives a station, its rail, its cars and its shed
 * their common colour and sign. Within a drawing, later shapes cover earlier ones, and y grows
 * downwards, the other way round from the level. The sizes exported beside the pictures also steer
 * the play.
 */
import { ink, kinds, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, light, line, lit, rect } from '../../../art/drawing/shapes';
import { kindSign } from '../../../art/things/signs';
import { topCar } from '../../../art/things/vehicles';

/**
 * A drawing's name holds whatever its look depends on, such as livery or length, so that two
 * different pictures here do not share a name.
 */
const own = (name: string) => `trainGohome ${name}`;
/**
 * The order is that of the stations in a level: station 0 is berry, station 1 is sky. A fifth line
 * would find no tone.
 */
const liveries: readonly ToneName[] = ['berry', 'sky', 'sun', 'grape'];
/**
 * The sign is looked up by its tone, so each livery needs an entry of that tone in `kinds`.
 */
const signOf = (livery: number, size: number, fill?: string) =>
  kindSign(
    kinds.findIndex((kind) => kind.tone === liveries[livery]),
    size,
    fill,
  );

/**
 * Length and width. More than a drawing size: a train lets its cars out one length apart, outlines
 * are cut from it, and the maker measures parked rows by it.
 */
export const carSize: [number, number] = [88, 58];
const iron = '#3F3A5A';

/** From above, driving to the right. */
export function carPicture(name: string) {
  // The name is a kind and a number, as in "wagon 2". For a lorry the number picks one of three
  // colours of its own, so it must return before the liveries are read.
  const [kind, number] = name.split(' ');
  const livery = Number(number);
  if (kind === 'lorry') return topCar((['orange', 'teal', 'paper'] as const)[livery], ...carSize);
  const t = tone[liveries[livery]];
  return drawing(own(name), [-44, -29, ...carSize], () => {
    // Shadow, long middle bar and two axles, shared by logs, wagon and engine. The bar runs from
    // −46 to 46, two past the car's box at both ends.
    const base =
      rect(-38, -20, 80, 54, 10, ink, faded(0.2)) +
      rect(-46, -5, 92, 10, 4, iron) +
      [-30, 12].map((x) => rect(x, -29, 19, 58, 5, iron)).join('');
    if (kind === 'logs') {
      // The logs are 15 wide but 14 apart, so they overlap by one and leave no gap.
      const logs = [-21, -7, 7].map(
        (y) => rect(-38, y, 76, 15, 7, material.woodLip) + rect(-37, y, 74, 10, 5, material.wood),
      );
      return (
        base + rect(-41, -25, 82, 50, 6, tone.grey.deep) + logs.join('') + line('M-20-23V23M20-23V23', tone.grey.hi, 4)
      );
    }
    const body = light(t) + base + rect(-40, -25, 80, 50, 10, t.lip);
    // What is neither lorry, logs nor wagon falls through to the engine, which starts again from
    // `base` because its outline differs from the wagon's box.
    if (kind === 'wagon') return body + rect(-37, -22, 74, 42, 8, lit(t)) + signOf(livery, 32);
    const band = (x: number) => rect(x, -16, 5, 32, 2, tone.sun.base);
    // The boiler begins at −14 and the cab ends at −9, so the cab has to come later to cover the
    // boiler's rear end.
    return [
      light(t) + base,
      area('M30-24L49 0L30 24z', tone.berry.lip),
      area('M30-19L45 0L30 19z', tone.berry.base),
      // The boiler is round: light along its back.
      rect(-14, -17, 52, 36, 12, t.lip),
      rect(-14, -18, 52, 34, 12, t.base),
      rect(-12, -13, 48, 9, 4, t.hi),
      area('M22-18H26a12 12 0 0 1 12 12V4a12 12 0 0 1-12 12H22z', iron),
      band(17),
      band(-1),
      disc(8, -1, 7, tone.sun.lip),
      disc(8, -2, 6, tone.sun.hi),
      disc(28, -1, 12, tone.sun.base),
      disc(28, -1, 8, ink),
      rect(-43, -28, 34, 58, 8, t.lip),
      rect(-43, -29, 34, 54, 8, lit(t)),
      disc(-26, -2, 14, white),
      at(-26, -2, signOf(livery, 20, t.base)),
    ].join('');
  });
}

/**
 * Length along the rail, then width across it. The ribbon takes the second as its height. Ballast
 * and steel are drawn from −2 to 32, past both ends of the 30, so that pieces laid in a row show
 * no edge.
 */
export const railSize: [number, number] = [30, 56];
/** One sleeper's length of a rail, on ballast in its station's colour. */
export const railPicture = (livery: number) =>
  drawing(
    own(`rail ${livery}`),
    [0, 0, ...railSize],
    () =>
      [
        rect(-2, 3, 34, 50, 0, tone[liveries[livery]].hi),
        rect(8, 0, 14, 56, 3, material.woodLip),
        rect(9, 1, 10, 54, 3, material.wood),
        ...[11, 38].map((y) => rect(-2, y, 34, 7, 0, tone.grey.deep) + rect(-2, y + 1, 34, 3, 0, material.metalHi)),
      ].join(''),
    0,
  );

/** A turntable with its track, from which an engine can leave in any direction, and the platform beside it. */
export const stationPicture = (livery: number) =>
  drawing(own(`station ${livery}`), [-116, -95, 232, 190], () => {
    const t = tone[liveries[livery]];
    const sleepers = [-52, -26, 0, 26, 52].map((y) => rect(-30, y - 5, 60, 11, 4, material.woodLip));
    // Five stripes of 26 fill the awning's 130 exactly, from −66 to 64. The clip rounds their
    // outer corners.
    const roof = [0, 1, 2, 3, 4].map((i) => rect(70, -66 + 26 * i, 40, 26, 0, i % 2 ? white : t.base));
    return [
      light(t),
      // The platform and its awning
      rect(44, -72, 70, 156, 12, ink, faded(0.15)),
      rect(44, -80, 70, 154, 12, '#D9C7AE'),
      rect(44, -82, 70, 148, 12, '#F7EBD7'),
      rect(68, -58, 44, 134, 8, ink, faded(0.14)),
      clipped(own(`roof ${livery}`).replaceAll(' ', ''), rect(70, -66, 40, 130, 8, white), roof.join('')),
      rect(70, 56, 40, 8, 4, t.lip),
      // The pit and the bridge over it
      disc(0, 9, 76, ink, faded(0.15)),
      disc(0, 0, 76, '#F7EBD7'),
      disc(0, 0, 68, t.base),
      disc(0, 0, 61, '#A79A93'),
      disc(0, 4, 58, '#BDB0A6'),
      rect(-38, -66, 76, 132, 10, material.woodLip),
      rect(-36, -66, 72, 128, 10, material.wood),
      ...sleepers,
      line('M-17-62V62M17-62V62', material.metalLip, 7),
      line('M-18-62V62M16-62V62', material.metalHi, 4),
    ].join('');
  });
/**
 * Left blank, as the station writes its number of cars on it when it loads.
 */
export const numberPlate = () =>
  drawing(own('plate'), [-30, -30, 60, 60], () => disc(0, 4, 30, tone.paper.lip) + disc(0, 0, 30, white));

/** The station in which a train is at home. */
export const terminalPicture = (livery: number) =>
  drawing(own(`terminal ${livery}`), [-96, -104, 192, 176], () => {
    const t = tone[liveries[livery]];
    // `x` is the middle of the window: a frame 24 wide, 16 of glass and a bar of 4.
    const pane = (x: number) =>
      rect(x - 12, -2, 24, 32, 11, t.lip) + rect(x - 8, 2, 16, 25, 8, '#FFE9A0') + rect(x - 2, 2, 4, 25, 0, t.lip);
    return [
      light(t),
      // The platform
      rect(-94, 46, 188, 28, 14, ink, faded(0.15)),
      rect(-92, 40, 184, 28, 12, '#D9C7AE'),
      rect(-92, 38, 184, 22, 11, '#F7EBD7'),
      rect(-80, -22, 160, 80, 8, tone.paper.lip),
      rect(-80, -22, 160, 74, 8, tone.paper.base),
      pane(-60),
      pane(60),
      area('M-38 68V26a38 36 0 0 1 76 0V68z', t.lip),
      area('M-31 68V27a31 30 0 0 1 62 0V68z', t.deep),
      line('M-12 38L-18 68M12 38L18 68M-16 47H16M-20 60H20', material.metal, 4),
      rect(44, -76, 18, 40, 4, t.lip),
      area('M-94-10L-70-60H70L94-10z', t.lip),
      area('M-92-17L-70-64H70L92-17z', lit(t)),
      line('M-78-28H78', white, 5, faded(0.45)),
      // The sign that the engine wears too
      disc(0, -56, 40, t.lip),
      disc(0, -60, 38, white),
      at(0, -60, signOf(livery, 50, t.base)),
    ].join('');
  });

/** The old track under parked wagons. */
export const siding = (length: number) =>
  drawing(own(`siding ${length}`), [0, -34, length, 68], () => {
    // Seven wagons ask for a length of 628, which gives 28 sleepers; the last lies from 600 to
    // 611.
    const sleepers = Array.from({ length: Math.floor(length / 22) }, (_, i) =>
      rect(6 + 22 * i, -32, 11, 64, 3, material.woodLip),
    );
    return rect(0, -36, length, 72, 14, '#C9BFAE') + sleepers.join('');
  });
