/*
 * Runs a stage in which cups from the shelves go into carts that roll past. `onLoad` deals carts
 * and cups; `onUpdate` moves the carts and sends in the next one when its time has come. A touch
 * lifts a cup, drags it and drops it, and only a cart that accepts it takes it off the shelf. A
 * full cart leaves `cartComs`, and the stage is won once no cart is on the path or still to come.
 * The helpers for slowing, filling and shuffling work on the same lists, and the last two put a
 * held cup back first.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import {
  assign,
  Component,
  instantiate,
  Label,
  type Node,
  type Point,
  type Prefab,
  stage,
  type TouchEvent,
} from '../../../engine';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { reshuffle } from '../../../kits/slots/reshuffle';
import { type CartPlan, dealCarts, findCups, hurried, intoRows, missingCups, plansOf } from './deal';
import { ShoppingCartSortCartCom } from './ShoppingCartSortCartCom';
import { ShoppingCartSortCupCom } from './ShoppingCartSortCupCom';
import { type CartLevel, cupPitch, cupStartPos, maxCupNum, path, seenColumns } from './ShoppingCartSortDef';

/**
 * Row 1, column 2 is at x -118 + 204 = 86 and y -280 + 114 = -166, so higher rows stand further
 * up.
 */
const placeOf = (row: number, column: number): Point => ({
  x: cupStartPos.x + column * cupPitch.x,
  y: cupStartPos.y + row * cupPitch.y,
});

/** One stage: cups are dragged into the passing carts of their colour before those reach the exit. */
export default class ShoppingCartSortGameLogic extends Component {
  level!: CartLevel;
  /** By colour. */
  cartPrefabs: readonly Prefab[] = [];
  cupPrefab!: Prefab;
  /**
   * Replaces the level's speed while `isSlow` holds.
   */
  cartSlowSpeed = 45;
  slowTotalTime = 60;
  cupRoot!: Node;
  cartRoot!: Node;
  dragRoot!: Node;
  /** The colours of the carts to come. */
  cartArr: number[] = [];
  /** On the path, oldest first. */
  cartComs: ShoppingCartSortCartCom[] = [];
  /**
   * By row, then column. A cup's index is its place on the shelf, so after each change the row has
   * to slide into line.
   */
  cupComs: ShoppingCartSortCupCom[][] = [];
  addCartTime = 0;
  isSlow = false;
  slowTimeout = 0;
  /**
   * The held cup stays in `cupComs`, so `row` and `column` hold as long as nothing is taken out or
   * dealt anew meanwhile.
   */
  private dragged?: { cup: ShoppingCartSortCupCom; row: number; column: number };
  private readonly finger = new FirstFinger();

  get cupRemainCount(): number {
    return this.cupComs.flat().length;
  }
  private get cartSpeed(): number {
    return this.isSlow ? this.cartSlowSpeed : this.level.cartSpeed;
  }

  override onLoad(): void {
    [this.cupRoot, this.cartRoot, this.dragRoot] = ['cupRoot', 'cartRoot', 'dragRoot'].map(
      (name) => this.node.find(`board/${name}`)!,
    );
    // The chance comes from the stage, so a seeded stage deals the same again.
    const { cartArr, cupArr } = dealCarts(this.level, () => stage.random());
    this.cartArr = cartArr;
    this.createCups(cupArr);
    this.addCart();
    for (const type of ['start', 'move', 'end', 'cancel'] as const)
      this.node.child('touch')!.on(type, this.onTouch, this);
  }
  override onEnable(): void {
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
  }

  onUpdate(dt: number): void {
    for (const cart of this.cartComs) cart.onUpdate(dt);
    this.addCartTime += dt;
    if (this.addCartTime >= this.level.addCartDelatTime) {
      // Taking off the interval instead of starting at 0 keeps the surplus: with an interval of
      // 10, a frame that ends at 10.25 leaves 0.25 for the next cart.
      this.addCartTime -= this.level.addCartDelatTime;
      this.addCart();
    }
    if (!this.isSlow) return;
    this.slowTimeout -= dt;
    if (this.slowTimeout <= 0) this.setCartSpeed(false);
  }

  createCups(cupArr: readonly number[]): void {
    this.cupComs = intoRows(cupArr).map((colors, row) =>
      colors.map((color, column) => {
        const cup = assign(instantiate(this.cupPrefab), placeOf(row, column)).get(ShoppingCartSortCupCom)!;
        cup.setColor(color);
        this.cupRoot.add(cup.node);
        return cup;
      }),
    );
    this.showCount();
  }
  /**
   * Does nothing once all carts have come. A cart that enters during the slow time gets the slow
   * speed at once.
   */
  addCart(): void {
    const color = this.cartArr.shift();
    if (color === undefined) return;
    const cart = assign(instantiate(this.cartPrefabs[color]), path.start).get(ShoppingCartSortCartCom)!;
    cart.speed = this.cartSpeed;
    this.cartRoot.add(cart.node);
    this.cartComs.push(cart);
  }

