import { paints } from '../painting/paints';
import { type DyeBoard, endsOf } from './strokes';

/** "蓝、红" */
export const shortAnswer = ({ strokes, orders }: DyeBoard): string =>
  orders[0].map((id) => paints[strokes[id - 1].paint].word).join('、');

/** "上方蓝色、红色": of two painters of one colour it says where the right one waits. */
export const fullAnswer = ({ strokes, orders }: DyeBoard): string =>
  orders[0]
    .map((id) => {
      const own = strokes[id - 1];
      const colour = `${paints[own.paint].word}色`;
      const twin = strokes.find((other) => other !== own && other.paint === own.paint);
      if (!twin) return colour;
      const [[here], [there]] = [endsOf(own), endsOf(twin)];
      const [dx, dy] = [here.x - there.x, here.y - there.y];
      if (Math.abs(dx) > Math.abs(dy)) return (dx < 0 ? '左边' : '右边') + colour;
      return (dy < 0 ? '上方' : '底部') + colour;
    })
    .join('、');
