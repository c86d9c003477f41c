/// <reference types="vite/client" />

declare module '~icons/*?raw' {
  const svg: string;
  export default svg;
}

declare module '*/levels.json' {
  // Each game gives its levels their type; read by the compiler, pairs would become `number[]`.
  const levels: unknown;
  export default levels;
}

declare module 'virtual:font' {
  /** Where the font files lie; empty in programs without a screen. */
  export const latin: string;
  export const chinese: string;
  /** The Chinese characters that only games show; empty where `chinese` has them all. */
  export const later: string;
  /** The widths that `setAdvances` takes. */
  export const advances: Readonly<Record<string, number>>;
}