  private onTouch(event: TouchEvent): void {
    // Only the leading finger counts, so a second one can't take over the held cup.
    if (!this.finger.leads(event)) return;
    if (event.type === 'start') this.pickUp(event.location);
    else if (event.type === 'move') this.drag(event.delta);
    else if (event.interrupted) this.putBack();
    else this.drop();
  }
  private pickUp(location: Point): void {
    // Should a cup still be held, it goes back before another is looked for.
    this.putBack();
    if (LevelOutcome.isDecided) return;
    // Cups beyond the columns in sight can't be picked, nor those that are still sliding.
    const [found] = findCups(this.cupComs, (cup) => cup.canTouch && cup.node.holds(location), seenColumns);
    if (!found) return;
    const [row, column] = found;
    const cup = this.cupComs[row][column];
    this.dragged = { cup, row, column };
    cup.node.moveTo(this.dragRoot, 'local');
    cup.node.scale = 1.2;
    SoundMgr.playSound('xuanzhong');
  }
  private drag({ x, y }: Point): void {
    const node = this.dragged?.cup.node;
    if (node) node.worldPlace = { x: node.worldPlace.x + x, y: node.worldPlace.y + y };
  }
  private drop(): void {
    if (!this.dragged) return;
    const { cup, row, column } = this.dragged;
    // Asked before `putBack`, which moves the cup away from where it was let go.
    const cart = this.cartComs.find((one) => one.accepts(cup.color, cup.node.worldPlace));
    this.putBack();
    // The cup is already back on its shelf here, so a miss, or a stage decided during the drag,
    // needs nothing more.
    if (!cart || LevelOutcome.isDecided) return;
    this.removeCup(row, column);
    SoundMgr.playSound('fangxia');
    this.loadCart(cart, cart.cupNum + 1);
  }
  /**
   * Can be called at any time: without a held cup it does nothing.
   */
  private putBack(): void {
    if (!this.dragged) return;
    const { cup, row, column } = this.dragged;
    this.dragged = undefined;
    cup.node.moveTo(this.cupRoot, 'local');
    assign(cup.node, placeOf(row, column), { scale: 1 });
  }

  /**
   * The cups behind the gap move up. Without column 1 of four, columns 2 and 3 become 1 and 2, and
   * in a long row a cup from the store comes into sight.
   */
  removeCup(row: number, column: number): void {
    this.cupComs[row].splice(column, 1)[0].node.destroy();
    this.paddingCup(row);
    this.showCount();
  }
  paddingCup(row: number): void {
    for (const [column, cup] of this.cupComs[row].entries()) cup.slideTo(placeOf(row, column));
  }
  private loadCart(cart: ShoppingCartSortCartCom, cupNum: number): void {
    cart.load(cupNum);
    // `load` has set `isFull` if this was the last cup.
    if (cart.isFull) this.removeCart(this.cartComs.indexOf(cart));
  }
  /**
   * Takes the cart off the list at once, though its node still drives away for a second. So it
   * can't accept a cup or be rolled any further.
   */
  removeCart(index: number): void {
    const [cart] = this.cartComs.splice(index, 1);
    PlaySoundMgr.playSound('柜台收钱');
    this.node.first(EffectPool)!.play(cart.node.worldPlace);
    Onlooker.cheer(this.node);
    this.checkWin();
  }
  checkWin(): void {
    if (!this.cartComs.length && !this.cartArr.length) App.inst.dispatchEventWith(EventDef.SubGameOver);
  }

  /**
   * Also changes the carts that are already rolling. Slowing again while it is slow starts the
   * full time anew.
   */
  setCartSpeed(isSlow: boolean): void {
    this.isSlow = isSlow;
    this.slowTimeout = this.slowTotalTime;
    for (const cart of this.cartComs) cart.speed = this.cartSpeed;
  }
  FillInCart(index = 0): void {
    this.putBack();
    const cart = this.cartComs[index];
    // Searches all columns, also those in the store. A cart that holds one cup gets at most two.
    const found = findCups(this.cupComs, ({ color }) => color === cart.color).slice(0, maxCupNum - cart.cupNum);
    // From the last to the first, so that taking one out doesn't shift the columns of those still
    // to go.
    for (const [row, column] of found.reverse()) this.removeCup(row, column);
    this.loadCart(cart, maxCupNum);
  }
  /** The carts from now on. */
  private get plans(): CartPlan[] {
    const { level } = this;
    // `leaves` is in seconds from now: the whole path of 2036 at speed 45 takes about 45.
    const rolling = this.cartComs.map(({ color, cupNum, wayLeft, speed }): CartPlan => {
      return { color, needs: maxCupNum - cupNum, enters: 0, leaves: wayLeft / speed };
    });
    // The next cart comes after what is left of the running interval.
    return [...rolling, ...plansOf(level, this.cartArr, level.addCartDelatTime - this.addCartTime)];
  }
  /** No order of the cups would serve all carts in time, not even that of the carts; slower carts might be. */
  isTooLate(): boolean {
    const { plans } = this;
    // A colour stands here once for each cup its cart still needs, so a cart with one cup adds
    // two.
    const inOrder = plans.flatMap(({ color, needs }) => Array<number>(needs).fill(color));
    return !this.isSlow && missingCups(plans, inOrder, hurried) > 0;
  }
  /** While the carts roll on, their cups come into sight. */
  shuffleAll(): void {
    this.putBack();
    const { plans } = this;
    const cupComs = this.cupComs.flat();
    reshuffle(this, {
      pieces: cupComs,
      // Rates an order of cups by how many the carts would miss with it; 0 means that all can be
      // served.
      leftBy: (cups) =>
        missingCups(
          plans,
          cups.map(({ color }) => color),
          hurried,
        ),
      nodes: cupComs.map(({ node }) => node),
      perStep: 30,
      // Keeps the cups themselves and only gives them new rows; then each slides to its new place.
      deal: (cups) => {
        this.cupComs = intoRows(cups);
        for (const row of this.cupComs.keys()) this.paddingCup(row);
      },
    });
  }

  private onCountDownTimeFinish(): void {
    MainUIUtils.showGameFailRevive(1, () => UIWind.show(UIDef.Urls.UI.GameReviveUI));
  }
  /**
   * A held cup still counts, as it leaves `cupComs` only when a cart takes it.
   */
  private showCount(): void {
    this.node.find('board/sign/countLabel')!.get(Label)!.text = `当前剩余杯子：${this.cupRemainCount}`;
  }
}
