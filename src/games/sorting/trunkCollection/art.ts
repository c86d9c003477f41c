/*
 * Draws the airport around the grid and collects five variants of it. The belt's measures are
 * shared: the apron paints the belt from them, and the stage builds the trunks' ride from the same
 * numbers, so picture and movement stay together. Each airport joins a sky, an apron with a plane
 * in its livery, and a look for the floor.
 */
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { cloudMarkup } from '../../../art/things/nature';
import type { FloorLook } from '../../../kits/exitBoard/board';
import { beams, hills, type Layer, place, sky, skyline, specks } from '../../../kits/screen/layers';

/** The belt's way in the board: along the boxes, up at the left, and over to the plane's hatch. */
export const beltWay = { left: -300, low: 170, high: 330, ramp: 20, hatch: { x: 150, y: 452 } };

/** Frames a trunk that can leave. */
export const halo = (size: number) =>
  drawing(`trunkCollection halo ${size}`, [0, 0, size, size], () =>
    rect(4, 4, size - 8, size - 8, 16, tone.paper.base, `stroke="${tone.sun.base}" stroke-width="5"`),
  );

/**
 * Drawn around its own origin, which the apron puts at the belt's hatch, so the dark doorway near
 * the middle must stay there. The livery's base colours the tail and belly, its lip the stripe and
 * door frame.
 */
function plane(livery: ToneName): string {
  const { base, lip } = tone[livery];
  return [
    oval(0, 112, 230, 12, ink, faded(0.15)),
    ...[-130, 90].map((x) => rect(x - 5, 50, 10, 46, 3, tone.grey.lip) + disc(x, 96, 18, ink) + disc(x, 96, 7, white)),
    area('M120-40L190-138Q196-146 208-146H232L216-20z', base),
    disc(196, -84, 15, white),
    area(
      'M-236 22Q-226-24-160-56Q-140-64-110-64H120Q190-64 232-44Q226 10 130 58Q110 66 80 66H-170Q-236 62-236 22z',
      white,
    ),
    area('M-234 34H172Q152 48 130 58Q110 66 80 66H-170Q-226 62-234 34z', base),
    area('M-206-14Q-190-34-164-42H-146V-14z', tone.sky.lip),
    ...[-112, -76, 66, 102, 138].map((x) => rect(x - 11, -40, 22, 28, 10, tone.sky.base)),
    area('M56 8H128L196 76H160z', lip),
    rect(-46, -42, 88, 88, 16, lip),
    rect(-39, -35, 74, 78, 11, ink),
  ].join('');
}

/** Everything that stands behind the grid, in the board's own places: the apron, the plane, the belt and the hall. */
function apron(livery: ToneName, ground: string) {
  const { left, low, high, ramp, hatch } = beltWay;
  // Board heights grow upwards and drawing heights downwards, hence the minus signs. The path runs
  // from -300, -170 up to -330, across to 20 and on to 144, -422, just short of the hatch.
  const way = `M${left} ${-low}V${-high}H${ramp}L${hatch.x - 6} ${-hatch.y + 30}`;
  // Takes board heights and flips them itself. Angle 0 points right and -90 up.
  const arrow = (x: number, y: number, angle: number) =>
    at(x, -y, line('M-7-14L7 0L-7 14', tone.sun.base, 6), 1, angle);
  // The drawing's top is -620, which matches the height of 620 at which the stage hangs it, so
  // both share one origin. Later shapes cover earlier ones: the tray for the boxes comes last and
  // hides the start of the belt. The name contains the livery but not the ground, so each airport
  // needs a livery of its own.
  return drawing(
    `trunkCollection apron ${livery}`,
    [-750, -620, 1500, 1740],
    () =>
      [
        rect(-750, -392, 1500, 160, 0, '#8C93B3'),
        rect(-750, -396, 1500, 10, 0, '#B4BAD3'),
        rect(-750, -250, 1500, 1370, 0, ground),
        ...Array.from(
          { length: 12 },
          (_, i) =>
            rect(-750, -100 + 110 * i, 1500, 4, 0, white, faded(0.4)) +
            rect(-690 + 125 * i, -250, 4, 1370, 0, white, faded(0.4)),
        ),
        rect(-750, -256, 1500, 14, 0, tone.sun.base),
        at(hatch.x, -hatch.y, plane(livery)),
        line(way, tone.grey.hi, 78),
        line(way, tone.grey.deep, 62),
        ...[-230, -160, -90, -20].map((x) => arrow(x, high, 0)),
        arrow(left, 274, -90),
        arrow(84, 378, -38),
        rect(-364, -low - 68, 728, 144, 30, tone.grey.lip),
        rect(-364, -low - 68, 728, 134, 30, tone.grey.hi),
        rect(-356, -low - 60, 712, 118, 24, tone.grey.deep),
      ].join(''),
    0,
  );
}

const clouds: Layer = () => at(70, -590, cloudMarkup, 0.7) + at(-300, -690, cloudMarkup, 0.6);

/**
 * Sky, apron and floor stay separate because the stage places the first behind everything, the
 * second on the board and the third in the grid.
 */
const airport = (name: string, livery: ToneName, ground: string, ...layers: Layer[]) => ({
  sky: place(`trunks ${name}`, ...layers),
  apron: apron(livery, ground),
  floor: { name: `trunkCollection ${name}`, wall: tone.grey, ground: '#2F365C', tile: '#3E4673' } satisfies FloorLook,
});

/**
 * Stages take these in turn and start over after the fifth, so a change of order or number alters
 * which airport a stage gets. The first sky also stands behind the game's root.
 */
export const airports = [
  airport('morning', 'sky', '#DDE6F5', sky('#74D2FF', white), clouds, hills(-430, '#A5E3C4')),
  airport('sunset', 'berry', '#FFE3CC', sky('#FFA98A', '#FFF3B0', white), beams(-380, 0.2), hills(-430, '#E98F86')),
  airport('city', 'teal', '#CFF0E6', sky('#9FE6F0', white), clouds, skyline('#9DBBE0', white, -130)),
  airport(
    'night',
    'orange',
    '#C9C4EA',
    sky('#2B2A6E', '#8C7BDB', white),
    specks(5, 0.8),
    skyline('#4B4396', '#FFE16B', -130),
  ),
  airport('winter', 'grape', '#E6F3FF', sky('#A9C8F5', white), hills(-450, white, 300), specks(7, 0.9)),
];
