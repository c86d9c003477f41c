/** The middle of the ground; walkers, border and outline count from here. */
export const groundY = 160;
export const box = { y: -415, width: 260, height: 170 };

/** Two slopes from the walls at the screen's edges down to the box. */
export const chute = {
  wall: 390,
  top: -150,
  mouth: 108,
  bottom: -300,
  heightAt(x: number): number {
    return this.bottom + ((this.top - this.bottom) * Math.max(0, Math.abs(x) - this.mouth)) / (this.wall - this.mouth);
  },
};
