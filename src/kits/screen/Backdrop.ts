import { behind } from '../../art/scenery/behind';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { Component, type Node, node, type Picture, type Rect, Sprite, stage } from '../../engine';

/** Fills the screen with a picture that is painted for its size, and without things that the boards before it mostly hide. */
export class Backdrop extends Component {
  paint!: (width: number, height: number) => Picture;

  override onLoad(): void {
    this.show(this.paint(stage.width, stage.height));
  }
  override onEnable(): void {
    if (this.started) this.start();
  }
  /** By now boards lie where the screen has room for them, and they hear of another size before this does. */
  override start(): void {
    this.fit();
    this.listenTo(stage, 'resize', this.fit);
    this.listenTo(App.inst, EventDef.AddSubLevelPefab, () => this.scheduleOnce(this.fit));
  }

  private fit(): void {
    const { width, height } = stage;
    // Some levels raise their background.
    const { x, y } = this.node.toLocal(stage.middle);
    const screen = { x: x - width / 2, y: -y - height / 2, width, height };
    this.show(behind(boardsBefore(this.node), screen, this.paint(width, height)));
  }
  private show(picture: Picture): void {
    const sprite = this.node.get(Sprite) ?? this.node.addComponent(Sprite, { fit: true });
    sprite.picture = picture;
  }
}

/** How far boards reach below their boxes. */
const lip = 14;

/** The boxes of a level's boards around the middle of its background, y down. */
function boardsBefore(ground: Node): Rect[] {
  // Where it is raised, it has a node for itself.
  const { parent } = ground;
  const level = parent?.children.length === 1 ? parent.parent : parent;
  return (level?.subtree() ?? []).flatMap((one) => {
    if (!one.get(Sprite)?.picture?.isBoard || !one.activeInTree) return [];
    const { x, y, width, height } = one.worldBox();
    const [from, to] = [
      { x, y: y + height },
      { x: x + width, y },
    ].map((corner) => ground.toLocal(corner));
    return { x: from.x, y: -from.y, width: to.x - from.x, height: from.y - to.y + lip };
  });
}

/** A level's own background; it stands first among the level's children. */
export const backdrop = (paint: Backdrop['paint']) => {
  const made = node('backdrop');
  made.addComponent(Backdrop, { paint });
  return made;
};
