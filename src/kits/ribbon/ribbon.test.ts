/*
 * Checks ribbon geometry as plain numbers. Short lines go through the mesh tools or a
 * GraphicSprite on the stage, and the resulting corners, picture coordinates and triangle indices
 * are compared.
 */
import { expect, test } from 'vitest';
import { component, MeshSprite, node, type Point, stage } from '../../engine';
import { GraphicSprite } from './GraphicSprite';
import { type MeshData, PLCMeshTool } from './PLCMeshTool';
import { RCMeshTool } from './RCMeshTool';

const mesh = (): MeshData => ({ x: [], y: [], nu: [], nv: [], triangles: [] });
const line = (...numbers: number[]): Point[] =>
  Array.from({ length: numbers.length / 2 }, (_, i) => ({ x: numbers[2 * i], y: numbers[2 * i + 1] }));

test('a ribbon has two corners for each point, and grows with its progress', () => {
  const straight = mesh();
  PLCMeshTool.setVertexData(straight, line(0, 0, 10, 0), 1, 4);
  expect(straight).toEqual({
    x: [0, 0, 10, 10],
    y: [2, -2, 2, -2],
    nu: [0, 0, 1, 1],
    nv: [0, 1, 0, 1],
    triangles: [0, 2, 1, 2, 1, 3],
  });
  const ten = Array.from({ length: 10 }, (_, i) => ({ x: 10 * i, y: 0 }));
  const part = mesh();
  // Progress counts whole points, rounded down: 0.15 of ten leaves one, too few for a ribbon,
  // while 0.25 leaves two, so four corners and a picture that ends at 0.25.
  expect(PLCMeshTool.setVertexData(part, ten, 0.15, 4)).toBeNull();
  expect(part.x).toEqual([]);
  PLCMeshTool.setVertexData(part, ten, 0.25, 4);
  expect([part.x.length, part.nu.at(-1)]).toEqual([4, 0.25]);
});

test('a cut rope keeps its corners and leaves the gap open; points on one spot spoil nothing', () => {
  const cut = mesh();
  // The gap is the stretch of no length between the two equal points. Its direction counts as 0
  // instead of 0 / 0, so no NaN reaches the corners; the third stretch starts at corner 4.
  RCMeshTool.setVertexData2(cut, line(0, 0, 10, 0, 10, 0, 10, 10), 1, 4, 1);
  expect([cut.x.length, cut.triangles]).toEqual([8, [0, 2, 1, 2, 1, 3, 4, 6, 5, 6, 5, 7]]);
  expect([...cut.x, ...cut.y, ...cut.nu].every(Number.isFinite)).toBe(true);
});

test('a band follows its normals and draws no closed line', () => {
  stage.reset();
  const band = node('band', { size: [20, 30] }, [component(MeshSprite), component(GraphicSprite)]);
  stage.root.add(band);
  const sprite = band.get(GraphicSprite)!;
  const up = { x: 0, y: 1 };
  // The node is 20 wide, so the stretches of 20 and 40 end at 1 and 3 pictures.
  sprite.stroke(line(0, 0, 20, 0, 60, 0), [up, up, up]);
  expect([sprite.vertices.nu, sprite.vertices.y.slice(0, 4)]).toEqual([
    [0, 0, 1, 1, 1, 1, 3, 3],
    [-15, 15, -15, 15],
  ]);
  const drawn = sprite.sprite.version;
  // The last point equals the first, so stroke empties the lists but returns before markDirty.
  sprite.stroke(line(0, 0, 20, 0, 0, 0), [up, up, up]);
  expect(sprite.vertices.x).toEqual([]);
  // The old band stays in sight.
  expect(sprite.sprite.version).toBe(drawn);
});
