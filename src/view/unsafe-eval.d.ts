/** The package brings no types for it, and it is imported only for what it does. */
declare module 'pixi.js/unsafe-eval';
