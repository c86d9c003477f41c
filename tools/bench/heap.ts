import type { CDPSession } from 'playwright-core';

/** Bytes that a page holds, by what they are. */
export type Heap = ReadonlyMap<string, number>;

interface Snapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[], ...unknown[]] } };
  nodes: number[];
  strings: string[];
}

/**
 * What is left after a forced collection. Code that the browser has compiled doesn't count: it makes more of it for
 * minutes, without the game holding anything.
 */
export async function heapOf(session: CDPSession): Promise<Heap> {
  const chunks: string[] = [];
  const take = ({ chunk }: { chunk: string }) => chunks.push(chunk);
  session.on('HeapProfiler.addHeapSnapshotChunk', take);
  await session.send('HeapProfiler.collectGarbage');
  await session.send('HeapProfiler.takeHeapSnapshot', { reportProgress: false });
  session.off('HeapProfiler.addHeapSnapshotChunk', take);
  const { snapshot, nodes, strings } = JSON.parse(chunks.join('')) as Snapshot;
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, name, size] = ['type', 'name', 'self_size'].map((field) => fields.indexOf(field));
  const heap = new Map<string, number>();
  for (let at = 0; at < nodes.length; at += fields.length) {
    const kind = types[0][nodes[at + type]];
    if (kind === 'code') continue;
    const what = kind === 'object' || kind === 'native' ? strings[nodes[at + name]] : kind;
    heap.set(what, (heap.get(what) ?? 0) + nodes[at + size]);
  }
  return heap;
}

export const sizeOf = (heap: Heap): number => [...heap.values()].reduce((sum, size) => sum + size, 0);

/** What has grown most, for whoever looks for the cause. */
export function mostGrown(before: Heap, after: Heap): string {
  const growth = [...after].map(([what, size]) => ({ what, bytes: size - (before.get(what) ?? 0) }));
  return growth
    .sort((a, b) => b.bytes - a.bytes)
    .slice(0, 5)
    .map(({ what, bytes }) => `${what} ${Math.round(bytes / 1000)} KB`)
    .join(', ');
}
