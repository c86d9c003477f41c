import { inkSoft, tone } from '../../art/drawing/palette';
import { key } from '../../art/ui/pieces';
import { text } from '../../gui';

/** How high a list's window stays free below the list, from the screen's lower edge. */
export const footHeight = 222;

/**
 * Below a list of games: the key that opens all of them for some hours, with the number of rewards had and needed.
 * On page 1 of the controller all are open, and the time left stands there.
 */
export function unlockFoot<N extends string>(controller: string, keyName: N) {
  const unlock = {
    [keyName]: key('grape', '0/1', {
      w: 626,
      h: 104,
      bottom: 106,
      video: true,
      caption: '全部解锁',
      on: { [controller]: 0 },
    }),
  };
  return {
    ...(unlock as Record<N, ReturnType<typeof key>>),
    timeCaption: text('全部玩法已解锁，还剩', {
      w: 626,
      h: 40,
      bottom: 166,
      size: 30,
      color: inkSoft,
      strong: false,
      on: { [controller]: 1 },
    }),
    timeText: text('', { w: 626, h: 56, bottom: 110, size: 46, color: tone.leaf.lip, on: { [controller]: 1 } }),
  };
}
