import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { DataUtil } from '../../../core/services/DataUtil';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { UIDef } from '../../../core/windows/UIDef';
import type { Node, Point, Rect } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { createObject, type Text } from '../../../gui';
import { type DropQuery, IWEventDef } from '../../../kits/cutting/IWEventDef';
import type { TexturePlusOld } from '../../../kits/cutting/TexturePlusOld';
import { UISplitTextureOld } from '../../../kits/cutting/UISplitTextureOld';
import { nearestBox } from '../../../kits/grids/underFinger';
import { clampedInto } from '../common/kitchen/pieces';
import { IWDialogOld } from './IWDialogOld';

/** How far beside a slice on the pan it can still be taken: there it is shown small. */
const fingertip = 30;

/** Slices are laid on the scales until these show the price that was asked for. Nothing loses. */
export class IncisionWellGameLogic extends GameLogicBase {
  static _inst: IncisionWellGameLogic;
  static get cutRect(): Rect {
    return IncisionWellGameLogic._inst.cutRectNode.box();
  }

  cutRectNode!: Node;
  /** Where pieces come back to. */
  board!: Node;
  needPrice = 10;
  /** How far the total may miss. */
  offsetPrice = 1;
  unit = '元';
  /** Pieces are shown smaller on the pan, so that they hide neither the windows nor the board. */
  panScale = 0.5;

  /** The ids of the pieces on the scales. Their prices are read at each weighing: they may have been cut since. */
  private readonly _steelyards = new Set<number>();
  private _adsorbs: readonly Node[] = [];
  private _dialog!: IWDialogOld;
  private _uISplitTextures: UISplitTextureOld[] = [];
  private _priceLabel!: Text;
  private total = 0;

  private get pieces() {
    return this._uISplitTextures.flatMap(({ textures }) => textures);
  }
  /** Nothing has been cut or weighed yet. */
  get isUntouched(): boolean {
    return this.pieces.length <= this._uISplitTextures.length && !this._steelyards.size;
  }
  get curTotalPrice(): number {
    return this.total;
  }
  set curTotalPrice(value: number) {
    this.total = Number(value.toFixed(2));
    this._priceLabel.text = value.toFixed(2) + this.unit;
  }

  override onLoad(): void {
    IncisionWellGameLogic._inst = this;
    super.onLoad();
    this._dialog = this.node.first(IWDialogOld)!;
    this._uISplitTextures = this.node.all(UISplitTextureOld);
    this._adsorbs = this.node.child('AdsorbRoot')!.children;
    this._priceLabel = createObject(UIDef.Pack.Game, 'IncisionFontCom') as Text;
    this.node.child('PriceRoot')!.add(this._priceLabel.node);
    this.curTotalPrice = 0;
    this.listenTo(App.inst, IWEventDef.CheckAdsorb, this.onCheckAdsorb);
  }
  override start(): void {
    for (const good of this._uISplitTextures) good.init();
  }
  override onDisable(): void {
    super.onDisable();
    DataUtil.resetGID();
  }

  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }

  onCheckAdsorb({ data: { id, worldPos, callback } }: Event<DropQuery>): void {
    const place = this._adsorbs.find((one) => rectHolds(one.worldBox(), worldPos));
    const piece = this.pieces.find(({ _onlyId }) => _onlyId === id)!;
    piece.node.scale = place ? this.panScale : 1;
    if (place) {
      callback(place.worldPlace);
      this._steelyards.add(id);
      piece.node.hitTest = (world) => piece.holds(world) || this.isNearest(piece, world);
      PlaySoundMgr.playSound('fang');
      this.checkGameOver();
      return;
    }
    if (this._steelyards.delete(id)) this.checkGameOver();
    callback(clampedInto(this.board.worldBox(), worldPos));
  }

  /** Where no piece lies under the finger, and no cut can begin. */
  private isNearest(piece: TexturePlusOld, world: Point): boolean {
    if (this.cutRectNode.holds(world) || this.pieces.some((one) => one.holds(world))) return false;
    const weighed = this.pieces.filter(({ _onlyId }) => this._steelyards.has(_onlyId));
    return nearestBox(weighed, world, fingertip) === piece;
  }

  checkGameOver(): void {
    // Another finger may still have held a slice when the scales were right.
    if (LevelOutcome.isDecided) return;
    const total = this.pieces.reduce(
      (sum, piece) => sum + (this._steelyards.has(piece._onlyId) ? piece.curPrice : 0),
      0,
    );
    const isRight = Math.abs(total - this.needPrice) <= this.offsetPrice;
    this.curTotalPrice = isRight ? this.needPrice : total;
    if (isRight) {
      this._dialog.showThanks();
      this.gameOver(true, 1);
      PlaySoundMgr.playSound('shengli');
    } else if (total > this.needPrice) this._dialog.showExcessDialog();
    else this._dialog.showNoExcessDialog();
  }
}
