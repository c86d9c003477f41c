/*
 * Words the solution from the first accepted order, one colour per painter, with a place in front
 * where two share a colour.
 */
import { paints } from '../painting/paints';
import { type DyeBoard, endsOf, type Stroke } from './strokes';

/** Where a painter waits, if another one has his colour. */
function whereabouts(own: Stroke, strokes: readonly Stroke[]): string {
  const twin = strokes.find((other) => other !== own && other.paint === own.paint);
  if (!twin) return '';
  // The longer distance decides: 300 to the left and 50 down gives "左边". Here y grows downwards,
  // so a negative dy is above.
  const [[here], [there]] = [endsOf(own), endsOf(twin)];
  const [dx, dy] = [here.x - there.x, here.y - there.y];
  if (Math.abs(dx) > Math.abs(dy)) return dx < 0 ? '左边' : '右边';
  return dy < 0 ? '上方' : '底部';
}

const painterNames = ({ strokes, orders }: DyeBoard): string[] =>
  orders[0].map((id) => whereabouts(strokes[id - 1], strokes) + paints[strokes[id - 1].paint].word);

/** "上方蓝、红" */
export const shortAnswer = (board: DyeBoard): string => painterNames(board).join('、');

/** "上方蓝色、红色" */
export const fullAnswer = (board: DyeBoard): string => `${painterNames(board).join('色、')}色`;
