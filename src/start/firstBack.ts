import { program } from '../core/app/program';
import { CommonTipSystem } from '../core/services/CommonTipSystem';
import { backEntry } from './backEntry';

/** CSS pixels from a side within which a stroke may mean "back". */
const edge = 30;

/** A stroke from the side of the screen means "back" on most phones: the first one after a touch leaves the game as it is. */
export function stayAtFirstBack(): void {
  // iOS: views inside its apps may refuse the entry, or show a bar for it. But it asks the page before it swipes.
  if ('GestureEvent' in window) {
    document.querySelector('canvas')?.addEventListener('touchstart', keepStroke, { passive: false });
    return;
  }
  // Not sooner: browsers pass over what a page has laid there without a touch.
  const lay = () => {
    if (history.state !== backEntry) history.pushState(backEntry, '');
  };
  // While the game still loads, nothing can be lost, and the address may still lead to a level.
  program.settled?.then(() => addEventListener('touchend', lay));
  addEventListener('popstate', ({ state }) => {
    if (state !== backEntry) program.settled?.then(() => CommonTipSystem.showCommonTip('再返回一次就离开'));
  });
}

function keepStroke(event: TouchEvent): void {
  const isAtSide = [...event.changedTouches].some(({ clientX: x }) => Math.min(x, innerWidth - x) < edge);
  // The touch has to close an open keyboard.
  const isWriting = document.activeElement instanceof HTMLInputElement;
  if (isAtSide && event.cancelable && !isWriting) event.preventDefault();
}
