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
