/** Each paint's place in the palette's `kinds`, which gives its tones and its sign, and its name. */
export const paints = {
  red: { kind: 0, word: '红' },
  yellow: { kind: 2, word: '黄' },
  blue: { kind: 5, word: '蓝' },
  green: { kind: 3, word: '绿' },
  purple: { kind: 6, word: '紫' },
  orange: { kind: 1, word: '橙' },
  brown: { kind: 8, word: '棕' },
  cyan: { kind: 4, word: '青' },
  grey: { kind: 9, word: '灰' },
} as const;

export type Paint = keyof typeof paints;
