/*
 * Draws a jack-in-the-box and wires its motion. The body component calls onStroke when a hand
 * arrives and onEnd when the game is over, while onPlayed is handed out with the scene. All three
 * move the same few nodes: the crank turns, lid and eyes rise bit by bit, and at the end the jack
 * takes the place of the eyes.
 */
import clown from '~icons/fluent-emoji-flat/clown-face?raw';
import { ink, material, type ToneName, tone, white } from '../../../../art/drawing/palette';
import { area, at, disc, drawing, faded, glint, line, oval, rect, star } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { component, ease, node, pictureNode, tween } from '../../../../engine';
import { crank } from '../../common/counting/HGHandAction';
import type { Scene } from '../../common/counting/table';
import { beads } from './beads';
import { HGGameBody } from './HGGameBody';

const colours: readonly ToneName[] = ['grape', 'teal', 'berry', 'sky', 'orange'];

const box = (name: ToneName) =>
  drawing(
    `twoPersonGame jack box ${name}`,
    [-210, -130, 420, 300],
    () =>
      [
        oval(0, 166, 236, 24, ink, faded(0.18)),
        rect(-210, -130, 420, 300, 30, tone[name].lip),
        rect(-210, -130, 420, 282, 30, tone[name].base),
        rect(-180, -108, 360, 234, 22, tone[name].hi),
        area(star(12, 102, 80), tone.paper.base),
        ...[-146, 146].flatMap((x) => [-74, 92].map((y) => at(x, y, area(star(5, 24, 11), tone.sun.base)))),
      ].join(''),
    30,
  );
const lidPicture = () =>
  drawing(
    'twoPersonGame jack lid',
    [0, 0, 450, 60],
    () => rect(0, 0, 450, 60, 22, tone.sun.lip) + rect(0, 0, 450, 48, 22, tone.sun.base) + glint(26, 6),
  );
/**
 * The knob sits crank.radius above the axle, and reach in jackScene uses the same value, so
 * picture and grip stay together when it changes.
 */
const handlePicture = () =>
  drawing('twoPersonGame crank', [-100, -100, 200, 200], () =>
    [
      line(`M0 0V${-crank.radius}`, material.metalLip, 28),
      disc(0, 0, 30, material.metalLip),
      disc(0, 0, 16, material.metalHi),
      disc(0, -crank.radius, 32, tone.berry.base),
      disc(-9, -crank.radius - 10, 8, white, faded(0.8)),
    ].join(''),
  );
const jackPicture = () =>
  drawing(
    'twoPersonGame jack',
    [-120, -120, 240, 340],
    () =>
      line('M0 90l56 20l-112 26l112 26l-112 26l56 26', material.metalLip, 14) +
      at(0, 70, area(star(9, 92, 60), tone.leaf.base)) +
      placed(clown, 0, 0, 240),
  );
const eyes = () =>
  drawing(
    'twoPersonGame jack eyes',
    [-200, -40, 400, 80],
    () =>
      rect(-196, -40, 392, 80, 8, ink) +
      [-44, 44].map((x) => oval(x, -8, 30, 26, white) + disc(x, -10, 12, ink)).join(''),
  );

/** A box with a crank. Somebody peers out, more with every turn, and jumps at the last. */
export function jackScene(amount: number, look: number): Scene {
  const { board, places, markSize } = beads(amount);
  const y = -70;
  // Anchored at its left end, so that the 125 degrees in onEnd swing it open like a hinged lid.
  const lid = pictureNode('lid', lidPicture(), { x: -225, y: 120, anchor: [0, 0] });
  const peering = pictureNode('eyes', eyes(), { y: 90 });
  const jack = pictureNode('jack', jackPicture(), { active: false });
  const handle = pictureNode('crank', handlePicture());
  const onStroke = () => {
    PlaySoundMgr.playSound('cha');
    // A relative turn, because an absolute -360 would leave the crank still from the second stroke
    // on.
    tween(handle).by(crank.seconds, { angle: -360 }).start();
  };
  const onEnd = () => {
    peering.active = false;
    jack.active = true;
    tween(lid).to(0.2, { angle: 125 }, ease.quadOut).start();
    tween(jack)
      .to(0.35, { y: 194 }, ease.backOut)
      .to(0.15, { angle: 10 })
      .to(0.2, { angle: -8 })
      .to(0.2, { angle: 0 })
      .start();
  };
  const onPlayed = (played: number) => {
    // Worked out from the total, not added up, so a repeated call does no harm. With 5 of 10
    // played the gap is 31: the lid goes to 151 and the eyes to 121.
    const gap = (62 * played) / amount;
    tween(lid)
      .to(0.15, { y: 120 + gap }, ease.backOut)
      .start();
    tween(peering)
      .to(0.15, { y: 90 + gap }, ease.backOut)
      .start();
  };
  // The order is the depth: eyes and jack come before the box, which covers them until they rise
  // above its edge.
  const toy = node('toy', { y }, [
    component(HGGameBody, { onStroke, onEnd, endSound: 'tan' }),
    peering,
    jack,
    pictureNode('box', box(colours[look % colours.length]), { y: -20 }),
    lid,
    handle,
  ]);
  return { nodes: [toy, board], places, markSize, reach: { x: 0, y: y + crank.radius }, onPlayed };
}
