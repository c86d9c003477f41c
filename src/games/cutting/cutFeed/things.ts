/** The middle of the ground; walkers, border and outline count from here. */
export const groundY = 160;
export const box = { y: -415, width: 260, height: 170 };

const columnsFor = (need: number) => Math.round(Math.sqrt((need * box.width) / box.height));
/** The fewer bits fill the box, the larger they are: at 100 it is full to the brim in every level. */
export const bitWidth = (need: number) => (box.width - 20) / columnsFor(need);

/** Where a bit comes to lie: the box fills layer by layer, each in a scattered order and a little untidily. */
export function placeInBox(index: number, need: number): { x: number; y: number } {
  const [columns, width] = [columnsFor(need), bitWidth(need)];
  const [row, column] = [Math.floor(index / columns), (13 * index + 4) % columns];
  return {
    x: width * (column - (columns - 1) / 2) + (row % 2 ? 5 : -5) + 3 * Math.sin(5 * index),
    y: box.y - box.height / 2 + width * (0.6 + 0.95 * row) + 3 * Math.cos(3 * index),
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
