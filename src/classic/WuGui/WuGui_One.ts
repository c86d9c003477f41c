import { ink, white } from '../../art/drawing/palette';
import { drawing, faded, line, oval } from '../../art/drawing/shapes';
import { key } from '../../art/panels/keys';
import { assign, component, ease, node, pictureNode, prefab, sprite, stopTweens, tween } from '../../engine';
import { Scene_Base } from '../../store/base/Scene_Base';
import { Math_Util } from '../../store/utils/Math_Util';
import { opening } from './bags';
import { turtleSize } from './turtles';

/** Pictures look to the right. */
const headUp = 90;

/** A turtle, on a tile to choose it or as a toy on the table. */
export class WuGui_One extends Scene_Base {
  override _sceneName = 'WuGui_One';
  /** 1 to 10; 0: nobody. */
  _Id = 0;
  /** The table's slot that it stands for, or 0. */
  _Pos_Index = 0;

  init_Data(kind: number): void {
    this._Id = kind;
    this._Set_Img(this._view.img, `WuGui/icon/${kind}`);
  }

  is_Show_WuGui(show = true): void {
    this.show(show, show);
  }
  /** As a toy, which lies as it fell. */
  is_Show_In_Game(inGame = true): void {
    this.show(!inGame, inGame);
    if (inGame) this.set_Angle(Math_Util.Create_Random(0, 180));
  }
  set_Angle(angle: number): void {
    this._view.img.angle = angle;
  }

  /** Peeks out of its bag, looks around and jumps onto the table. */
  come_Out(): void {
    const { toy, img } = this._view;
    const up = headUp - img.angle;
    stopTweens(toy);
    assign(toy, { x: 0, y: 0, scale: 1, angle: up, opacity: 0 });
    tween(toy)
      .delay(opening.peek)
      .set({ opacity: 255, scale: 0.55 })
      .to(0.08, { y: 64 }, ease.backOut)
      .to(0.06, { angle: up + 14 })
      .to(0.08, { angle: up - 14 })
      .to(0.12, { y: 84, scale: 1.14, angle: 0 }, ease.quadOut)
      .to(0.09, { y: 0 }, ease.quadIn)
      .to(0.05, { scaleX: 1.14, scaleY: 0.86 })
      .to(0.12, { scaleX: 1, scaleY: 1 }, ease.backOut)
      .call(() => this.sway())
      .start();
  }

  private sway(): void {
    const { toy } = this._view;
    tween(toy).to(0.9, { angle: 4 }, ease.smooth).to(0.9, { angle: -4 }, ease.smooth).forever().start();
  }

  /** Hops, and goes to meet those with whom it leaves. */
  meet(x: number, y: number): void {
    const { toy } = this._view;
    stopTweens(toy);
    assign(toy, { x: 0, y: 0, angle: 0 });
    tween(toy).to(0.12, { scale: 1.14 }, ease.quadOut).to(0.2, { x, y }, ease.quadIn).start();
  }

  /** Stands in its place again. */
  rest(): void {
    const { toy } = this._view;
    stopTweens(toy);
    assign(toy, { x: 0, y: 0, angle: 0, scale: 1, opacity: 255 });
  }

  private show(tile: boolean, toy: boolean): void {
    this._view.bg.active = tile;
    this._view.toy.active = toy;
    this._view.img.active = toy;
  }
}

const shadow = () => drawing('turtle shadow', [-62, -54, 124, 108], () => oval(0, 0, 60, 52, ink, faded(0.16)), 0);
/** Light comes from the same side, however a turtle lies. */
const shine = () =>
  drawing('turtle shine', [-40, -40, 40, 40], () => line('M-34-16Q-28-29-14-35', white, 7, faded(0.8)), 4);

export const turtlePrefab = prefab('WuGui_One', () =>
  node('WuGui_One', { size: [turtleSize, turtleSize] }, [
    component(WuGui_One),
    pictureNode('bg', key(turtleSize, turtleSize, 'paper')),
    node('toy', {}, [
      pictureNode('', shadow(), { y: -12 }),
      node('img', { size: [turtleSize, turtleSize], angle: headUp }, [sprite(undefined)]),
      pictureNode('', shine(), { x: -20, y: 20 }),
    ]),
  ]),
);
