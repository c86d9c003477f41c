/** The middle of the ground; walkers, border and outline count from here. */
export const groundY = 160;
export const box = { y: -415, width: 260, height: 170 };

/** Where a bit comes to lie: the box fills layer by layer, each in a scattered order and a little untidily. */
export function placeInBox(index: number): { x: number; y: number } {
  const [row, column] = [Math.floor(index / 10), (7 * index + 4) % 10];
  return {
    x: 23.5 * (column - 4.5) + (row % 2 ? 6 : -6) + 3 * Math.sin(5 * index),
    y: box.y - box.height / 2 + 15 + 21 * row + 3 * Math.cos(3 * index),
  };
}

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
