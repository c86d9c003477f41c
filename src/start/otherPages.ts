import { program } from '../core/app/program';
import { device, memoryStorage, stage } from '../engine';

/** The same player may have the game open in several pages of the browser. All of them keep their progress in one place. */
export function followOtherPages(): void {
  const comeBack = () =>
    stage.answer(() => {
      for (const fn of device.onReturn) fn();
    });
  addEventListener('focus', comeBack);
  document.addEventListener('visibilitychange', () => document.hidden || comeBack());
  // Another page has cleared the progress on purpose: what this one remembers must not bring it back.
  // Without a key everything has gone; other sites at the same address may remove entries of their own.
  addEventListener('storage', ({ key }) => {
    if (key !== null) return;
    device.storage = memoryStorage();
    program.restart();
  });
}
