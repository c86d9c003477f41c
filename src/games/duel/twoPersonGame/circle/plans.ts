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
    idea: 'a lake: one side is shut, so it has to go round',
    hint: '堵上圈出的那一格，\n它就只能绕着湖跑！',
    rows: `
      . . # # . . .
       . . . . . # .
      . . . # # . .
       . . # O # . .
      . . . # # . .
       . . * @ . . .
      . . . # # # #`,
  },
  {
    idea: 'a smile: the middle of the mouth first',
    hint: '两边嘴角都能跑，\n先堵正中圈出的那一格！',
    rows: `
      # # # # # # # #
       # O # # # O # #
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
    idea: 'a pen: the meadow is shut, so it has to go in',
    hint: '左边太宽，先堵圈出的那一格，\n把它赶进右边的院子！',
    rows: `
      . . . . . . .
       . . # . . # .
      . . # # . # .
       . * @ . . # .
      . . # # . . .
       . . # # . O .
      . . . . . . .`,
  },
  {
    idea: 'fishing holes: one block for two ways out',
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
    idea: 'a castle: a well with two ways to it, then the gate and the battlements',
    hint: '先堵井边圈出的那一格，\n城门和城垛，它到哪就守哪！',
    rows: `
      . # . # . # .
       # . . . . . .
      . . # # . # .
       . . . @ # # #
      # O * . # O #
       # # . . # # #
      # # . . . # #`,
  },
];
