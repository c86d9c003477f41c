import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { TimeTestSystem } from '../../core/app/TimeTestSystem';
import { AdaptSystem } from '../../core/services/AdaptSystem';
import { Component, type Node, node, setApart, stage } from '../../engine';

const nowhere = () => false;

/** Holds the running level on the screen, with its origin in the middle. */
export class LevelRoot extends Component {
  static inst: LevelRoot;

  bg!: Node;
  root!: Node;
  private isLeft = false;
  private isPaused = false;
  /** Whether the level takes touches while nothing else keeps them from it. */
  private feels = true;
  /** The stage that is on its way into sight. */
  private coming?: Node;
  private static isHalted = false;

  override onLoad(): void {
    LevelRoot.inst = this;
    this.bg = this.node.child('Bg')!;
    this.root = this.node.child('Root')!;
    this.listenTo(App.inst, EventDef.AddLevelNodeToRoot, this.onAddLevelNode);
    this.listenTo(App.inst, EventDef.ShowGamingBg, this.onShowBg);
    this.fit();
    this.listenTo(stage, 'resize', this.fit);
  }

  /** None once the screen of levels is gone. */
  private static get shown(): LevelRoot | undefined {
    return LevelRoot.inst?.node.valid ? LevelRoot.inst : undefined;
  }

  /** Whether the level feels touches. */
  static set touchable(on: boolean) {
    const { shown } = LevelRoot;
    if (!shown) return;
    shown.feels = on;
    shown.open();
    if (!on) stage.touches.cancel(shown.root);
  }
  /** Under an open pause or tip window all that the level has started stands still. */
  static get still(): boolean {
    return LevelRoot.shown?.root.timeScale === 0;
  }
  static set still(on: boolean) {
    const { shown } = LevelRoot;
    if (shown) shown.isPaused = on;
    shown?.hold();
  }
  /** Whether one of these windows is open, which lets the level go on when it closes. */
  static get paused(): boolean {
    return Boolean(LevelRoot.shown?.isPaused);
  }
  /** For what lies over all windows: stops the running level, and any that arrives meanwhile. */
  static set halted(on: boolean) {
    LevelRoot.isHalted = on;
    LevelRoot.shown?.hold();
  }

  /**
   * A stage that comes without a covering is seen when all of it is painted, and what comes with it too. Until then the
   * level takes no touches, and from the next step on it stands still: nobody loses time on what he can't see.
   */
  static bring(level: Node, ...others: Node[]): void {
    const { shown } = LevelRoot;
    if (!shown || stage.covered) return;
    for (const other of others) stage.bring(other);
    shown.coming = level;
    stage.bring(level, 'unseen', () => {
      if (shown.coming !== level) return;
      shown.coming = undefined;
      shown.open();
      if (shown.root.timeScale === 0) shown.hold();
    });
    if (!shown.coming) return;
    shown.open();
    stage.answer(() => shown.coming && shown.hold());
  }

  /** From `leave` until the next level is added. */
  static get isLeft(): boolean {
    return Boolean(LevelRoot.shown?.isLeft);
  }
  /** Stops the level for good. */
  static leave(): void {
    const { shown } = LevelRoot;
    if (!shown) return;
    shown.isLeft = true;
    // First, so that strokes are broken off: ended where they are, they could still decide something.
    LevelRoot.still = true;
    LevelRoot.touchable = false;
  }

  get levelNode(): Node | undefined {
    return this.root.children[0];
  }

  /** Takes the level away and brings the worlds of bodies and overlaps back to their standards. */
  empty(): void {
    // Its own end may still read those worlds, so it goes first.
    for (const old of this.root.children) old.active = false;
    this.root.destroyChildren();
    stage.restoreSystems();
  }

  private open(): void {
    this.root.clip = this.feels && !this.isLeft && !this.coming ? undefined : nowhere;
  }
  private hold(): void {
    const { root } = this;
    const isStill = this.isPaused || this.isLeft || LevelRoot.isHalted || Boolean(this.coming);
    root.timeScale = isStill ? 0 : undefined;
    // A finger that went on behind the window could start what can't end there.
    if (isStill) stage.touches.interrupt(root);
  }

  private onAddLevelNode({ data: level }: Event<Node>): void {
    TimeTestSystem.recordTime('开始添加关卡节点到界面 ===========================>');
    this.empty();
    this.isLeft = false;
    this.coming = undefined;
    LevelRoot.touchable = true;
    LevelRoot.still = false;
    TimeTestSystem.showPassedTime('移除旧的关卡节点 ===========================>');
    TimeTestSystem.recordTime('');
    this.root.add(level);
    TimeTestSystem.showPassedTime('添加关卡节点到界面完成 ===========================>');
  }
  private onShowBg(): void {
    this.bg.active = true;
  }
  /** The level itself stays where it is, with all that moves in it. */
  private fit(): void {
    this.bg.scale = AdaptSystem.getRealScale(750, 1334);
  }
}

/** The place of all levels: the background, and over it the level. */
export const levelRoot = (background: Node): Node => {
  background.name = 'Bg';
  background.active = false;
  const holder = node('LevelRoot', stage.middle, [background, setApart(node('Root'))]);
  holder.addComponent(LevelRoot);
  return holder;
};
