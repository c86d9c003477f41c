/*
 * Gives each level its walker by going round the list: place 1 is the pig, place 11 the hamster,
 * and place 12 the pig again. Places count from 1.
 */
import { bear } from '../../../art/figures/cast/bear';
import { boy } from '../../../art/figures/cast/boy';
import { cat } from '../../../art/figures/cast/cat';
import { dog } from '../../../art/figures/cast/dog';
import { girl } from '../../../art/figures/cast/girl';
import { hamster } from '../../../art/figures/cast/hamster';
import { koala } from '../../../art/figures/cast/koala';
import { monkey } from '../../../art/figures/cast/monkey';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';

/**
 * The order decides who walks where, so inserting or removing an entry changes the walker of later
 * levels.
 */
const walkers = [
  [pig, '小猪'],
  [rabbit, '小兔'],
  [boy, '男孩'],
  [panda, '熊猫'],
  [cat, '小猫'],
  [monkey, '小猴'],
  [girl, '女孩'],
  [dog, '小狗'],
  [koala, '考拉'],
  [bear, '小熊'],
  [hamster, '仓鼠'],
] as const;

/** The figure and the name of who walks in a level. */
export const walkerOf = (place: number) => walkers[(place - 1) % walkers.length];
