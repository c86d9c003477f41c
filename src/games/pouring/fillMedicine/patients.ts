/*
 * Lists the patients with their figures and lines; level.ts walks through them in order and starts
 * again after the last. The complaint opens the level and the thanks close it. The remaining two
 * lines take turns with general remarks when the total is too small or too large.
 */
import type { CastFigure } from '../../../art/figures/build/castFigure';
import { bandaged } from '../../../art/figures/cast/bandaged';
import { cold } from '../../../art/figures/cast/cold';
import { dizzy } from '../../../art/figures/cast/dizzy';
import { feverish } from '../../../art/figures/cast/feverish';
import { hot } from '../../../art/figures/cast/hot';
import { masked } from '../../../art/figures/cast/masked';
import { nauseated } from '../../../art/figures/cast/nauseated';
import { sleepy } from '../../../art/figures/cast/sleepy';
import { sneezing } from '../../../art/figures/cast/sneezing';
import { weary } from '../../../art/figures/cast/weary';
import type { Ailment } from '../../../art/sound/ailments';

/**
 * The ailment is also part of the sound names daiji_ and end_ in level.ts, so a new one needs both
 * sounds.
 */
type Patient = [ailment: Ailment, figure: CastFigure, complaint: string, thanks: string, little: string, much: string];

/**
 * The order decides which level a patient appears in: the first comes at 11001 and again at 11011.
 */
export const patients: readonly Patient[] = [
  ['ganmao', sneezing, '阿嚏！我感冒了', '鼻子通啦！', '阿嚏！还不够', '太多了，阿嚏！'],
  ['fashao', feverish, '大夫，我发烧了', '烧退啦！', '这点退不了烧', '多了，会变冰棍的'],
  ['dieda', bandaged, '哎哟，撞到头了', '一点都不疼了！', '不够，还是疼', '多了，包没那么大'],
  ['fanwei', nauseated, '我吃坏肚子了', '又能吃三碗饭了！', '少了，肚子还在叫', '太多了，喝不下'],
  ['shimian', sleepy, '三天没睡好了', '今晚能睡好觉了！', '少了，还得数羊', '多了，会睡到明年'],
  ['zhongshu', hot, '好热，我中暑了', '真凉快！', '不够，还在冒汗', '多了，会着凉的'],
  ['kesou', masked, '咳咳，咳个不停', '可以唱歌啦！', '咳咳，再来点', '咳咳，太多了'],
  ['touyun', dizzy, '房子怎么在转？', '房子不转啦！', '少了，还在转', '多了，要反着转了'],
  ['shouhan', cold, '好冷，冻僵了', '全身暖洋洋！', '不够，还在发抖', '多了，会上火的'],
  ['pilao', weary, '累得走不动了', '浑身都是劲！', '少了，还是没力气', '多了，会停不下来'],
];
