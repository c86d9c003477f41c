import type { Motion, PartPose } from '../../engine/figureData';
import type { Picture } from '../../engine/picture';

/** Answers a part's pose at rest, to be changed. */
export type Parts = (name: string) => PartPose;

/** A wave that begins and ends at 0, for loops without a seam; `late` lets one part follow another. */
export const wave = (t: number, late = 0) => Math.sin((t - late) * 2 * Math.PI);

/** From 0 up to 1 and back, between two moments. */
export function arc(t: number, from = 0, to = 1): number {
  const u = (t - from) / (to - from);
  return u <= 0 || u >= 1 ? 0 : 4 * u * (1 - u);
}

/** A value through pairs of moment and value, soft at each: `along(t, 0, 0, 0.3, 12, 1, 0)`. */
export function along(t: number, ...pairs: number[]): number {
  let i = 0;
  while (i < pairs.length - 2 && t >= pairs[i + 2]) i += 2;
  if (i >= pairs.length - 2 || t <= pairs[i]) return pairs[i + 1];
  const u = (t - pairs[i]) / (pairs[i + 2] - pairs[i]);
  return pairs[i + 1] + (pairs[i + 3] - pairs[i + 1]) * u * u * (3 - 2 * u);
}

/** Flatter and wider, or with a negative share taller and slimmer: soft things keep their volume. */
export function squash(pose: PartPose, share: number): void {
  pose.scaleY *= 1 - share;
  pose.scaleX *= 1 + share * 0.75;
}

/** Both arms lifted by so many degrees from where they hang. */
export function arms(part: Parts, left: number, right = left): void {
  part('handL').angle -= left;
  part('handR').angle += right;
}

/** Shows a hidden part with a picture, at a place that counts from its own. */
export function show(pose: PartPose, picture: Picture, x: number, y: number, scale = 1, opacity = 1): PartPose {
  pose.picture = picture;
  pose.x = x;
  pose.y = y;
  pose.scaleX = pose.scaleY = scale;
  pose.opacity = opacity;
  return pose;
}

/** Small things that leave a point one after the other and fade: sparks, steam, hearts. */
export function rising(part: Parts, t: number, picture: Picture, places: readonly number[], height = 34): void {
  places.forEach((x, i) => {
    const u = (t + i / places.length) % 1;
    const wobble = Math.sin(u * 6 + i * 2) * 3;
    show(part(`mark${i + 1}`), picture, x + wobble, u * height - 8, 0.5 + 0.6 * arc(u), Math.min(1, 4 * u, 3 - 3 * u));
  });
}

/** Three stars on a ring seen from the side. */
export function circling(part: Parts, turn: number, picture: Picture, x: number, y: number, opacity = 1): void {
  for (let i = 0; i < 3; i++) {
    const angle = (turn + i / 3) * 2 * Math.PI;
    const near = 0.8 - 0.25 * Math.sin(angle);
    show(part(`mark${i + 1}`), picture, x + 34 * Math.cos(angle), y + 9 * Math.sin(angle), near, opacity);
  }
}

/** The same movement in another time, with its own named moments. */
export const lasting = (seconds: number, motion: Motion, events = motion.events): Motion => ({
  seconds,
  events,
  pose: motion.pose,
});

/** Without the small picture beside the head. */
export const unmarked = ({ pose, ...more }: Motion): Motion => ({
  ...more,
  pose(t, part) {
    pose(t, part);
    part('mark1').opacity = 0;
  },
});

export const backwards = ({ seconds, pose }: Motion): Motion => ({ seconds, pose: (t, part) => pose(1 - t, part) });

/** The figure turns round by itself and does the same to the left. */
export const leftwards = ({ seconds, events, pose }: Motion): Motion => ({
  seconds,
  events,
  pose(t, part) {
    pose(t, part);
    part('root').scaleX *= -1;
  },
});
