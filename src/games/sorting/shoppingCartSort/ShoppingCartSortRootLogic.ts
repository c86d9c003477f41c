/*
 * Turns the three tool buttons into requests to useTool, each pairing a check that may refuse with
 * an action on the running stage. A check yields a text to refuse and something falsy to let the
 * tool go ahead.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Tool, ToolRoot } from '../../../kits/stages/ToolRoot';
import ShoppingCartSortGameLogic from './ShoppingCartSortGameLogic';

/** Leads through the two stages and sells slower carts, a filled cart and a shuffle. */
export default class ShoppingCartSortRootLogic extends ToolRoot<ShoppingCartSortGameLogic> {
  protected readonly logicType = ShoppingCartSortGameLogic;

  get isGameOver(): boolean {
    return !this.levelLogic;
  }

  override onEnable(): void {
    super.onEnable();
    PlaySoundMgr.playMusic('bgm');
  }
  /**
   * Without a running stage the request stops here, before the base class can refuse it or ask for
   * a reward.
   */
  override useTool(tool: Tool): void {
    if (!this.isGameOver) super.useTool(tool);
  }

  onClickSlowDown(): void {
    this.useTool({
      name: '减速',
      refuse: () => this.levelLogic?.isSlow && '已经减速',
      apply: () => this.levelLogic?.setCartSpeed(true),
    });
  }
  onClickFillIn(): void {
    this.useTool({
      name: '装满',
      // An empty cart list gives `!0`, so the text comes back and nothing is spent on filling no
      // cart.
      refuse: () => !this.levelLogic?.cartComs.length && '当前没有购物车',
      apply: () => this.levelLogic?.FillInCart(),
    });
  }
  onClickShuffleAll(): void {
    this.useTool({
      name: '打乱',
      refuse: () => this.levelLogic?.isTooLate() && '来不及了，先减速吧',
      apply: () => this.levelLogic?.shuffleAll(),
    });
  }
}
