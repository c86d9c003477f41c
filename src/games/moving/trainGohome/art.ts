import { ink, kinds, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, rect } from '../../../art/drawing/shapes';
import { kindSign } from '../../../art/things/signs';
import { topCar } from '../../../art/things/vehicles';

const own = (name: string) => `trainGohome ${name}`;
const liveries: readonly ToneName[] = ['berry', 'sky', 'sun', 'grape'];
const signOf = (livery: number, size: number, fill?: string) =>
  kindSign(
    kinds.findIndex((kind) => kind.tone === liveries[livery]),
    size,
    fill,
  );

export const carSize: [number, number] = [88, 58];
const iron = '#3F3A5A';

/** From above, driving to the right. */
export function carPicture(name: string) {
  const [kind, number] = name.split(' ');
  const livery = Number(number);
  if (kind === 'lorry') return topCar((['orange', 'teal', 'paper'] as const)[livery], ...carSize);
  const t = tone[liveries[livery]];
  return drawing(own(name), [-44, -29, ...carSize], () => {
    const base =
      rect(-38, -20, 80, 54, 10, ink, faded(0.2)) +
      rect(-46, -5, 92, 10, 4, iron) +
      [-30, 12].map((x) => rect(x, -29, 19, 58, 5, iron)).join('');
    if (kind === 'logs') {
      const logs = [-21, -7, 7].map(
        (y) => rect(-38, y, 76, 15, 7, material.woodLip) + rect(-37, y, 74, 10, 5, material.wood),
      );
      return (
        base + rect(-41, -25, 82, 50, 6, tone.grey.deep) + logs.join('') + line('M-20-23V23M20-23V23', tone.grey.hi, 4)
      );
    }
    const body = light(t) + base + rect(-40, -25, 80, 50, 10, t.lip);
    if (kind === 'wagon') return body + rect(-37, -22, 74, 42, 8, lit(t)) + signOf(livery, 32);
    return [
      body,
      area('M34-22L48 0L34 22z', tone.sun.base),
      rect(-12, -18, 50, 36, 16, iron),
      rect(-6, -13, 36, 7, 3, white, faded(0.3)),
      line('M3-17V17', tone.sun.base, 4),
      disc(20, 0, 11, tone.sun.base),
      disc(20, 0, 7, ink),
      rect(-42, -27, 36, 52, 8, lit(t)),
      at(-24, 0, signOf(livery, 24)),
    ].join('');
  });
}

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

/** A round turntable with the engine that waits, and a plate for the number of its cars. */
export const stationPicture = (livery: number) =>
  drawing(own(`station ${livery}`), [-72, -72, 144, 144], () => {
    const t = tone[liveries[livery]];
    return [
      light(t),
      disc(0, 9, 72, ink, faded(0.15)),
      disc(0, 0, 72, white),
      disc(0, 0, 64, t.lip),
      disc(0, -2, 61, lit(t)),
      disc(0, 0, 50, white, faded(0.55)),
    ].join('');
  });
export const numberPlate = () =>
  drawing(own('plate'), [-30, -30, 60, 60], () => disc(0, 4, 30, tone.paper.lip) + disc(0, 0, 30, white));

/** The shed in which a train is at home. */
export const terminalPicture = (livery: number) =>
  drawing(own(`terminal ${livery}`), [-76, -84, 152, 150], () => {
    const t = tone[liveries[livery]];
    return [
      light(t),
      rect(-74, 50, 148, 22, 11, ink, faded(0.15)),
      rect(-64, -26, 128, 88, 8, tone.paper.lip),
      rect(-64, -26, 128, 82, 8, tone.paper.base),
      area('M-38 62V30a38 34 0 0 1 76 0V62z', t.lip),
      area('M-31 62V30a31 28 0 0 1 62 0V62z', t.deep),
      line('M-12 38L-18 62M12 38L18 62M-16 46H16M-20 57H20', material.metal, 4),
      area('M-78-8L-58-58H58L78-8z', t.lip),
      area('M-76-15L-58-62H58L76-15z', lit(t)),
      disc(0, -52, 34, t.lip),
      disc(0, -55, 32, white),
      at(0, -55, signOf(livery, 42, t.base)),
    ].join('');
  });

/** The old track under parked wagons. */
export const siding = (length: number) =>
  drawing(own(`siding ${length}`), [0, -34, length, 68], () => {
    const sleepers = Array.from({ length: Math.floor(length / 22) }, (_, i) =>
      rect(6 + 22 * i, -32, 11, 64, 3, material.woodLip),
    );
    return rect(0, -36, length, 72, 14, '#C9BFAE') + sleepers.join('');
  });
