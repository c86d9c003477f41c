export type ThemeName = 'farm' | 'football' | 'christmas' | 'girl' | 'hero' | 'grandpa';

/** The list in its order: each stretch with its theme, and a word for each level, as `Plan` explains. */
const stretches: readonly (readonly [ThemeName, string])[] = [
  ['farm', 'R T L S bomb0 hammer1 portal0 rub0 lift0 F RT ram1 bomb1 S rub1 portal1 LR decoy1 lift1'],
  [
    'football',
    'R T L rub0 S TR drag0 LT stretch0 B walk1 RL rub1 SR stretch1 TL drag1 BT walk1 LS rub2 RT stretch1 TS drag2',
  ],
  ['christmas', 'T L gate0 S RB LF gate1 TR SL LR BT gate1 RS FT lift1'],
  ['football', 'gate1 SS rub2 TB walk2'],
  ['christmas', 'LB ST gate2 RBT FS'],
  ['football', 'stretch2 LTR drag2 SB gate2 RTL'],
  ['girl', 'LT SR BL lift1 RF gate1 LTR TS portal1 RB SS BTR lift2 gate2 RLT SL BR LTB TB SB'],
  ['hero', 'RL hammer2 bomb1 SRL ram2 portal2 rub2 decoy2 LTB bomb2'],
  ['grandpa', 'RS LB lift2 BLT gate3 BS RTL SLT portal2 RTB SS LST lift3 BTR gate3 BRT STR LBT RST LST'],
];

export const course = stretches.flatMap(([theme, words]) => words.split(' ').map((word) => ({ theme, word })));
