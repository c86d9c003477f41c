/** What the make-ten challenge costs and how its scores are judged. */
export const MergeTenCfg = {
  config: {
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
};
