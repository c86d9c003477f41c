import { assign, Component, type Graphics, type Node } from '../../../../engine';
import { RigidBody } from '../../../../engine/physics';

/** Whatever has a cable that ends in a plug. Control points and graphics lie in one space. */
export abstract class Cabled extends Component {
  crtlNodeArr: Node[] = [];
  graphic?: Graphics;
  chaTouNode?: Node;

  override update(): void {
    this.drawLine();
    this.refreshRigBodyPos();
  }

  /** The rim has the pen's colour, the core its fill colour. */
  drawLine(): void {
    const { graphic: pen, crtlNodeArr } = this;
    if (!pen) return;
    const { strokeColor, lineWidth } = pen;
    pen.clear();
    for (const isCore of [false, true]) {
      if (isCore) assign(pen, { strokeColor: pen.fillColor, lineWidth: lineWidth - 6 });
      for (const [i, { x, y }] of crtlNodeArr.entries()) pen[i ? 'lineTo' : 'moveTo'](x, y);
      pen.stroke();
    }
    assign(pen, { strokeColor, lineWidth });
  }

  refreshRigBodyPos(): void {
    for (const end of [this.crtlNodeArr[0], this.chaTouNode]) end?.get(RigidBody)?.sync();
  }
}

/** Keeps a list of what is plugged in: each at most once, in order of arrival. */
export function register<T>(list: T[], isIn: boolean, one: T): void {
  const at = list.indexOf(one);
  if (isIn && at < 0) list.push(one);
  if (!isIn && at >= 0) list.splice(at, 1);
}
