import { Camera, inDrawingOrder, Label, type Node, type Rect, Sprite, stage } from '../../src/engine';

/** Units by which letters may stand out, since they never fill their own box. */
const slack = 2;

const isFaded = (node?: Node): boolean => node !== undefined && (node.opacity < 20 || isFaded(node.parent));
/** A text that moves by itself, such as points that rise from a piece, passes over much that is not its box. */
const isMoving = ({ tweens = [] }: Node) => tweens.some(({ done }) => !done);
const isSeen = (label: Label) =>
  label.on && Boolean(label.text.trim()) && !isMoving(label.node) && !isFaded(label.node);

/** The letters' box in the space of another node. A line is higher than what stands on it. */
function lettersIn(ground: Node, { node, size, lines, lineHeight }: Label): Rect {
  const height = (lines.length - 1) * (lineHeight || size * 1.25) + 0.8 * size;
  const left = -node.anchorX * node.width;
  const low = (0.5 - node.anchorY) * node.height - height / 2;
  const corners = [left, left + node.width].flatMap((x) =>
    [low, low + height].map((y) => ground.toLocal(node.toWorld({ x, y }))),
  );
  const [xs, ys] = [corners.map((corner) => corner.x), corners.map((corner) => corner.y)];
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}

/** What could lie below the letters, nearest first: elder siblings and the parent, then the same around the parent. */
function* groundsOf(label: Label): Generator<Node> {
  for (let { node } = label; node.parent; node = node.parent) {
    const drawn = inDrawingOrder(node.parent.children);
    yield* drawn.slice(0, drawn.indexOf(node)).reverse();
    yield node.parent;
  }
}

/** The picture that a text is written on, and the text's box in its space. */
function groundOf(label: Label): { ground: Node; picture: string; letters: Rect } | undefined {
  for (const ground of groundsOf(label)) {
    const sprite = ground.get(Sprite);
    if (!ground.active || ground.opacity < 20 || !sprite?.on || !sprite.picture) continue;
    const letters = lettersIn(ground, label);
    const x = letters.x + letters.width / 2 + ground.anchorX * ground.width;
    const y = letters.y + letters.height / 2 + ground.anchorY * ground.height;
    if (x >= 0 && x <= ground.width && y >= 0 && y <= ground.height)
      return { ground, letters, picture: sprite.picture.name };
  }
}

const checked = new WeakMap<Label, number>();

/**
 * Texts that stand out of the key, plaque or sign that they are written on: beyond its sides, or higher than it is.
 * What is much wider than the text is no box but a ground, with other things on it. Each text is looked at when it first
 * rests, and again when it has changed.
 */
export function textsOutside(top: Node): string[] {
  return top.all(Label).flatMap((label) => {
    if (checked.get(label) === label.version || !isSeen(label)) return [];
    checked.set(label, label.version);
    const found = groundOf(label);
    if (!found) return [];
    const { ground, letters, picture } = found;
    if (2 * letters.width < ground.width) return [];
    const left = -ground.anchorX * ground.width;
    const beyond = Math.max(left - letters.x, letters.x + letters.width - left - ground.width);
    const most = Math.max(beyond, letters.height - ground.height);
    return most > slack ? [`the text "${label.text}" leaves its box by ${Math.ceil(most)} ("${picture}")`] : [];
  });
}

const crossesSide = ({ x, width }: Rect) =>
  x + width > stage.left + slack &&
  x < stage.right - slack &&
  (x < stage.left - slack || x + width > stage.right + slack);

/** Texts at rest that a side of the screen cuts. What they are written on may lie across it: a wide world goes on there. */
export function textsOffScreen(top: Node): string[] {
  const cut = top.all(Label).filter((label) => {
    if (!isSeen(label) || !crossesSide(label.node.worldBox())) return false;
    if (Camera.ofLevel?.groups.includes(label.node.group ?? '')) return false;
    const found = groundOf(label);
    return !found || !crossesSide(found.ground.worldBox());
  });
  if (!cut.length) return [];
  const places = cut.map(({ node }) => node.worldBox().x);
  stage.run(0.1);
  return cut
    .filter(({ node }, i) => node.activeInTree && node.worldBox().x === places[i])
    .map(({ text }) => `the text "${text}" leaves the screen`);
}
