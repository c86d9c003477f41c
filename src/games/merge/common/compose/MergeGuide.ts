import hand from '~icons/fluent-emoji-flat/backhand-index-pointing-up?raw';
import { night, tone } from '../../../../art/drawing/palette';
import { emoji } from '../../../../art/drawing/svg';
import { plaque } from '../../../../art/panels/panels';
import { BaseUI } from '../../../../core/windows/BaseUI';
import { UIDef, type WindowName } from '../../../../core/windows/UIDef';
import {
  Component,
  ease,
  Graphics,
  Mask,
  type Node,
  node,
  type Point,
  stage,
  stopTweens,
  textWidth,
  tween,
} from '../../../../engine';
import { LevelTimers } from '../../../../flow/rules/LevelTimers';
import { GamingUICoin } from '../../../../flow/windows/GamingUICoin';
import { com, Definition, loader, object, root, screen, text, UIObject } from '../../../../gui';

const fingerSize = 130;
/** What it takes to the right of the place at which it points. */
const fingerRoom = 190;

/** What the guide needs of the running level. */
interface GuidedLevel {
  readonly node: Node;
  /** Keeps the game closed, whatever else ends meanwhile. */
  isTaught: boolean;
  isPlayAnim: boolean;
  free(): void;
}

interface Step {
  text: string;
  /** Nothing where the text says all. */
  place?: string;
  /** Without one, the place's own. */
  size?: readonly [number, number];
  /** From the middle of the place up to the middle of the text. */
  rise: number;
}

/** Dims everything but a window around its middle. */
class Spot extends UIObject {
  private readonly veil = node('veil', {}, []);

  override onConstruct(): void {
    const { veil } = this;
    veil.addComponent(Graphics);
    const far = node('night');
    const dark = far.addComponent(Graphics, { fillColor: night, fillAlpha: 0.6 });
    dark.rect(-2000, -3000, 4000, 6000);
    dark.fill();
    veil.add(far);
    veil.addComponent(Mask, { shape: 'graphics', inverted: true });
    this.node.add(veil);
    this.node.add(node('rim', {}, []));
    this.node.child('rim')!.addComponent(Graphics, { lineWidth: 8, strokeColor: tone.sun.base });
  }
  protected override resized(): void {
    const [w, h] = [this.width, this.height];
    const radius = this.name === 'circle' ? w : 26;
    for (const part of ['veil', 'rim']) {
      const pen = this.node.child(part)?.get(Graphics);
      if (!pen) continue;
      pen.clear();
      if (!w) continue;
      pen.rect(-w / 2, -h / 2, w, h, radius);
      if (part === 'veil') pen.fill();
      else pen.stroke();
    }
  }
}
const spot = new Definition(Spot, object({ w: 0, h: 0, left: 0, top: 0 }).props);

/** The same for both games. */
export const guideContent = com(
  { ...screen },
  {
    touchAll: object({ ...screen, opaque: true, visible: false }),
    guideRect: com({ ...screen }, { rect: spot }),
    guideCircel: com({ ...screen }, { circle: spot }),
    dialog: com(
      // Its middle lies above its upper edge, so that it never covers what it speaks of.
      { w: 620, h: 96, anchor: [0.5, -0.15], skin: (w, h) => plaque(w, h, 44, 10) },
      { content: text('', { left: 28, right: 28, top: 0, bottom: 0, size: 36 }) },
    ),
    // The anchor lies up and right of its middle: so the fingertip reaches into the lit place.
    finger: loader({
      w: fingerSize,
      h: fingerSize,
      anchor: [0.75, 0.25],
      angle: 135,
      icon: emoji('guide-hand', hand, fingerSize),
    }),
  },
);

/** The guide lies above all windows: while another one is open, it makes way for it. */
class MakesWay extends Component {
  guide!: MergeGuide;

  override update(): void {
    const { guide } = this;
    const isCovered = root().windows.some((window) => window !== guide && window !== GamingUICoin.Inst);
    guide.contentPane!.visible = !isCovered;
  }
}

/** The first look at a merge game: six steps, each of which ends when the player has done what it shows. */
export class MergeGuide extends BaseUI<typeof guideContent> {
  static Inst: MergeGuide | null = null;
  /** Only grows: a guide runs once. */
  static curGuideIndex = 1;
  isPlayAnim = false;
  private level!: GuidedLevel;
  private readonly cfg: readonly Step[];

  constructor(name: WindowName, cardName: string, board: readonly [number, number]) {
    super(UIDef.Pack.Guide, name);
    this.cfg = [
      { text: '点击选择', place: '容器/1', size: board, rise: -120 },
      { text: '同类型的放在一起~', place: '容器/2', size: board, rise: -120 },
      { text: `10个相同的${cardName}，即可合并为下一等级！`, place: 'btnCompose', rise: 500 },
      { text: `获取更多的${cardName}`, place: 'btnSend', rise: 500 },
      { text: '这是本关的合成目标', place: '配方/mask/moveNode/p5', size: [124, 124], rise: -120 },
      { text: '教学时间结束啦，接下来请尽情享受吧', rise: 0 },
    ];
  }

