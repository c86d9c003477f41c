/** Width and length of what rides on the belt. */
export const things = {
  baguette: [150, 420],
  cucumber: [124, 360],
  radish: [150, 310],
  carrot: [140, 270],
  sausage: [110, 230],
  corn: [130, 200],
  melon: [180, 170],
  orange: [146, 146],
  tomato: [140, 124],
  sushi: [112, 112],
  loaf: [150, 1000],
} as const;
export type Thing = keyof typeof things;

export const knifeY = -170;
/** Items come out from under the hood here, and drop into the pot there. */
export const hoodY = 400;
export const potY = -440;
