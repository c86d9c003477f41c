/** Moods of the music; the last three colour one of the others. */
export type Mood =
  | 'menu'
  | 'calm'
  | 'tense'
  | 'duel'
  | 'festive'
  | 'classic'
  /** Calm, on a zither. */
  | 'zither'
  /** Calm, in the murmur of a market. */
  | 'market'
  /** Tense and slow, with a heartbeat. */
  | 'dread';

const BY_NAME: Record<string, Mood> = {
  groundbgm: 'menu',
  bgm: 'calm',
  背景音乐: 'calm',
  zhongyi_bgm: 'zither',
  'cutMaster/sound/bgm': 'market',
  kongbubgm: 'dread',
  主音乐: 'festive',
  bgm2: 'festive',
  Bgm: 'classic',
};

/** Folders of the games whose "bgm" is not calm. */
const BY_FOLDER: [Mood, string][] = [
  [
    'tense',
    // Ropes and rescues.
    'ropeCutRescue cutRopeRescue cutRopeWearMatch lifeJieMi untieRopeRescue pullRopeRescue gearRescue stayWireDesign ' +
      'moveRope powerSocket sharkRescue funnyDrawPin saveNewYearPig rescue digRescue saveGoal rescueAnimals ' +
      'saveAnimals DartBalloon tubeRescue airdropRescue containmentRescue eliminateRescue ' +
      // Against water, weight and the clock.
      'pipelineConnect onlineRescue connectPipe buildBlockPave mysterySolver hunterMan',
  ],
  [
    'duel',
    'endgameMaster burnBrain fillBox twoPersonGame aIChallenge ' +
      'fireFight sheepGun funnyShot ballSeparate funnyBallShoot soldierWar ball blockCollide',
  ],
  ['festive', 'chick pigArchCabbage catchCow'],
];

/**
 * The mood of the music that a game calls by this name, alone or with its folders ("lineHome/res/sound/bgm"); `folder`
 * is the game's own where the name doesn't tell it. Nothing for names that are no music.
 */
export function moodOf(name: string, folder?: string): Mood | undefined {
  const parts = name.slice(name.indexOf('://') + 1).split('/');
  const last = parts[parts.length - 1];
  const whole = BY_NAME[parts.slice(-3).join('/')];
  if (whole || last !== 'bgm') return whole ?? BY_NAME[last];
  const places = folder ? [folder] : parts;
  return BY_FOLDER.find(([, folders]) => folders.split(' ').some((one) => places.includes(one)))?.[0] ?? 'calm';
}
