/*
 * Keeps one hiding spot: its id, its cell, who hides in it, and the mark that floats above it. A
 * role that arrives reads _Role_Id to see whether the spot is free and claims it through
 * set_Role_Id, which also redraws the mark.
 */
import { type ToneName, tone, white } from '../../art/drawing/palette';
import { area, disc, drawing, line } from '../../art/drawing/shapes';
import { component, ease, node, type Point, pictureNode, prefab, Sprite, stopTweens, tween } from '../../engine';
import { Scene_Base } from '../../store/base/Scene_Base';

/** How high a mark floats above its spot. */
export const markHeight = 66;

/** A hiding spot. Its mark shows while it is free. */
export class Pos_One_Pelimo extends Scene_Base {
  override _sceneName = 'Pos_One_Pelimo';
  /** From 1. */
  _Pos_Id = 0;
  /** Who hides there; 0: nobody. */
  _Role_Id = 0;
  _Pos_X_Y: Point = { x: 0, y: 0 };

  override start(): void {
    this.Node_Up(this._view.mark, true, 0.4, 10);
  }

  init_Data(id = 0, cell: Point = { x: 0, y: 0 }): void {
    this._Pos_Id = id;
    this._Pos_X_Y = cell;
  }
  /**
   * Claiming with 3 hides the mark, as aim(false) then finds _Role_Id set; giving the spot back
   * with 0 shows the leaf pin again.
   */
  set_Role_Id(id = 0): void {
    this._Role_Id = id;
    this.aim(false);
  }

  /** The player's role is on its way here. */
  aim(aimed = true): void {
    const { mark } = this._view;
    // An aimed spot shows its mark even when somebody hides there, until aim(false) hides it
    // again.
    mark.active = aimed || !this._Role_Id;
    mark.get(Sprite)!.picture = pin(aimed ? 'sun' : 'leaf');
    if (!aimed) return;
    stopTweens(mark, popTag);
    tween(mark).to(0.08, { scale: 1.35 }).to(0.2, { scale: 1 }, ease.backOut).tag(popTag).start();
  }
}

/**
 * Tags the pop, so that aiming again stops the pop before it by this tag.
 */
const popTag = 1;

const pin = (name: ToneName) =>
  drawing(`hide-and-seek spot ${name}`, [-26, 0, 52, 62], () =>
    [
      disc(0, 30, 26, tone[name].lip),
      area('M-14 50L0 66L14 50z', tone[name].lip),
      disc(0, 26, 26, white),
      disc(0, 26, 21, tone[name].base),
      line('M0 16V34M-9 27L0 36L9 27', white, 7),
    ].join(''),
  );

export const spotPrefab = prefab('Pos_One_Pelimo', () =>
  node('Pos_One_Pelimo', { size: [96, 96] }, [
    component(Pos_One_Pelimo),
    pictureNode('mark', pin('leaf'), { y: markHeight }),
  ]),
);
