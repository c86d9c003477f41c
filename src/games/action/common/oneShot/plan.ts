const trickNames = 'rub drag gate lift walk stretch hammer ram decoy bomb portal'.split(' ');
type Trick = 'rub' | 'drag' | 'gate' | 'lift' | 'walk' | 'stretch' | 'hammer' | 'ram' | 'decoy' | 'bomb' | 'portal';

/**
 * What a level asks for. A plain one is written as the things that its shot bounces off, in turn: Left wall, Right wall,
 * Top, Floor, a Slanted board, another Board. One with a trick is the trick and the number of bounces: "rub1". A number
 * alone leaves open what it bounces off.
 */
export interface Plan {
  trick?: Trick;
  route?: string;
  bounces: number;
}

export function planOf(word: string): Plan {
  const trick = word.slice(0, -1);
  if (trickNames.includes(trick)) return { trick: trick as Trick, bounces: Number(word.at(-1)) };
  if (/^\d$/.test(word)) return { bounces: Number(word) };
  return { route: word, bounces: word.length };
}

const surfaces: Record<string, string> = { L: '左墙', R: '右墙', T: '顶梁', F: '地面', S: '黄色斜板', B: '挡板' };

/**
 * The answer in words. `who` is the target; `cover` is what stands in the way, and `gate` what moves there by itself.
 * `hit` is what the shot does: who gets a present is not struck by it.
 */
export function tipOf(
  word: string,
  who: string,
  cover = '白色挡板',
  gate = '橙色的门快打开时出手',
  hit = '打',
): string {
  const { trick, route = '', bounces } = planOf(word);
  if (!trick) {
    const [first, ...rest] = [...route].map((letter, i) =>
      i && letter === route[i - 1] ? `另一块${surfaces[letter]}` : surfaces[letter],
    );
    if (!rest.length) return `瞄准${first}，\n反弹一次就到${who}那里。`;
    return `先瞄准${first}，\n再弹到${rest.join('、')}，\n就到${who}那里了。`;
  }
  const way = bounces ? `反弹${'一两三'[bounces - 1]}次` : '直接';
  return {
    rub: `来回擦掉${cover}，\n再${way}${hit}向${who}。`,
    drag: `把${cover}拖开，\n再${way}${hit}向${who}。`,
    gate: `${gate}，\n${way}${hit}向${who}。`,
    lift: `把${who}往上拖出来，\n再${way}${hit}过去。`,
    walk: `先把球员往前拖到头，\n再${way}${hit}向${who}。`,
    stretch: `用两根手指把${who}拉大，\n再${way}${hit}过去。`,
    hammer: `${way}打中锤子，\n让它砸向${who}。`,
    ram: `${way}打中拳套小车，\n让它撞向${who}。`,
    decoy: `别碰自己头上的锤子，\n${way}打中另一把。`,
    bomb: `${way}打中炸弹，\n石头就会砸向${who}。`,
    portal: `${way}打进绿色传送门，\n就从${who}上方出来。`,
  }[trick];
}
