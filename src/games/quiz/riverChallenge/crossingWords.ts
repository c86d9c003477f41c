import { textWidth } from '../../../engine';
import { casts } from '../common/country/casts';
import { RCGameType, RCKindPlayerType, type RiverLevel, type Traveller } from '../common/river/RCDef';
import { crossingsOf } from '../common/river/tip';

const couples = '红蓝绿黄紫';
/** The tip window's line, in heights of its letters; where three lines don't hold a text, the letters are smaller. */
const [lineWidth, longLineWidth] = [15.4, 18.5];

function nameOf({ mode, cast }: RiverLevel, { kind, group = 0, isSupervisor }: Traveller): string {
  const [chaser, chased, food] = casts[cast].shortNames;
  switch (mode) {
    case RCGameType.配对:
      return couples[group] + (kind === RCKindPlayerType.类2 ? chased : chaser);
    case RCGameType.克制:
      return ['农', '龙', chaser, chased, food][group];
    case RCGameType.抓捕:
      return isSupervisor ? chaser : chased;
    default:
      return isSupervisor ? chased : chaser;
  }
}

/** Who crosses in turn, "去红虎、红猪 回红虎"; no crossing is torn by a line's end. */
export function crossingWords(level: RiverLevel): string {
  const crossings = crossingsOf(level.solution).map((ids, i) => {
    const names = ids.map((id) => nameOf(level, level.passengers[id]));
    return (i % 2 ? '回' : '去') + names.join('、');
  });
  const lines = linesOf(crossings, lineWidth);
  return (lines.length > 3 ? linesOf(crossings, longLineWidth) : lines).join('\n');
}

function linesOf(crossings: readonly string[], width: number): string[] {
  const lines = [''];
  for (const crossing of crossings) {
    const longer = `${lines.at(-1)} ${crossing}`.trim();
    if (textWidth(longer, 1) > width) lines.push(crossing);
    else lines[lines.length - 1] = longer;
  }
  return lines;
}
