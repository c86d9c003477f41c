/*
 * Gives the keys of a counting duel a shared on and off state. Switching a key sets its button,
 * picture and label colour together, so that all three agree with isOn.
 */
import { tone } from '../../../../art/drawing/palette';
import { key } from '../../../../art/panels/keys';
import { Button, Component, Label, Sprite } from '../../../../engine';

/** A key that plays so many units. */
export abstract class CountKey extends Component {
  isOn = true;

  abstract readonly units: number;

  abstract onClick(): void;

  switch(on: boolean): void {
    const { node } = this;
    this.isOn = on;
    node.get(Button)!.enabled = on;
    node.get(Sprite)!.picture = key(node.width, node.height, 'sun', on ? 'up' : 'off');
    node.first(Label)!.color = on ? tone.sun.deep : tone.off.deep;
  }
}

/**
 * The map makes a new array, so the sort leaves the caller's keys in their order.
 */
export const ascending = (keys: readonly CountKey[]): number[] => keys.map(({ units }) => units).sort((a, b) => a - b);
