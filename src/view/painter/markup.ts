/** One element of an SVG text. */
export interface Element {
  readonly tag: string;
  readonly attributes: Readonly<Record<string, string>>;
  readonly children: Element[];
}

export interface Markup {
  readonly root: Element;
  /** Ids count within one picture only: many pictures of the set use the same ones. */
  readonly ids: ReadonlyMap<string, Element>;
}

const tags = /<(\/?)([a-zA-Z][\w:]*)((?:\s+[\w:-]+\s*=\s*(?:"[^"]*"|'[^']*'))*)\s*(\/?)>|<!--[\s\S]*?-->/g;
const attribute = /([\w:-]+)\s*=\s*(?:"([^"]*)"|'([^']*)')/g;

/** Reads an SVG text without a DOM, so that it also works in workers. Text between tags is skipped. */
export function parseMarkup(svg: string): Markup {
  const top: Element = { tag: '', attributes: {}, children: [] };
  const ids = new Map<string, Element>();
  const open = [top];
  for (const [, closing, tag, rest, empty] of svg.matchAll(tags)) {
    if (!tag) continue;
    if (closing) {
      if (open.length > 1) open.pop();
      continue;
    }
    const attributes: Record<string, string> = {};
    for (const [, name, double, single] of rest.matchAll(attribute)) attributes[name] = double ?? single;
    const element: Element = { tag, attributes, children: [] };
    open[open.length - 1].children.push(element);
    if (attributes.id && !ids.has(attributes.id)) ids.set(attributes.id, element);
    if (!empty) open.push(element);
  }
  const root = top.children.find(({ tag }) => tag === 'svg');
  if (!root) throw new Error(`No <svg> in a picture: ${svg.slice(0, 80)}`);
  return { root, ids };
}
