import { App } from '../../core/app/App';
import { Component, type Node, node } from '../../engine';
import { PenEventDef } from './PenEventDef';

/** The rules of a level or stage whose pieces slide one at a time. */
export interface PenHost {
  OpenInputBlock(): void;
  HideInputBlock(): void;
  checkGameOver(): void;
}

/** Lets a host hear the pieces' three announcements, or ends that. */
export function hearPens(host: PenHost & Component, how: 'on' | 'off'): void {
  App.inst[how](PenEventDef.OpenInputBlock, host.OpenInputBlock, host);
  App.inst[how](PenEventDef.HideInputBlock, host.HideInputBlock, host);
  App.inst[how](PenEventDef.CheckGameOver, host.checkGameOver, host);
}

class TakesTouches extends Component {
  onLoad(): void {
    this.node.on('start', () => {}, this);
  }
}

/** While it is shown, nothing under it feels a finger. */
export const inputBlock = (): Node => node('inputBlock', { size: [3000, 3000], active: false }, [new TakesTouches()]);
