import { type GlyphName, videoMark } from '../../art/drawing/glyphs';
import { key, keyBuild } from '../../art/panels/keys';
import { signOn } from '../../art/ui/keys';
import { hasVideos } from '../../art/ui/videos';
import { Button, component, Label, type Node, node, type Picture, pictureNode, sprite, textWidth } from '../../engine';
import { atEdge } from '../screen/playArea';

const height = 108;
const gap = 24;
/** Three keys fill the row; more of them get narrower. */
const [widest, rowWidth] = [222, 714];
const signSize = 48;
const signGap = 14;
/** From the middle of the keys to the lower edge of the screen. */
const above = 86;

interface ToolKey {
  /** The node's name. */
  name: string;
  title?: string;
  icon: GlyphName | Picture;
  /** The root's method that a tap calls. */
  method: string;
  /** Whether its mark shows from the start; it is the node's first child. */
  marked?: boolean;
}

/** The mark of what costs a video; in a browser, where help is free, there is nothing to see. */
const mark = (shown: boolean, keyWidth: number): Node =>
  node('mark', { x: keyWidth / 2 - 8, y: height / 2 - 4, size: [44, 44], active: shown, zIndex: 1 }, [
    hasVideos && sprite(videoMark(44)),
  ]);

/** Sign and title stand in the middle together. */
function toolKey({ name, title = name, icon, method, marked = true }: ToolKey, x: number, keyWidth: number): Node {
  const size = [keyWidth, height] as const;
  const y = keyBuild(height).lip / 2;
  const letters = title.length > 2 || keyWidth < widest ? 32 : 38;
  const sign = typeof icon === 'string' ? signOn('paper', icon, signSize) : icon;
  const width = signSize + signGap + textWidth(title, letters);
  return node(name, { x, size }, [
    sprite(key(...size, 'paper')),
    component(Button, { method }),
    mark(marked, keyWidth),
    pictureNode('sign', sign, { x: (signSize - width) / 2, y, scale: signSize / Math.max(sign.width, sign.height) }),
    node('title', { x: (signSize + signGap) / 2, y }, [component(Label, { text: title, size: letters })]),
  ]);
}

/** The tools of a game in stages: the node "btnGroup" of its root. */
export function toolKeys(...tools: ToolKey[]): Node {
  const keyWidth = Math.min(widest, Math.floor((rowWidth + gap) / tools.length) - gap);
  return node('btnGroup', { zIndex: 50 }, [
    atEdge('bottom', above),
    tools.map((tool, i) => toolKey(tool, (i - (tools.length - 1) / 2) * (keyWidth + gap), keyWidth)),
  ]);
}
