/**
 * Brings together what two pages of the game have made of one stored value: `mine` is this page's, `theirs` was stored
 * by another one meanwhile, and `base` is what both began with.
 */
export type Join = (mine: unknown, theirs: unknown, base: unknown) => unknown;

const isSame = (a: unknown, b: unknown) => a === b || JSON.stringify(a) === JSON.stringify(b);

/** Only what both have changed needs a decision. */
const whereBothChanged =
  (decide: Join): Join =>
  (mine, theirs, base) =>
    isSame(theirs, base) ? mine : isSame(mine, base) ? theirs : decide(mine, theirs, base);

/** A choice, a whole that can't be taken apart. */
export const latest = whereBothChanged((mine) => mine);
/** How far the player has come, or the later of two moments: what one page ends, another may have begun anew. */
export const farthest = whereBothChanged((mine, theirs) => Math.max(Number(mine), Number(theirs)));
/** What is earned and spent: each page's share counts. */
export const sum = whereBothChanged((mine, theirs, base) =>
  Math.max(0, Number(theirs) + Number(mine) - Number(base ?? 0)),
);
/** What was won or unlocked anywhere stays so. */
export const gained: Join = (mine, theirs) => (mine || theirs) ?? null;
/** A list of things that are owned. */
export const union = whereBothChanged((mine, theirs) => [...new Set([...list(theirs), ...list(mine)])]);

const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const isParted = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** Part by part, within `mine`: the running game goes on with the very same object. */
export const parts =
  (joinOf: (name: string) => Join): Join =>
  (mine, theirs, base) => {
    if (!isParted(mine) || !isParted(theirs) || Array.isArray(mine) !== Array.isArray(theirs)) return mine ?? theirs;
    for (const [name, value] of Object.entries(theirs))
      mine[name] = joinOf(name)(mine[name], value, isParted(base) ? base[name] : undefined);
    return mine;
  };
export const each = (join: Join): Join => parts(() => join);
