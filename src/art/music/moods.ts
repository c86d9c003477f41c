/** Moods of the music; the last three colour one of the others. */
export const moods = [
  'menu',
  'calm',
  'tense',
  'duel',
  'festive',
  'classic',
  /** Calm, on a zither. */
  'zither',
  /** Calm, in the murmur of a market. */
  'market',
  /** Tense and slow, with a heartbeat. */
  'dread',
] as const;
export type Mood = (typeof moods)[number];

const BY_NAME = new Map<string, Mood>(
  Object.entries({
    groundbgm: 'menu',
    背景音乐: 'calm',
    zhongyi_bgm: 'zither',
    'cutMaster/sound/bgm': 'market',
    kongbubgm: 'dread',
    主音乐: 'festive',
    bgm2: 'festive',
    Bgm: 'classic',
  }),
);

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

/** These games bring a tune of another name; asked for "bgm", they leave alone what plays. */
const WITHOUT = ['cutMaster', 'cutPaving', 'pavingShot'];

/**
 * The mood of the music that a game calls by this name, alone or with its folders ("lineHome/res/sound/bgm"); `folder`
 * is the game's own where the name doesn't tell it. Nothing for names that are no music, or none
 * that the game has.
 */
export function moodOf(name: string, folder?: string): Mood | undefined {
  const parts = name.slice(name.indexOf('://') + 1).split('/');
  const last = parts[parts.length - 1];
  const known = BY_NAME.get(parts.slice(-3).join('/')) ?? BY_NAME.get(last);
  if (known || last !== 'bgm') return known;
  const places = folder ? [folder] : parts;
  if (places.some((place) => WITHOUT.includes(place))) return undefined;
  return BY_FOLDER.find(([, folders]) => folders.split(' ').some((one) => places.includes(one)))?.[0] ?? 'calm';
}
