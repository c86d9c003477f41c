import type { Node } from '../engine/node';
import { stage } from '../engine/stage';

/** A field of the game that the player writes into. */
export interface Field {
  readonly node: Node;
  text: string;
  writing: boolean;
  readonly digits: boolean;
  readonly maxLength: number;
}

/**
 * Lays an unseen field of the browser over a field of the game for as long as it is in view. Only a field that is
 * touched itself opens every phone's keyboard. Answers what ends it.
 */
export function typeInto(canvas: HTMLCanvasElement, field: Field): () => void {
  const input = document.createElement('input');
  input.maxLength = field.maxLength;
  input.inputMode = field.digits ? 'numeric' : 'text';
  input.autocomplete = 'off';
  // At 16 pixels and more phones don't zoom in.
  Object.assign(input.style, { position: 'fixed', opacity: '0', border: '0', padding: '0', fontSize: '16px' });
  input.addEventListener('focus', () => {
    input.value = field.text;
    field.writing = true;
  });
  input.addEventListener('input', () => {
    field.text = input.value;
  });
  input.addEventListener('blur', () => {
    field.writing = false;
  });
  input.addEventListener('keydown', ({ key }) => {
    if (key === 'Enter') input.blur();
  });

  let request = 0;
  const follow = () => {
    request = requestAnimationFrame(follow);
    const { x, y, width, height } = field.node.worldBox();
    const shown = canvas.getBoundingClientRect();
    const unit = shown.width / stage.width;
    // Whatever lies over the game's field covers the browser's too.
    const isFree = stage.touches.ownersAt({ x: x + width / 2, y: y + height / 2 }).includes(field.node);
    Object.assign(input.style, {
      left: `${shown.left + x * unit}px`,
      top: `${shown.top + (stage.height - y - height) * unit}px`,
      width: `${width * unit}px`,
      height: `${height * unit}px`,
      pointerEvents: isFree ? 'auto' : 'none',
    });
  };
  follow();
  document.body.append(input);
  return () => {
    cancelAnimationFrame(request);
    field.writing = false;
    input.remove();
  };
}
