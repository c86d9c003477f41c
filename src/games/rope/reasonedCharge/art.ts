import books from '~icons/fluent-emoji-flat/books?raw';
import framed from '~icons/fluent-emoji-flat/framed-picture?raw';
import plant from '~icons/fluent-emoji-flat/potted-plant?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, dashes, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import { bolt, slotColour } from '../common/plugs/art';
import { plugBox } from '../common/plugs/sizes';

/** A phone in a coloured case: faint with an empty battery, or beaming. */
export const phonePicture = (name: ToneName, isCharging: boolean) =>
  drawing(
    `reasonedCharge phone ${name} ${isCharging}`,
    [-72, -125, 144, 250],
    () =>
      [
        isCharging ? line(dashes(12, 150, 172, 15), tone.sun.hi, 9) : oval(0, 124, 78, 13, ink, faded(0.18)),
        rect(-72, -125, 144, 250, 28, tone[name].lip),
        rect(-72, -125, 144, 242, 28, tone[name].base),
        rect(-60, -113, 120, 218, 18, isCharging ? '#E9FFE6' : '#2B2A45'),
        rect(-20, -108, 40, 9, 5, slotColour),
        rect(-40, -76, 74, 46, 10, 'none', `stroke="${isCharging ? tone.leaf.lip : white}" stroke-width="6"`),
        rect(38, -62, 7, 18, 3, isCharging ? tone.leaf.lip : white),
        rect(-33, -69, isCharging ? 60 : 11, 32, 5, isCharging ? tone.leaf.base : tone.berry.base),
        isCharging
          ? at(-3, -53, area(bolt, white), 0.7) +
            line('M-38 22q11-18 22 0M16 22q11-18 22 0', ink, 7) +
            area('M-20 42H20Q18 70 0 70T-20 42z', tone.berry.lip) +
            disc(-42, 44, 10, tone.berry.hi) +
            disc(42, 44, 10, tone.berry.hi)
          : line('M-38 20l22-6M38 20l-22-6M-16 62q16-18 32 0', tone.off.base, 7) + oval(36, 42, 6, 10, tone.sky.hi),
      ].join(''),
    56,
  );

/** How far the tip of a loose cable stands out above its middle: as far as its box, so that a head joins it as they meet. */
export const tipLength = plugBox('small')[1] / 2;

/** The flat end of a cable; in its port the metal is out of sight. */
export const usbPicture = (name: ToneName, isIn: boolean) =>
  drawing(`reasonedCharge usb ${name} ${isIn}`, [-36, -80, 72, 160], () => {
    const mark = line('M0 16V-26M0 6L-14-6v-8M0-2L14-12', white, 5);
    const { lip, base } = tone[name];
    if (isIn) return rect(-32, -42, 64, 80, 16, lip) + rect(-32, -42, 64, 72, 16, base) + mark;
    const top = -tipLength;
    return [
      rect(-21, top, 42, 40, 5, material.metalLip) + rect(-18, top + 3, 36, 40, 4, material.metalHi),
      rect(-12, top + 10, 9, 11, 2, slotColour) + rect(3, top + 10, 9, 11, 2, slotColour),
      rect(-32, 2, 64, 64, 16, lip) + rect(-32, 2, 64, 56, 16, base) + at(0, 34, mark, 0.75),
    ].join('');
  });

export const usbPlate = () =>
  drawing('reasonedCharge usb plate', [-64, -64, 128, 128], () =>
    [
      rect(-64, -57, 128, 128, 18, tone.grey.base),
      rect(-64, -64, 128, 128, 18, white),
      rect(-32, -16, 64, 32, 7, slotColour),
      rect(-23, -8, 46, 9, 3, tone.sky.base),
      at(0, -40, area(bolt, tone.sun.base), 0.7),
    ].join(''),
  );

/** The port in a loose head, for the end of a cable. */
export const headPort = () =>
  drawing(
    'reasonedCharge port',
    [-28, -28, 56, 56],
    () => rect(-27, -28, 54, 50, 14, white) + rect(-20, -13, 40, 20, 5, slotColour) + rect(-14, -8, 28, 6, 2, white),
  );

/** On the wall, above all sockets. */
export const bookshelf = () =>
  drawing('reasonedCharge shelf', [-100, -80, 200, 110], () =>
    [
      line('M-66 8v18M66 8v18', material.woodLip, 12),
      placed(books, -38, -30, 78),
      placed(plant, 46, -32, 76),
      rect(-100, 6, 200, 16, 6, material.woodLip),
      rect(-100, 0, 200, 16, 6, material.wood),
    ].join(''),
  );

export const painting = emoji('reasonedCharge painting', framed, 250);

/** A tall cupboard with a plant on it; the cupboard's middle is the picture's. */
export const cupboard = () =>
  drawing('reasonedCharge cupboard', [-150, -330, 300, 660], () =>
    [
      placed(plant, 50, -255, 150),
      rect(-150, -176, 308, 370, 20, ink, faded(0.16)),
      rect(-150, -185, 300, 370, 20, material.woodLip),
      rect(-150, -185, 300, 356, 20, material.wood),
      ...[-132, 6].map((x) => rect(x, -165, 126, 316, 12, material.woodHi)),
      ...[-26, 26].map((x) => disc(x, 0, 11, material.woodLip)),
    ].join(''),
  );

/** On the key that shows the rest of the room. */
export const onwards = () =>
  drawing('reasonedCharge onwards', [-30, -24, 60, 48], () => line('M-18-15L-3 0L-18 15M4-15L19 0L4 15', white, 9));
