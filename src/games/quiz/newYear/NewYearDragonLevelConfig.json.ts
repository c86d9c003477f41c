/*
 * Puts together seven festival lists that hold no levels of their own: each names a game type and
 * icons, then borrows runs of records from other games through playlist. The numbers at the top
 * are the game types borrowed from. They are bound to names by position, so a name and its number
 * must be moved together.
 */
import type { AboutGame, Playlist } from '../../../core/catalogue/GameList';

const [recapture, findFault, twoPerson, jigsaw, classSort, skewers] = [2, 12, 13, 16, 25, 32];
const [river, buildBlock, fillBox, burnBrain, mathProblem, shiftGrid] = [38, 39, 58, 67, 99, 101];
const [moveRope, dyeing, ball, hunterMan, powerSocket] = [120, 122, 126, 127, 137];

/** A festival list that takes over whole records: by prefab number, or by the first stage in games with stages. */
const playlist = (game: AboutGame, ...parts: readonly [from: number, runs: string][]) => ({
  ...game,
  borrowed: parts.map(([from, runs]) => ({ gameType: from, runs })),
});

/**
 * The dyeing and ball runs are first stages, such as 43 and 45, while the other games are named by
 * five-digit prefab numbers. The types go from 163 straight to 165, so they do not follow from the
 * position.
 */
export default [
  playlist(
    { gameType: 163, icon: ['berry', 'red-paper-lantern', 'dragon-face'] },
    [dyeing, '43,45'],
    [mathProblem, '82151-82155'],
    [hunterMan, '92082,92083,92041,92042,92044,92045'],
    [shiftGrid, '84092-84096'],
    [jigsaw, '24176-24180'],
  ),
  playlist(
    { gameType: 165, icon: ['sun', 'money-bag', 'dragon-face'] },
    [moveRope, '90046-90050'],
    [burnBrain, '56141-56145'],
    [classSort, '26655-26660'],
    [recapture, '10227-10232'],
  ),
  playlist(
    { gameType: 166, icon: ['peach', 'red-envelope', 'dragon-face'] },
    [dyeing, '31,33'],
    [skewers, '26481-26485'],
    [ball, '37,39,41'],
  ),
  playlist(
    { gameType: 167, icon: ['mint', 'star', 'dragon-face'] },
    [hunterMan, '92058-92063'],
    [river, '34127-34131'],
    [shiftGrid, '84097-84101'],
    [moveRope, '90056-90060'],
    [dyeing, '79,81'],
  ),
  playlist(
    { gameType: 168, icon: ['grape', 'balloon', 'dragon-face'] },
    [powerSocket, '94043-94047'],
    [recapture, '10239-10244'],
    [buildBlock, '35115-35119'],
    [fillBox, '47125-47129'],
  ),
  playlist(
    { gameType: 169, icon: ['sky', '=coins', 'dragon-face'] },
    [findFault, '20255-20259'],
    [dyeing, '63,65'],
    [twoPerson, '21081-21085'],
  ),
  playlist(
    { gameType: 170, icon: ['leaf', 'sheaf-of-rice', 'dragon-face'] },
    [hunterMan, '92064-92069'],
    [ball, '49,51,53'],
    [skewers, '26486-26490'],
    [shiftGrid, '84102-84106'],
  ),
] satisfies Playlist[];
