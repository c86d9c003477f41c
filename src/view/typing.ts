import type { Node } from '../engine/node';
import { stage } from '../engine/stage';

/** A line on the stage that the player writes into. */
export interface Field {
  readonly node: Node;
  /** Setting it may leave out what does not belong there. */
  text: string;
  writing: boolean;
  readonly digits: boolean;
  readonly maxLength: number;
}

/**
 * Lays a clear input of the page over each field. Only a touch on a real one brings up a phone's keyboard, and only it
 * knows all ways of writing Chinese.
 */
export class Typing {
  private readonly inputs = new Map<Field, HTMLInputElement>();

  constructor(
    private readonly canvas: HTMLCanvasElement,
    /** CSS pixels for each unit. */
    private readonly unit: () => number,
  ) {}

  /** Whether a keyboard may cover part of the window now. */
  get isOpen(): boolean {
    return [...this.inputs.values()].includes(document.activeElement as HTMLInputElement);
  }

  /** Answers what ends it. */
  attach(field: Field): () => void {
    const input = document.createElement('input');
    input.inputMode = field.digits ? 'numeric' : 'text';
    input.autocomplete = 'off';
    input.maxLength = field.maxLength;
    // With smaller letters some phones enlarge the whole page.
    input.style.cssText = 'position:fixed;margin:0;padding:0;border:0;opacity:0;font-size:16px';
    const take = () => {
      field.text = input.value;
      if (input.value !== field.text) input.value = field.text;
    };
    input.addEventListener('focus', () => {
      input.value = field.text;
      field.writing = true;
    });
    input.addEventListener('blur', () => {
      field.writing = false;
    });
    // Half-written characters are left alone until they are whole.
    input.addEventListener('input', (event) => (event as InputEvent).isComposing || take());
    input.addEventListener('compositionend', take);
    input.addEventListener('keydown', ({ key, isComposing }) => {
      if (key === 'Enter' && !isComposing) input.blur();
    });
    this.inputs.set(field, input);
    this.canvas.after(input);
    this.place();
    return () => {
      this.inputs.delete(field);
      input.blur();
      input.remove();
    };
  }

  /** Every frame: follows the fields, and stays away while something lies over them. */
  place(): void {
    if (!this.inputs.size) return;
    const { left, bottom } = this.canvas.getBoundingClientRect();
    const unit = this.unit();
    for (const [{ node }, { style }] of this.inputs) {
      const { x, y, width, height } = node.worldBox();
      style.left = `${left + (x - stage.left) * unit}px`;
      style.top = `${bottom - (y + height - stage.bottom) * unit}px`;
      style.width = `${width * unit}px`;
      style.height = `${height * unit}px`;
      const [owner] = stage.touches.ownersAt({ x: x + width / 2, y: y + height / 2 });
      style.pointerEvents = isWithin(owner, node) ? 'auto' : 'none';
    }
  }
}

function isWithin(node: Node | undefined, outer: Node): boolean {
  for (let at = node; at; at = at.parent) if (at === outer) return true;
  return false;
}
