/** Notes when a level began to load. */
export const LoadSystem = {
  startLoadTime: 0,
  setStartLoadTime(): void {
    this.startLoadTime = Date.now();
  },
};
