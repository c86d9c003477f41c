import type { Drawing } from './boards';

/** Each level has a place of its own, and a thought of its own. */
export const circlePlans: readonly Drawing[] = [
  {
    idea: 'a garden: its gaps are closed one by one',
    hint: '先关上圈出的缺口，\n它走到哪个缺口，就关哪个！',
    isGuided: true,
    rows: `
      . . . . . . .
       . . # # . . .
      . . # . . # .
       . * . @ . # .
      . . # . . # .
       . . # # . . .
      . . . . . . .`,
  },
  {
    idea: 'a starfish: the shortest arm first',
    hint: '最短的路最急，\n先堵圈出的那一格！',
    rows: `
      # # # . . # #
       # # # * # # #
      . . . @ . . .
       . # . . # # #
      # # . # . # #
       # . # # . # #
      # . . # . . #`,
  },
  {
    idea: 'a corner: a step ahead of it, not beside it',
    hint: '别贴着它堵，\n先堵圈出的那一格，拦在前头！',
    rows: `
      . . . . . . .
       . . . . . . .
      . . . # # # .
       . . # @ . . .
      . . . # . * .
       . . . # . . .
      . . . . . . .`,
  },
  {
    idea: 'a thicket: driven to its narrow side',
    hint: '树丛右边太宽，\n先堵圈出的那一格，把它赶到窄的一边！',
    rows: `
      . . . . . . .
       . # . . . . .
      . # . # # . .
       . . # # # . .
      . # . # # . .
       . . . @ * . .
      . # . # # . .`,
  },
  {
    idea: 'a smile: the middle of the mouth first',
    hint: '两边嘴角都能跑，\n先堵正中圈出的那一格！',
    rows: `
      # # # # # # # #
       # . # # # . # #
      # # # # # # # #
       # # # @ # # # #
      . # . . . . # .
       . . . * . . . #
      # . . . . . . #`,
  },
  {
    idea: 'a meadow: a chase',
    hint: '开阔的地方要抢先一步，\n先堵圈出的那一格！',
    rows: `
      . # . . . # .
       . . # . . . .
      # . . . . # .
       . # @ . # . .
      . . * # . . #
       . . . . . . #
      # . . . . . .`,
  },
  {
    idea: 'an hourglass: one half is made safe, then the other',
    hint: '上下都敞得很开，\n先堵圈出的那一格，守住上面！',
    rows: `
      # . . . . . #
       # # . * . # #
      # # # . . # #
       # # # @ # # #
      # # # . . # #
       # # . . . # #
      # # . . . . #`,
  },
  {
    idea: 'a crossroads: both sides look alike, but one has more ways out',
    hint: '左右看着差不多，\n右边挨着的红格更多，先堵圈出的那一格！',
    rows: `
      . . . . . . .
       . # . . # . .
      . . # . # . .
       . . . @ * . .
      . . # . # . .
       . # . . # . .
      . . . . . . .`,
  },
  {
    idea: 'parked scooters: one block for two ways out',
    hint: '圈出的那一格连着两条路，\n堵一格就断了两条！',
    rows: `
      . . . . . . .
       . O . . . . .
      . . . # O . .
       . # . * . . .
      . # @ . . . .
       . # # . # O .
      . O . . # . .
       . . # . . . .`,
  },
  {
    idea: 'a pinwheel: the near wing is guarded from afar, then the other',
    hint: '两边像风车一样敞开，\n先堵圈出的那一格，再守另一边！',
    rows: `
      . . . . . . .
       . . . . # . .
      . . O # . * .
       . # # @ . . .
      . . . . # # .
       . . . # O . .
      . . # . . . .
       . . . . . . .`,
  },
];
