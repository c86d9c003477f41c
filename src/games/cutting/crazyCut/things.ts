/** Width and length of what rides on the belt. */
export const things = {
  baguette: [150, 420],
  cucumber: [124, 360],
  radish: [150, 310],
  carrot: [140, 270],
  avocado: [216, 330],
  drumstick: [176, 330],
  sausage: [110, 230],
  corn: [130, 200],
  melon: [180, 170],
  orange: [146, 146],
  tomato: [140, 124],
  sushi: [112, 112],
} as const;
export type Thing = keyof typeof things;

/** What no knife goes through, from and to a height above the item's middle: a stone in the flesh, a bone that comes first. */
const hardParts: Partial<Record<Thing, readonly [from: number, to: number]>> = {
  avocado: [-45, 45],
  drumstick: [-165, -65],
};
/** From and to a height above the item's middle. */
export function softParts(name: Thing): (readonly [from: number, to: number])[] {
  const end = things[name][1] / 2;
  const [from, to] = hardParts[name] ?? [end, end];
  const parts = [[-end, from] as const, [to, end] as const];
  return parts.filter(([low, high]) => low < high);
}
export const softPartAt = (name: Thing, y: number) => softParts(name).find(([from, to]) => from <= y && y <= to);

export const knifeY = -170;
/** Items come out from under the hood here, and drop into the pot there. */
export const hoodY = 400;
export const potY = -440;
