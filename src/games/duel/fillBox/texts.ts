/*
 * Picks the words of a level by its number, with the prefab's holes as the last criterion. The
 * first match wins: overhang, then stroke, then holes, then the plain words about the edge.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import levels from './levels.json';
import { isGirlAt, overhangOf, strokeLevels } from './runs';

function textsOf(level: number, prefabId: number) {
  const overhang = overhangOf(level);
  if (overhang)
    return {
      task: level === 1 ? '放路障保护它，格子外也能放' : '放好路障，一个也别放过去',
      gameTip:
        overhang === 'row' ? '最上面一行的上方，\n也是可以放路障的！' : '右上角那一格的上方，\n也是可以放路障的！',
    };
  const who = isGirlAt(level) ? '她' : '他';
  const edge = {
    task: `点格子圈住${who}，别让${who}到边上`,
    gameTip: `先堵住离边缘最近的缺口，\n别让${who}走到地图边缘！`,
  };
  // A stroke closes holes, too.
  if (strokeLevels.includes(level))
    return { ...edge, task: `按住一会儿再滑，一笔围住${who}`, gameAnswer: '按住一会儿，再一笔滑过去。' };
  // The lookup goes by prefab id, not by level number, and expects an entry for it; a missing or
  // empty holes list leaves the words about the edge.
  if (!(levels as Record<number, { holes?: readonly number[] }>)[prefabId].holes?.length) return edge;
  return { ...edge, task: `圈住${who}，别让${who}到边上或掉进洞`, gameAnswer: '洞堵不住，先堵它旁边的格子。' };
}

export const texts: LevelWords = (level, prefabId) => ({
  successTip: ['堵得漂亮，滴水不漏！', '围得严严实实！', '这下谁也过不去！', '每一步都堵在点子上！'],
  ...textsOf(level, prefabId),
});
