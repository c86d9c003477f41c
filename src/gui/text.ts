/*
 * Shows a string inside a UI object by driving a label on a child node. The setters store what was
 * asked for and then run one of two passes: `lay` for what changes the measure, `paint` for colour
 * and contour. `lay` measures the letters at full size, fits letters or box to each other, and
 * comes round again through `resized` when the box has to change. Whether the box follows the
 * letters is settled for each axis in `construct`, from the definition's props.
 */
import { Label, Node } from '../engine';
import { UIObject } from './object';
import { itemOf } from './packages';

const dimInk = '#6F6585';

/**
 * A text in its box. Without a width it is as wide as its letters; with one, long texts get smaller,
 * or break into lines with `wraps`.
 */
export class Text extends UIObject {
  private readonly label: Label;
  private words = '';
  /**
   * Kept apart from the label's own size, which `lay` may shrink; shorter words can so grow back
   * to it.
   */
  private fullSize = 30;
  private ink = '#3B2B5C';
  private contour?: string;
  private face?: string;
  private side: 'left' | 'center' | 'right' = 'center';
  private breaks = false;
  private room: readonly [x: number, y: number] = [0, 0];
  /** Its box takes the letters' size along this axis. */
  private fitsWidth = true;
  private fitsHeight = true;

  constructor() {
    super();
    const letters = new Node('letters');
    this.label = letters.addComponent(Label);
    this.node.add(letters);
  }

  get text(): string {
    return this.words;
  }
  set text(value: string | number) {
    this.words = String(value);
    this.lay();
  }
  /** How large the letters are where there is room. */
  get size(): number {
    return this.fullSize;
  }
  set size(value: number) {
    this.fullSize = value;
    this.lay();
  }
  get color(): string {
    return this.ink;
  }
  set color(value: string) {
    this.ink = value;
    this.paint();
  }
  /** The contour of cut letters; plain ones without it. */
  get cut(): string | undefined {
    return this.contour;
  }
  set cut(value: string | undefined) {
    this.contour = value;
    this.paint();
  }
  /** A package font's address. */
  get font(): string | undefined {
    return this.face;
  }
  set font(value: string | undefined) {
    this.face = value;
    this.paint();
  }
  get align(): 'left' | 'center' | 'right' {
    return this.side;
  }
  set align(value: 'left' | 'center' | 'right') {
    this.side = value;
    this.label.align = value;
    this.lay();
  }
  get strong(): boolean {
    return this.label.strong;
  }
  set strong(value: boolean) {
    this.label.strong = value;
  }
  get rich(): boolean {
    return this.label.rich;
  }
  set rich(value: boolean) {
    this.label.rich = value;
    this.lay();
  }
  get wraps(): boolean {
    return this.breaks;
  }
  set wraps(value: boolean) {
    this.breaks = value;
    this.lay();
  }
  /** Free room round letters that make the box: for texts with a ground. */
  get pad(): readonly [x: number, y: number] {
    return this.room;
  }
  set pad(value: readonly [x: number, y: number]) {
    this.room = value;
    this.lay();
  }
  get lineHeight(): number {
    return this.label.lineHeight;
  }
  set lineHeight(value: number) {
    this.label.lineHeight = value;
    this.lay();
  }

  /**
   * Both flags are set before the base call, so that a layout run during it already goes by them.
   * An axis is fixed by its length or by both its sides: `left` and `right` without `w` give a
   * fixed width, `left` alone does not.
   */
  override construct(...[definition, parent]: Parameters<UIObject['construct']>): void {
    const { w, h, left, right, top, bottom } = definition.props;
    this.fitsWidth = w === undefined && (left === undefined || right === undefined);
    this.fitsHeight = h === undefined && (top === undefined || bottom === undefined);
    super.construct(definition, parent);
  }

  protected override resized(): void {
    this.lay();
  }

  protected override redraw(): void {
    super.redraw();
    this.paint();
  }

  /**
   * Gray goes before all else and drops the contour. Otherwise the font's values win over the
   * object's own, which still serve where the font is unknown or leaves one out.
   */
  private paint(): void {
    const { label } = this;
    const font = this.face === undefined ? undefined : itemOf('fonts', this.face);
    label.color = this.grayed ? dimInk : (font?.color ?? this.ink);
    label.cut = this.grayed ? undefined : (font?.cut ?? this.contour);
  }

  private lay(): void {
    const { label, fitsWidth } = this;
    const letters = label.node;
    // A box that follows its letters has no width to break them at, so `wraps` has no effect
    // there.
    label.wrap = this.breaks && !fitsWidth ? this.width : 0;
    label.size = this.fullSize;
    label.text = this.words;
    // Letters 200 wide at size 30 in a box of 120 get size 18. A box still without width is left
    // out, or its letters would shrink to 1.
    if (!fitsWidth && !this.breaks && this.width > 0 && letters.width > this.width)
      label.size = Math.max(1, Math.floor((this.fullSize * this.width) / letters.width));
    const width = fitsWidth ? letters.width + 2 * this.room[0] : this.width;
    const height = this.fitsHeight ? letters.height + 2 * this.room[1] : this.height;
    // A new size comes back here by `resized`.
    if (width !== this.width || height !== this.height) {
      this.setSize(width, height);
      return;
    }
    // The share is both anchor and position: in a box 200 wide with a pad of 10, right-aligned
    // letters end at 10 + 1 * 180 = 190.
    const share = this.side === 'left' ? 0 : this.side === 'right' ? 1 : 0.5;
    letters.anchorX = share;
    letters.x = this.room[0] + share * (width - 2 * this.room[0]);
    letters.y = -height / 2;
  }
}
