import { ease, setApart, stage, stopTweens, tween } from '../engine';
import { type AnyShape, Com, type Shape } from './com';
import { root } from './root';

/** Something that a window's content waits for, such as its package. */
export interface Source {
  readonly loaded: boolean;
  /** Answers also when it failed: the window then closes, and the next request tries again. */
  load(done: () => void): void;
}

const nowhere = () => false;

/**
 * A screen or a panel on the root. It is built at its first show, once its sources are loaded.
 * A content with a child "veil" grows in over all that fingers hold, and fades out; others are there and gone at once.
 */
export class Window<S extends Shape = AnyShape> extends Com<S> {
  private pane?: Com<S>;
  private readonly sources: Source[] = [];
  private isModal = false;
  private isOpen = false;
  private isBuilt = false;
  private isLoading = false;
  private callback?: () => void;
  /** Its own time scale, while it fades. */
  private pace?: number;

  constructor() {
    super();
    setApart(this.node);
    // Also while its content is on the way, or its veil has not yet grown to the edges.
    this.node.hitTest = () => !this.isBuilt || Boolean(this.pane?.getChild('veil')?.opaque);
    this.node.on('start', () => {}, this);
  }

  /** Once, when its sources are there: sets `contentPane`. */
  onInit(): void {}
  /** After every request to show it, also while it shows. */
  onShown(): void {}
  /** When it has gone. */
  onHide(): void {}

  get contentPane(): Com<S> | undefined {
    return this.pane;
  }
  /** Fills the window; its children, controllers and transitions are then the window's own `ui`, `pages` and `moves`. */
  set contentPane(pane: Com<S> | undefined) {
    if (this.pane) this.removeChild(this.pane);
    this.pane = pane;
    Object.assign(this, { ui: pane?.ui ?? {}, pages: pane?.pages ?? {}, moves: pane?.moves ?? {} });
    if (!pane) return;
    pane.setSize(this.width, this.height);
    this.addChild(pane);
  }

  /** Lays the black layer under it. */
  get modal(): boolean {
    return this.isModal;
  }
  set modal(value: boolean) {
    this.isModal = value;
    root().sortModal();
  }

  override get sortingOrder(): number {
    return super.sortingOrder;
  }
  override set sortingOrder(value: number) {
    super.sortingOrder = value;
    root().sortModal();
  }

  get isShowing(): boolean {
    return this.isOpen;
  }
  /** Its content is there. */
  get isReady(): boolean {
    return this.isBuilt;
  }

  addSource(source: Source): void {
    this.sources.push(source);
  }

  /** The callback comes once it shows; while it shows already, it waits for the next time. */
  show(data: unknown = null, callback?: () => void): void {
    this.data = data;
    this.callback = callback;
    if (this.isOpen) {
      if (this.isBuilt) this.onShown();
      return;
    }
    this.isOpen = true;
    this.stay();
    root().open(this as unknown as Window);
    if (this.isBuilt) this.appear();
    else this.load();
  }

  hide(): void {
    if (!this.isOpen) return;
    this.isOpen = false;
    const fades = this.isBuilt && this.panel !== undefined && this.node.activeInTree;
    root().close(this as unknown as Window, fades);
    if (fades) this.fade();
    if (this.isBuilt) this.onHide();
  }

  override dispose(): void {
    this.hide();
    this.stay();
    super.dispose();
  }

  /** Takes the root's size. */
  fit(): void {
    const { width, height } = root();
    this.setXY(0, 0);
    this.setSize(width, height);
  }

  protected override resized(): void {
    this.pane?.setSize(this.width, this.height);
  }

  private get panel(): Com<S> | undefined {
    return this.pane?.getChild('veil') && this.pane;
  }

  private load(): void {
    if (this.isLoading) return;
    const missing = this.sources.filter(({ loaded }) => !loaded);
    if (!missing.length) {
      this.init();
      return;
    }
    this.isLoading = true;
    let left = missing.length;
    for (const source of missing)
      source.load(() => {
        if (--left) return;
        this.isLoading = false;
        if (missing.every(({ loaded }) => loaded)) this.init();
        else this.hide();
      });
  }

  private init(): void {
    this.fit();
    this.isBuilt = true;
    this.live();
    this.onInit();
    if (this.isOpen) this.appear();
  }

  private appear(): void {
    root().sortModal();
    this.fit();
    const { panel } = this;
    if (panel) {
      stage.touches.interrupt();
      stage.bring(this.node, 'growing');
      // The black layer lies below already.
      if (this.modal) panel.getChild('veil')!.fill = undefined;
      panel.alpha = 0;
      panel.scale = 0.86;
      tween<Com<S>>(panel).to(0.16, { alpha: 1 }).start();
      tween<Com<S>>(panel).to(0.28, { scale: 1 }, ease.backOut).start();
    }
    this.onShown();
    const { callback } = this;
    this.callback = undefined;
    callback?.();
  }

  /** What is left of it for a moment hears nothing and stands still. */
  private fade(): void {
    const { node, panel } = this;
    node.clip = nowhere;
    this.pace = node.timeScale;
    node.timeScale = 0;
    const rest = root().node;
    tween(panel!, rest)
      .to(0.16, { alpha: 0, scale: 0.94 }, ease.quadIn)
      .call(() => this.stay())
      .start();
  }

  /** Ends a fading at once. */
  private stay(): void {
    const { node, panel } = this;
    if (node.clip !== nowhere) return;
    node.clip = undefined;
    node.timeScale = this.pace;
    node.remove();
    stopTweens(panel!);
    panel!.alpha = 1;
    panel!.scale = 1;
  }
}