  // ── What the game reports ──

  static clickPoker(tapped: Node): void {
    const guide = this.Inst;
    if (!guide || this.curGuideIndex > 2) return;
    if (++this.curGuideIndex === 2) {
      // Tapped again, a board only takes its run back.
      guide.cfg[1].place = tapped.name === '2' ? '容器/1' : '容器/2';
      guide.startGuide();
      return;
    }
    const { level } = guide;
    guide.hide();
    // The cards land first.
    level.isPlayAnim = level.isTaught = true;
    LevelTimers.scheduleOnce('guideKey', 0.6, () => {
      level.isTaught = false;
      this.showUI(level);
      level.free();
    });
  }
  static clickCompose(): void {
    this.advance(3);
  }
  static clickSend(): void {
    this.advance(4);
  }
  static touchTarget(): void {
    this.advance(5);
  }
  private static advance(from: number): void {
    if (!this.Inst || this.curGuideIndex !== from) return;
    this.curGuideIndex++;
    this.Inst.startGuide();
  }

  private get own(): typeof MergeGuide {
    return this.constructor as typeof MergeGuide;
  }

  // ── The window ──

  override onInit(): void {
    super.onInit();
    this.sortingOrder = 10;
    this.node.addComponent(MakesWay).guide = this;
    this.ui.touchAll.onClick(() => this.onTouchAll());
  }
  override onShown(): void {
    this.own.Inst = this;
    this.level = this.data as GuidedLevel;
    this.startGuide();
    stage.on('resize', this.aimAgain, this);
  }
  override onHide(): void {
    this.own.Inst = null;
    stage.off('resize', this.aimAgain, this);
  }

  private onTouchAll(): void {
    if (this.isPlayAnim) return;
    if (this.own.curGuideIndex === 6) {
      this.own.curGuideIndex = 7;
      this.hide();
    }
    this.own.touchTarget();
  }

  startGuide(): void {
    const number = this.own.curGuideIndex;
    const step = this.cfg[number - 1];
    // A step that was done before it showed must not come back over the next one.
    stopTweens(this);
    if (!step) {
      this.hide();
      return;
    }
    const { dialog, touchAll, guideRect, guideCircel, finger } = this.ui;
    dialog.ui.content.text = step.text;
    dialog.width = Math.min(660, textWidth(step.text, 36) + 96);
    touchAll.visible = true;
    if (number === 4) {
      for (const part of [guideRect, guideCircel, dialog, finger]) part.visible = false;
      this.isPlayAnim = true;
      tween<MergeGuide>(this)
        .delay(1)
        .call(() => this.startRect(step, number))
        .start();
    } else this.startRect(step, number);
  }

  private startRect(step: Step, number: number): void {
    const { dialog, touchAll, guideRect, guideCircel, finger } = this.ui;
    const isRound = number === 5;
    this.isPlayAnim = false;
    guideRect.visible = !isRound;
    guideCircel.visible = isRound;
    dialog.visible = true;
    finger.visible = step.place !== undefined;
    // In the steps before, the player acts on the game itself.
    touchAll.visible = number >= 5;
    this.aim(step, isRound ? guideCircel.ui.circle : guideRect.ui.rect);
  }

  /** Once the board and its keys have found their places on the new screen. */
  private aimAgain(): void {
    stage.defer(() => {
      const { guideRect, guideCircel } = this.ui;
      const step = this.cfg[this.own.curGuideIndex - 1];
      if (!step || !this.isShowing || this.isPlayAnim) return;
      this.aim(step, guideCircel.visible ? guideCircel.ui.circle : guideRect.ui.rect);
    });
  }

  private aim(step: Step, shape: UIObject): void {
    const place = step.place ? this.level.node.find(step.place) : undefined;
    const [width, height] = step.size ?? [place?.width ?? 0, place?.height ?? 0];
    const { scaleX = 1, scaleY = 1 } = place?.parent ?? {};
    shape.setSize(width * scaleX, height * scaleY);
    if (place) this.pointTo(this.fromWorld(place.worldPlace), shape, step.rise);
  }

  private pointTo({ x, y }: Point, shape: UIObject, rise: number): void {
    const { dialog, finger } = this.ui;
    shape.setXY(x, y);
    dialog.setXY(this.width / 2, y - rise);
    dialog.scale = 0.9;
    tween<UIObject>(dialog).to(0.2, { scale: 1 }, ease.backOut).start();
    stopTweens(finger);
    // Beside a place at the right edge it points from the left.
    const side = x + fingerRoom > this.width ? -1 : 1;
    finger.angle = 135 * side;
    finger.setXY(x + (side > 0 ? 100 : -100 + fingerSize / 2), y - 100);
    tween<UIObject>(finger)
      .by(0.5, { x: 50 * side, y: -50 }, ease.smooth)
      .by(0.5, { x: -50 * side, y: 50 }, ease.smooth)
      .forever()
      .start();
  }
}
