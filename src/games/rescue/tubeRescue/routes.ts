import { DataUtil } from '../../../core/services/DataUtil';
import { neighbour, numberOf, openings, wayThrough } from './flow';
import { type Pipe, side, TubeItemRotaType, TubeItemType, TubeOutDirType } from './TubeDef';

export type Laid = Pipe & { cell: number };

/** A way for the water: the pipes that it runs through, and where it leaves the last one. */
export interface Route {
  pipes: readonly Laid[];
  /** Those of them that the player has to lay. */
  loose: readonly Laid[];
  cell: number;
  dir: TubeOutDirType;
}

export const shapes = [TubeItemType.双向, TubeItemType.四项].flatMap((type) =>
  openings[type].map((_, i): Pipe => ({ type, rota: i + 1 })),
);

/** Every way from the tap that takes at most so many loose pipes. */
export function routesOf(wall: readonly string[], fixed: readonly Laid[], most: number): Route[] {
  const signs = wall.join('');
  const routes: Route[] = [];
  const go = (route: Route): void => {
    const { pipes, loose, dir } = route;
    const next = neighbour(DataUtil.getMatrixXY(side, route.cell), dir);
    const cell = next ? numberOf(next) : -1;
    const isOpen = signs[cell] === '.' && !pipes.some((pipe) => pipe.cell === cell);
    const there = fixed.find((pipe) => pipe.cell === cell);
    const out = ({ type, rota }: Pipe) => wayThrough(type, rota, dir);
    if (isOpen && there && out(there)) {
      go({ pipes: [...pipes, there], loose, cell, dir: out(there) });
      return;
    }
    routes.push(route);
    if (!isOpen || there || loose.length === most) return;
    for (const shape of shapes.filter(out)) {
      const pipe = { ...shape, cell };
      go({ pipes: [...pipes, pipe], loose: [...loose, pipe], cell, dir: out(shape) });
    }
  };
  go({ pipes: [], loose: [], cell: signs.indexOf('T'), dir: TubeOutDirType.Right });
  return routes;
}

/** How many double taps bring a pipe to that orientation. */
export const turnsTo = ({ type, rota }: Pipe, goal: number) => (goal - rota + 4) % openings[type].length;

const serves = (pipe: Pipe, need: Pipe) =>
  pipe.type === need.type && (pipe.turns === TubeItemRotaType.可任意旋转 || turnsTo(pipe, need.rota) <= pipe.turns!);

/** Whether each need can be given a pipe of its own. */
export function canLay([need, ...rest]: readonly Pipe[], stock: readonly Pipe[]): boolean {
  return !need || stock.some((pipe, i) => serves(pipe, need) && canLay(rest, stock.toSpliced(i, 1)));
}
