/** Prepares the classic games' data before their first scene opens. */
export class GameData_Mgr {
  static readonly Instance = new GameData_Mgr();

  private readonly steps = new Set<() => void>();
  private isReady = false;

  /** For a game's data, whose module may arrive later: the step runs at the start, or else at once. */
  add(step: () => void): void {
    this.steps.add(step);
    if (this.isReady) step();
  }

  init(): void {
    this.isReady = true;
    for (const step of this.steps) step();
  }
}
