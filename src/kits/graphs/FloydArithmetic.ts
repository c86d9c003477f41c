export class FloydGraph {
  numVertexes = 0;
  arc: number[][] = [];

  static create(matrix: readonly (readonly number[])[], n: number): FloydGraph {
    const graph = new FloydGraph();
    FloydGraph.matrixToGraph(graph, matrix, n);
    return graph;
  }

  static matrixToGraph(graph: FloydGraph, matrix: readonly (readonly number[])[], n: number): void {
    console.log('查看邻接矩阵', matrix);
    graph.numVertexes = n;
    for (let i = 0; i < n; i++) {
      graph.arc[i] ??= [];
      for (let j = 0; j < n; j++) graph.arc[i][j] = matrix[i][j];
    }
  }
}

/** The shortest ways between all points of a small graph. After changes call `updateGraph`, then `floyd`. */
export class FloydArithmetic {
  /** The distance from i to j; infinite where no way leads there. */
  shortPathTable: number[][] = [];
  /** The point that follows i on the way to j. */
  pathMatirx: number[][] = [];

  constructor(public graph: FloydGraph) {}

  static create(matrix: readonly (readonly number[])[], n: number): FloydArithmetic {
    return new FloydArithmetic(FloydGraph.create(matrix, n));
  }

  updateGraph(matrix: readonly (readonly number[])[], n: number): this {
    FloydGraph.matrixToGraph(this.graph, matrix, n);
    return this;
  }

  floyd(): this {
    const { arc, numVertexes: n } = this.graph;
    const distance = arc.slice(0, n).map((row) => row.slice(0, n));
    const next = distance.map((row) => row.map((_, j) => j));
    for (let k = 0; k < n; k++) {
      for (let i = 0; i < n; i++) {
        for (let j = 0; j < n; j++) {
          const sum = distance[i][k] + distance[k][j];
          if (distance[i][j] <= sum) continue;
          distance[i][j] = sum;
          next[i][j] = next[i][k];
        }
      }
    }
    this.shortPathTable = distance;
    this.pathMatirx = next;
    return this;
  }

  /**
   * The points on a shortest way, both ends included. The way back is always the same way reversed.
   * Two points without a way between them come back as a pair; look at the distance first.
   */
  getPath(a: number, b: number): number[] {
    const low = Math.min(a, b);
    const high = Math.max(a, b);
    if (low === high || !(low in this.pathMatirx) || !(high in this.pathMatirx)) return [];
    const path = [low];
    console.log(' start: %d', low);
    while (path.at(-1) !== high) {
      path.push(this.pathMatirx[path.at(-1)!][high]);
      console.log(' -> %d', path.at(-1));
    }
    return a > b ? path.reverse() : path;
  }
}
