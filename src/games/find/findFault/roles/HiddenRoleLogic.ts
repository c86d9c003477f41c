/*
 * Runs a board on which sliding bands are matched to a silhouette. On load it builds one layer for
 * each height, filled with what the subclass returns from picturesOf, and hooks the check key. A
 * press compares the pictures in view with answerString and hands the result to judge, which a
 * subclass may replace. The prefabs, layerParent and the heights must be set before onLoad.
 */
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../../core/services/SoundMgr';
import { assign, instantiate, type Node, type Prefab } from '../../../../engine';
import { GameLogicBase } from '../../../../flow/rules/GameLogicBase';
import { FDRoleLogic } from './FDRoleLogic';
import { FindRoleLayerLogic } from './FindRoleLayerLogic';

/** Bands are slid until they make the figure of a silhouette; the check key then decides. */
export abstract class HiddenRoleLogic<Shown> extends GameLogicBase {
  upLayerPrefab!: Prefab;
  centerLayerPrefab!: Prefab;
  downLayerPrefab!: Prefab;
  layerParent!: Node;
  /** The wanted index of each layer, from the top. */
  answerString = '';
  spriteWidth = 631;
  layerHightArr: readonly number[] = [];
  isRandom = true;
  btnCheck?: Node;

  protected abstract picturesOf(layer: number): readonly Shown[];

  override onLoad(): void {
    super.onLoad();
    this.initLayer();
    this.btnCheck = this.node.child('btnCheck');
    this.btnCheck?.on('start', this.checkWin, this);
    PlaySoundMgr.playMusic('bgm');
  }

  /** The layers hang from their parent's place downwards, each with its anchor in its lower left corner. */
  initLayer(): void {
    let y = 0;
    for (const [e, height] of this.layerHightArr.entries()) {
      const isLast = e === this.layerHightArr.length - 1;
      const layer = instantiate(e === 0 ? this.upLayerPrefab : isLast ? this.downLayerPrefab : this.centerLayerPrefab);
      // Goes down by the layer's own height first, as y is its lower edge: heights of 200 and 150
      // give -200 and -350.
      y -= height;
      assign(layer, { name: `layer${e}`, y, height, anchorX: 0, anchorY: 0 });
      const logic: FindRoleLayerLogic<Shown> = layer.get(FindRoleLayerLogic<Shown>)!;
      logic.initLayerNode(this.picturesOf(e), this.spriteWidth, height, this.isRandom);
      this.layerParent.add(layer);
    }
  }

  checkWin(): void {
    const key = this.btnCheck!;
    // The key decides once; nothing in this class hooks it up again.
    key.off('start', this.checkWin, this);
    SoundMgr.playSound('click');
    key.scale = 0.9;
    this.scheduleOnce(() => {
      key.scale = 1;
    }, 0.1);
    // The layers were added from the top, so indices 2, 0 and 4 read '204'; one digit for each
    // keeps that text unambiguous. During a slide the index is already that of the picture coming
    // in.
    const shown = this.layerParent.children.map((layer) => layer.get(FindRoleLayerLogic)!.getCurrIndex());
    this.judge(shown.join('') === this.answerString);
  }

  protected judge(isRight: boolean): void {
    this.gameOver(isRight, isRight ? this.winDelay : this.loseDelay);
    const seeker = this.node.first(FDRoleLogic);
    if (isRight) seeker?.playRoleWin();
    else seeker?.playRoleLose();
  }
}
