import type { Drawing } from './boards';

/** Each level has a place of its own, and a thought of its own. */
export const circlePlans: readonly Drawing[] = [
  {
    idea: 'a round fence: the gate beside it first',
    hint: '它就在门边，先关上圈出的门，\n再看它摸向哪个门！',
    isGuided: true,
    rows: `
      . . . . . . .
       . . # # . . .
      . # . . . # .
       . . # # @ * .
      . # . . . # .
       . . # # . . .
      . . . . . . .`,
  },
  {
    idea: 'a sailing boat: a step ahead of it, not beside it',
    hint: '左边离红格最近，\n别贴着它堵，先堵圈出的那一格，拦在前头！',
    rows: `
      . . . . . . .
       . . # # . . .
      . * . # . . .
       . . @ . . . .
      . # # # # # .
       . # # # # . .
      . . . . . . .`,
  },
  {
    idea: 'a thicket: driven to its narrow side',
    hint: '蘑菇右边太宽，\n先堵圈出的那一格，把它赶到窄的一边！',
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
    idea: 'a snowflake: its gates are shut as it comes near',
    hint: '先堵圈出的那一格，\n它再摸向哪个口子，就关哪个！',
    foresight: 10,
    rows: `
      . . . . . . . . .
       . . # . . # . . .
      . . . # * # . . .
       . . . . . . . . .
      . # # . @ . # # .
       . . . . . . . . .
      . . . # . # . . .
       . . # . . # . . .
      . . . . . . . . .`,
  },
  {
    idea: 'a walled garden: its gates can wait, two ways meet below',
    hint: '往下的两条路都通到圈出的红格，\n堵一格就守住两条！',
    rows: `
      # # # . # # #
       # # . . # # #
      # . . O . . #
       # . . . . # #
      # . . . . . #
       # . # # . # #
      . . # @ # . .
       # . . . . # #
      # . . * . . #`,
  },
  {
    idea: 'a crossroads: both sides look alike, but one has more ways out',
    hint: '左右看着差不多，\n右边的岔路却更多，先堵圈出的那一格！',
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
    hint: '车旁也能溜走！它的两条路\n都挨着圈出的红格，堵一格就守住两条！',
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
    idea: 'a crab: away from its claws, towards the water',
    hint: '三条路里，圈出的那一格\n挨着的红格最多，先堵它！',
    rows: `
      . . . . . . . .
       . # . # . # . .
      . # . . . . # .
       . . . # . . . .
      . O # @ . # O .
       . . * # . . . .
      . . . . . . . .`,
  },
  {
    idea: 'a ring: the scooter in its middle is near everywhere',
    hint: '它迈一步就挨着车旁的红格！\n先堵圈出的那一格，再绕着车守！',
    rows: `
      # # # # # # # #
       # # . . . # # #
      # # . . . . # #
       . . . O . . . .
      # # . * . . # #
       # @ . # . # # #
      # # # . . # # #`,
  },
  {
    idea: 'a pinwheel: the near wing is guarded from afar, then the other',
    hint: '两边像风车一样敞开，\n先堵圈出的那一格，再看它往哪边去！',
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
