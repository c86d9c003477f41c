import { behind } from '../../art/scenery/behind';
import { Component, type Node, node, type Picture, type Rect, Sprite, stage } from '../../engine';

/** Fills the screen with a picture that is painted for its size, and without things that the level's boards mostly hide. */
export class Backdrop extends Component {
  paint!: (width: number, height: number) => Picture;

  override onLoad(): void {
    this.fit();
  }
  /** By now boards lie where the screen has room for them, and they hear of another size before this does. */
  override start(): void {
    this.fit();
    this.listenTo(stage, 'resize', this.fit);
  }
  override onEnable(): void {
    if (this.started) this.start();
  }

  private fit(): void {
    const sprite = this.node.get(Sprite) ?? this.node.addComponent(Sprite, { fit: true });
    const painted = this.paint(stage.width, stage.height);
    const boards = this.started ? boardsBefore(this.node) : [];
    const name = boards.map(({ x, y, width, height }) => `${x} ${y} ${width}×${height}`).join();
    const svg = () => behind(boards, painted.svg);
    sprite.picture = name ? { ...painted, name: `${painted.name} behind ${name}`, svg } : painted;
  }
}

/** The boxes of a level's boards around the middle of its background, y down. */
function boardsBefore(ground: Node): Rect[] {
  const boards = (ground.parent?.subtree() ?? []).filter(
    (one) => one.get(Sprite)?.picture?.isBoard && one.activeInTree,
  );
  return boards.map((board) => {
    const { x, y, width, height } = board.worldBox();
    const [from, to] = [
      { x, y: y + height },
      { x: x + width, y },
    ].map((corner) => ground.toLocal(corner));
    const [left, top] = [from.x, -from.y].map(Math.round);
    return { x: left, y: top, width: Math.round(to.x) - left, height: Math.round(-to.y) - top };
  });
}

/** A level's own background; it stands first among the level's children. */
export const backdrop = (paint: Backdrop['paint']) => {
  const made = node('backdrop');
  made.addComponent(Backdrop, { paint });
  return made;
};
