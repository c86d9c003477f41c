import { EventDispatcher } from './EventDispatcher';

/** The application: the bus that carries the events of all games. */
export class App extends EventDispatcher {
  static readonly inst = new App();
}
