import { Component, node, type Picture, Sprite, stage } from '../../engine';

/** Fills the screen with a picture that is painted for its size. */
export class Backdrop extends Component {
  paint!: (width: number, height: number) => Picture;

  override onLoad(): void {
    this.fit();
  }
  override onEnable(): void {
    this.listenTo(stage, 'resize', this.fit);
  }

  private fit(): void {
    const sprite = this.node.get(Sprite) ?? this.node.addComponent(Sprite, { fit: true });
    sprite.picture = this.paint(stage.width, stage.height);
  }
}

/** A level's own background; it stands first among the level's children. */
export const backdrop = (paint: Backdrop['paint']) => {
  const made = node('backdrop');
  made.addComponent(Backdrop, { paint });
  return made;
};
