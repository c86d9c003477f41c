/*
 * Opens a tweakpane panel whose inputs write straight into one rope's fields. The library is
 * loaded from `start`, so the panel appears some time later, and onDisable takes it away again.
 */
import { assign, Component } from '../../../../engine';
import type { URRRope } from './URRRope';

interface Limits {
  step?: number;
  min?: number;
  max?: number;
}

/** What is used of the library's panel; most of its own types lie in a further package. */
interface Panel {
  element: HTMLElement;
  addBinding(
    target: object,
    key: string,
    options: Limits & { label: string },
  ): { on(type: 'change', listener: (event: { value: number }) => void): void };
  dispose(): void;
}

/** For designers: a panel over the game that tunes the look of one rope. */
export class URRTestPane extends Component {
  rope?: URRRope;
  private pane?: Panel;

  override start(): void {
    // Only the development server carries the library.
    if (import.meta.env.DEV)
      void import('tweakpane').then(({ Pane }) => {
        // The node may have been disabled while the library loaded; onDisable would then have run
        // already, and nothing would dispose of the panel.
        if (this.rope && this.node.activeInTree) this.open(new Pane() as unknown as Panel, this.rope);
      });
  }
  override onDisable(): void {
    this.pane?.dispose();
    this.pane = undefined;
  }

  createNumberInput(label: string, value: number, change: (value: number) => void, limits: Limits = {}): void {
    // The panel edits a throwaway object, and the rope is reached only through `change`.
    this.pane?.addBinding({ value }, 'value', { label, ...limits }).on('change', (event) => change(event.value));
  }

  private open(pane: Panel, rope: URRRope): void {
    // Set first, because createNumberInput adds nothing while `pane` is undefined.
    this.pane = pane;
    const set = (key: keyof URRRope) => (value: number) => assign(rope, { [key]: value });
    const reshape = (key: keyof URRRope) => (value: number) => set(key)(value).createPath();
    this.createNumberInput('绳子收缩的时间', 0.5, set('ropeUniteAniTime'), { min: 0 });
    this.createNumberInput('圆弧精度', 10, reshape('circlePrecision'), { step: 1, min: 1, max: 100 });
    this.createNumberInput('绳子精度', 50, reshape('ropeBezierPrecision'), { step: 1, min: 1, max: 500 });
    this.createNumberInput('绳子振动时圆弧偏移', 2, reshape('ropeShakeCirclePrecisionOffset'), { step: 1, min: 1 });
    // This input and the next set the present bow, outwards from 1 and inwards from -1; the limits
    // of the shake stay as they are.
    this.createNumberInput('绳子拉伸最大的偏移量', 20, reshape('curRopeShakeBezierCtrlDis'), { step: 1, min: 1 });
    this.createNumberInput('绳子收缩最大的偏移量', -10, reshape('curRopeShakeBezierCtrlDis'), { step: 1, max: -1 });
    pane.element.parentElement?.style.setProperty('top', '60px');
  }
}
