/*
 * Gives the levels of a board their names and pictures. The three chains hold them in the order in
 * which blocks grow; namesOf picks a chain by the stage and cuts it to the number of levels, so a
 * stage uses the first names of its theme. Moving an entry therefore changes what the shorter
 * stages end with. A chain with fewer names than levels gives a shorter list, without an error.
 */
import alien from '~icons/fluent-emoji-flat/alien?raw';
import alienMonster from '~icons/fluent-emoji-flat/alien-monster?raw';
import artist from '~icons/fluent-emoji-flat/artist?raw';
import astronaut from '~icons/fluent-emoji-flat/astronaut?raw';
import bear from '~icons/fluent-emoji-flat/bear?raw';
import catFace from '~icons/fluent-emoji-flat/cat-face?raw';
import cook from '~icons/fluent-emoji-flat/cook?raw';
import cowFace from '~icons/fluent-emoji-flat/cow-face?raw';
import deer from '~icons/fluent-emoji-flat/deer?raw';
import dogFace from '~icons/fluent-emoji-flat/dog-face?raw';
import dragonFace from '~icons/fluent-emoji-flat/dragon-face?raw';
import elephant from '~icons/fluent-emoji-flat/elephant?raw';
import ewe from '~icons/fluent-emoji-flat/ewe?raw';
import factoryWorker from '~icons/fluent-emoji-flat/factory-worker?raw';
import farmer from '~icons/fluent-emoji-flat/farmer?raw';
import ghost from '~icons/fluent-emoji-flat/ghost?raw';
import goblin from '~icons/fluent-emoji-flat/goblin?raw';
import healthWorker from '~icons/fluent-emoji-flat/health-worker?raw';
import horseFace from '~icons/fluent-emoji-flat/horse-face?raw';
import jackOLantern from '~icons/fluent-emoji-flat/jack-o-lantern?raw';
import judge from '~icons/fluent-emoji-flat/judge?raw';
import lion from '~icons/fluent-emoji-flat/lion?raw';
import mechanic from '~icons/fluent-emoji-flat/mechanic?raw';
import moai from '~icons/fluent-emoji-flat/moai?raw';
import mouseFace from '~icons/fluent-emoji-flat/mouse-face?raw';
import octopus from '~icons/fluent-emoji-flat/octopus?raw';
import ogre from '~icons/fluent-emoji-flat/ogre?raw';
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import pilot from '~icons/fluent-emoji-flat/pilot?raw';
import policeOfficer from '~icons/fluent-emoji-flat/police-officer?raw';
import rabbitFace from '~icons/fluent-emoji-flat/rabbit-face?raw';
import robot from '~icons/fluent-emoji-flat/robot?raw';
import singer from '~icons/fluent-emoji-flat/singer?raw';
import snowman from '~icons/fluent-emoji-flat/snowman?raw';
import spoutingWhale from '~icons/fluent-emoji-flat/spouting-whale?raw';
import student from '~icons/fluent-emoji-flat/student?raw';
import tRex from '~icons/fluent-emoji-flat/t-rex?raw';
import teacher from '~icons/fluent-emoji-flat/teacher?raw';
import tigerFace from '~icons/fluent-emoji-flat/tiger-face?raw';
import unicorn from '~icons/fluent-emoji-flat/unicorn?raw';
import { chain, type LevelName } from '../../../kits/slideMerge/art';

/**
 * Thirteen names for stages 1 to 6, as many as their longest boards need. Stage 1 has 8 levels and
 * ends at the goblin; stage 2 has 13 and reaches the dragon.
 */
const creatures = chain(
  ['幽灵', ghost],
  ['小怪', alienMonster],
  ['南瓜', jackOLantern],
  ['章鱼', octopus],
  ['雪人', snowman],
  ['外星人', alien],
  ['机器人', robot],
  ['妖精', goblin],
  ['巨魔', ogre],
  ['石像', moai],
  ['恐龙', tRex],
  ['独角兽', unicorn],
  ['神龙', dragonFace],
);

/**
 * For stages 7 to 12. Stage 7 has 3 levels and ends at the cook, stage 9 has 4 and ends at the
 * mechanic; the 13 of stage 8 lead to the astronaut.
 */
const jobs = chain(
  ['学生', student],
  ['农夫', farmer],
  ['厨师', cook],
  ['技工', mechanic],
  ['工人', factoryWorker],
  ['老师', teacher],
  ['画家', artist],
  ['歌手', singer],
  ['警察', policeOfficer],
  ['医生', healthWorker],
  ['法官', judge],
  ['飞行员', pilot],
  ['宇航员', astronaut],
);

/**
 * For stages 13 to 18, which go up to 15 levels and so need the longest chain. Stage 13 ends at
 * the cat, stage 14 at the whale. The dragon also closes the creatures, but a board takes its
 * names from one chain, so the two never meet.
 */
const animals = chain(
  ['鼠', mouseFace],
  ['兔', rabbitFace],
  ['猫', catFace],
  ['狗', dogFace],
  ['羊', ewe],
  ['猪', pigFace],
  ['鹿', deer],
  ['马', horseFace],
  ['牛', cowFace],
  ['熊', bear],
  ['狮', lion],
  ['虎', tigerFace],
  ['象', elephant],
  ['鲸', spoutingWhale],
  ['龙', dragonFace],
);

/** The names of a stage's levels, six stages to a theme. */
export const namesOf = (stage: number, levels: number): LevelName[] =>
  [creatures, jobs, animals][Math.floor((stage - 1) / 6)].slice(0, levels);
