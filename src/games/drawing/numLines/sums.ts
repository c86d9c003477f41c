import { CalculateType } from './NumLinesEventDef';

/** By `CalculateType`. */
export const signs = ['', '+', '-', 'x', '÷'];

export type Operation = readonly [type: CalculateType, number: number];

/** "x3" and its like. */
export const operationOf = (text: string): Operation => [signs.indexOf(text[0]), Number(text.slice(1))];

export function calculate(value: number, [type, number]: Operation): number {
  switch (type) {
    case CalculateType.Addition:
      return value + number;
    case CalculateType.Subtraction:
      return value - number;
    case CalculateType.Multiplication:
      return value * number;
    case CalculateType.Division:
      return value / number;
    default:
      return value;
  }
}

/** A third that is tripled again may be off in its last digit. */
export const isEqual = (a: number, b: number): boolean => Math.abs(a - b) < 1e-9;
