import { behind } from '../../art/scenery/behind';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { Component, type Node, node, type Picture, type Rect, Sprite, stage } from '../../engine';
import { LevelRoot } from '../../flow/levels/LevelRoot';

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

/** How far the rims and shadows of boards reach beyond their boxes. */
const rim = 20;

/** What is shown together with a background: the whole level, whose keys lie before all its stages. */
function levelAround(ground: Node): Node | undefined {
  const whole = LevelRoot.inst?.node.valid ? LevelRoot.inst.levelNode : undefined;
  for (let up = ground.parent; up; up = up.parent) if (up === whole) return whole;
  return ground.parent;
}

/** Where the boards of a level lie around the middle of its background, y down. */
const boardsBefore = (ground: Node): Rect[] =>
  (levelAround(ground)?.subtree() ?? []).flatMap((one) => {
    const picture = one.get(Sprite)?.picture;
    if (!picture?.solid || !one.activeInTree) return [];
    const box = one.worldBox();
    const [wide, high] = [box.width / picture.width, box.height / picture.height];
    // Rims grow with their boards.
    const [side, edge] = [wide, high].map((scale) => rim * Math.max(1, scale));
    return picture.solid.map((part) => {
      const [left, top] = [box.x + wide * part.x, box.y + box.height - high * part.y];
      const from = ground.toLocal({ x: left, y: top });
      const to = ground.toLocal({ x: left + wide * part.width, y: top - high * part.height });
      return { x: from.x - side, y: -from.y - edge, width: to.x - from.x + 2 * side, height: from.y - to.y + 2 * edge };
    });
  });

/** A level's own background; it stands first among the level's children. */
export const backdrop = (paint: Backdrop['paint']) => {
  const made = node('backdrop');
  made.addComponent(Backdrop, { paint });
  return made;
};
