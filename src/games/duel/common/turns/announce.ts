/*
 * Puts a named event, with optional data, on the app's bus.
 */
import { App } from '../../../../core/app/App';

export const announce = (name: string, data?: unknown): void => void App.inst.dispatchEventWith(name, data);
