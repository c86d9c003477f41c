/*
 * Pairs each figure that chases with the one it chases and gives the texts what they need to tell
 * of both. A row joins two figures of the shared cast with their Chinese names, a picture of the
 * chased one and a string of three characters. The icons are imported with `?raw`, so `face` holds
 * SVG markup as text.
 */
import astronaut from '~icons/fluent-emoji-flat/astronaut?raw';
import cat from '~icons/fluent-emoji-flat/cat-face?raw';
import child from '~icons/fluent-emoji-flat/child?raw';
import chick from '~icons/fluent-emoji-flat/front-facing-baby-chick?raw';
import girl from '~icons/fluent-emoji-flat/girl?raw';
import hamster from '~icons/fluent-emoji-flat/hamster?raw';
import monkey from '~icons/fluent-emoji-flat/monkey-face?raw';
import mouse from '~icons/fluent-emoji-flat/mouse-face?raw';
import ninja from '~icons/fluent-emoji-flat/ninja?raw';
import oldMan from '~icons/fluent-emoji-flat/old-man?raw';
import panda from '~icons/fluent-emoji-flat/panda?raw';
import penguin from '~icons/fluent-emoji-flat/penguin?raw';
import pig from '~icons/fluent-emoji-flat/pig-face?raw';
import prince from '~icons/fluent-emoji-flat/prince?raw';
import princess from '~icons/fluent-emoji-flat/princess?raw';
import rabbit from '~icons/fluent-emoji-flat/rabbit-face?raw';
import raccoon from '~icons/fluent-emoji-flat/raccoon?raw';
import student from '~icons/fluent-emoji-flat/student?raw';
import technologist from '~icons/fluent-emoji-flat/technologist?raw';
import * as who from '../../../../art/figures/cast';

/** Who is after whom, with the names that texts call them by. */
export interface Cast {
  chaser: who.CastFigure;
  chaserName: string;
  chased: who.CastFigure;
  /**
   * Belongs to the row and not to the figure: `who.cat` is 猫 where it chases and 小猫 where it is
   * chased.
   */
  chasedName: string;
  /** Of the chased one, for its house. */
  face: string;
  /** In one character each: who chases, who is chased, and what that one likes to eat. */
  shortNames: string;
}

/**
 * Goes by position alone. Both figures share one type, and the last three arguments are all
 * strings, so a swapped pair still compiles.
 */
const cast = (
  chaser: who.CastFigure,
  chaserName: string,
  chased: who.CastFigure,
  chasedName: string,
  face: string,
  shortNames: string,
): Cast => ({
  chaser,
  chaserName,
  chased,
  chasedName,
  face,
  shortNames,
});

/**
 * `shortNames` is read by place: in 虎猪菜 the tiger chases, the pig is chased and 菜 is its food. The
 * characters need not begin the full names, or even occur in them: 白熊 and 企鹅 give 熊鹅, and 幽灵 is
 * shortened to 鬼.
 */
export const casts: readonly Cast[] = [
  cast(who.tiger, '老虎', who.pig, '小猪', pig, '虎猪菜'),
  cast(who.fox, '狐狸', who.chick, '小鸡', chick, '狐鸡米'),
  cast(who.cat, '猫', who.mouse, '老鼠', mouse, '猫鼠酪'),
  cast(who.polarBear, '白熊', who.penguin, '企鹅', penguin, '熊鹅鱼'),
  cast(who.ogre, '妖怪', who.princess, '公主', princess, '妖女糕'),
  cast(who.lion, '狮子', who.monkey, '猴子', monkey, '狮猴蕉'),
  cast(who.wolf, '灰狼', who.rabbit, '兔子', rabbit, '狼兔萝'),
  cast(who.wizard, '巫师', who.girl, '女孩', girl, '巫女糕'),
  cast(who.bear, '棕熊', who.hamster, '仓鼠', hamster, '熊鼠米'),
  cast(who.ghost, '幽灵', who.student, '学生', student, '鬼生糕'),
  cast(who.dog, '狗', who.cat, '小猫', cat, '狗猫鱼'),
  cast(who.policeman, '警察', who.ninja, '忍者', ninja, '警忍糕'),
  cast(who.troll, '巨魔', who.prince, '王子', prince, '魔王糕'),
  cast(who.clown, '小丑', who.child, '小孩', child, '丑孩糕'),
  cast(who.alien, '外星人', who.astronaut, '宇航员', astronaut, '外宇糕'),
  cast(who.goblin, '天狗', who.oldMan, '爷爷', oldMan, '狗爷糕'),
  cast(who.detective, '侦探', who.raccoon, '浣熊', raccoon, '探熊糕'),
  cast(who.zombie, '僵尸', who.panda, '熊猫', panda, '尸猫菜'),
  cast(who.robot, '机器人', who.technologist, '博士', technologist, '机博糕'),
];
