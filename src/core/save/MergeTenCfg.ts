/** What the make-ten challenge costs, how it is dealt and how its scores are judged. */
export const MergeTenCfg = {
  config: {
    /** Seconds of one game. */
    gameTimer: 120,
    /** Tips and shuffles that one game allows. */
    tipTime: 3,
    washTime: 2,
    /** Play times are gained only below this. */
    playLimit: 3,
    /** Videos that buy unlimited play. */
    buffVideoTime: 3,
    /** Seconds of unlimited play. */
    buffCool: 6 * 3600,
    /** Scores, and the percentage of players that each of them beats; the last entry is for all above. */
    defeatCaltList: [10, 20, 30, 40, 50, 60, 70, 80, 90, 100, 120, 140, 160],
    defeatShowList: [3, 8, 15, 25, 36, 48, 60, 71, 80, 87, 93, 97, 99, 100],
  },
  /** Sets of 168 tiles: `main[v]` of each number v, and one of each in `ramain`. Each adds up to whole tens. */
  numberGen: [
    { main: [0, 18, 18, 18, 18, 18, 18, 18, 18, 18], ramain: [1, 2, 3, 4, 5, 5] },
    { main: [0, 22, 21, 20, 19, 18, 18, 17, 16, 15], ramain: [1, 9] },
    { main: [0, 24, 22, 20, 18, 16, 18, 17, 16, 15], ramain: [3, 7] },
  ],
};
