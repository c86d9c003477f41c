/** [column, row] */
type Cell = readonly [number, number];

/**
 * Cells count from 1, columns from the left and rows from the bottom, as in the wall lists of the
 * maps. The maps' test pairs the entries of data with its looks by index, so their order matters
 * as well as their ids.
 */
export interface LevelFile {
  readonly data: readonly {
    readonly id: number;
    /**
     * Equals the length of both lists below in each entry, for example 9, 9 and 9 for id 1. The
     * type doesn't tie them together, so adding a role means changing all three.
     */
    readonly role_count: number;
    /**
     * Lies in the opening of the map's outer wall: [22, 8] for id 1 is in the gap at columns 21
     * and 22, rows 6 to 10.
     */
    readonly finder_start_pos: Cell;
    /**
     * The covers of a map follow this order, so swapping two spots also swaps what hides there.
     */
    readonly all_pos: readonly Cell[];
    readonly all_role_start_pos: readonly Cell[];
  }[];
}

/** Who stands and hides where. */
export const levelFile: LevelFile = {
  data: [
    {
      id: 1,
      role_count: 9,
      finder_start_pos: [22, 8],
      all_pos: [
        [4, 23],
        [8, 27],
        [16, 26],
        [13, 23],
        [5, 12],
        [7, 9],
        [12, 10],
        [11, 8],
        [16, 11],
      ],
      all_role_start_pos: [
        [8, 21],
        [6, 19],
        [6, 17],
        [8, 16],
        [10, 16],
        [12, 17],
        [15, 18],
        [14, 20],
        [10, 20],
      ],
    },
    {
      id: 2,
      role_count: 5,
      finder_start_pos: [1, 23],
      all_pos: [
        [10, 22],
        [13, 21],
        [17, 21],
        [17, 14],
        [10, 11],
      ],
      all_role_start_pos: [
        [10, 17],
        [11, 16],
        [12, 15],
        [10, 14],
        [7, 14],
      ],
    },
    {
      id: 3,
      role_count: 6,
      finder_start_pos: [22, 15],
      all_pos: [
        [7, 22],
        [12, 23],
        [15, 20],
        [4, 19],
        [5, 15],
        [13, 12],
      ],
      all_role_start_pos: [
        [6, 19],
        [6, 18],
        [5, 17],
        [13, 20],
        [16, 22],
        [11, 16],
      ],
    },
    {
      id: 4,
      role_count: 9,
      finder_start_pos: [1, 9],
      all_pos: [
        [6, 23],
        [13, 23],
        [16, 22],
        [8, 20],
        [15, 19],
        [6, 16],
        [6, 13],
        [14, 12],
        [18, 12],
      ],
      all_role_start_pos: [
        [11, 22],
        [9, 19],
        [8, 17],
        [8, 15],
        [11, 17],
        [12, 15],
        [14, 16],
        [15, 16],
        [16, 13],
      ],
    },
  ],
};
