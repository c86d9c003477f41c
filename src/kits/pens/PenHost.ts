import { App } from '../../core/app/App';
import { Component, type Node, node, type TouchEvent } from '../../engine';
import { notYet } from '../input/notYet';
import { PenEventDef } from './PenEventDef';

/** The rules of a level or stage whose pieces slide one at a time. */
export interface PenHost {
  OpenInputBlock(): void;
  HideInputBlock(): void;
  checkGameOver(): void;
}

/** Lets a host hear the pieces' three announcements. */
export function hearPens(host: PenHost & Component): void {
  host.listenTo(App.inst, PenEventDef.OpenInputBlock, host.OpenInputBlock);
  host.listenTo(App.inst, PenEventDef.HideInputBlock, host.HideInputBlock);
  host.listenTo(App.inst, PenEventDef.CheckGameOver, host.checkGameOver);
}

class TakesTouches extends Component {
  override onLoad(): void {
    this.node.on('start', ({ location }: TouchEvent) => notYet(location), this);
  }
}

/** While it is shown, nothing under it feels a finger, and a sand glass says so. */
export const inputBlock = (): Node => node('inputBlock', { size: [3000, 3000], active: false }, [new TakesTouches()]);
