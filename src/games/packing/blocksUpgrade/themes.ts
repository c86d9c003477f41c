/** What a block of a level is called, and its picture in the common set. */
export interface LevelName {
  readonly name: string;
  readonly icon: string;
}

const chain = (...names: [name: string, icon: string][]): LevelName[] => names.map(([name, icon]) => ({ name, icon }));

const creatures = chain(
  ['幽灵', 'ghost'],
  ['小怪', 'alien-monster'],
  ['南瓜', 'jack-o-lantern'],
  ['章鱼', 'octopus'],
  ['雪人', 'snowman'],
  ['外星人', 'alien'],
  ['机器人', 'robot'],
  ['妖精', 'goblin'],
  ['巨魔', 'ogre'],
  ['石像', 'moai'],
  ['恐龙', 't-rex'],
  ['独角兽', 'unicorn'],
  ['神龙', 'dragon-face'],
);

const jobs = chain(
  ['学生', 'student'],
  ['农夫', 'farmer'],
  ['厨师', 'cook'],
  ['技工', 'mechanic'],
  ['工人', 'factory-worker'],
  ['老师', 'teacher'],
  ['画家', 'artist'],
  ['歌手', 'singer'],
  ['警察', 'police-officer'],
  ['医生', 'health-worker'],
  ['法官', 'judge'],
  ['飞行员', 'pilot'],
  ['宇航员', 'astronaut'],
);

const animals = chain(
  ['鼠', 'mouse-face'],
  ['兔', 'rabbit-face'],
  ['猫', 'cat-face'],
  ['狗', 'dog-face'],
  ['羊', 'ewe'],
  ['猪', 'pig-face'],
  ['鹿', 'deer'],
  ['马', 'horse-face'],
  ['牛', 'cow-face'],
  ['熊', 'bear'],
  ['狮', 'lion'],
  ['虎', 'tiger-face'],
  ['象', 'elephant'],
  ['鲸', 'spouting-whale'],
  ['龙', 'dragon-face'],
);

/** The names of a stage's levels, six stages to a theme. */
export const namesOf = (stage: number, levels: number): LevelName[] =>
  [creatures, jobs, animals][Math.floor((stage - 1) / 6)].slice(0, levels);
