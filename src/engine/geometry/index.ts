// `clipping.ts` and `growing.ts` are left out: their library is large, and only the games that clip shall load it.
export { convexParts } from './convexParts';
export { alongWay, distance, lengthOf, type Spot } from './places';
export {
  area,
  pointInPolygon,
  polygonsMeet,
  rectCorners,
  segmentMeetsPolygon,
  segmentMeetsRect,
  signedArea,
} from './polygons';
export { angleOf, distanceToLine, distanceToSegment, segmentsMeet, thinned } from './segments';
export {
  boxMeetsCircle,
  circlesMeet,
  distanceToRect,
  entryInto,
  polygonMeetsCircle,
  rectHolds,
  rectsMeet,
  type TurnedBox,
} from './shapes';
export { triangulate } from './triangulate';
