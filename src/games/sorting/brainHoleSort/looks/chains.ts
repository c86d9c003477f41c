/*
 * Gathers the ball and sneaker chain looks under one object.
 */
import { balls } from './balls';
import { sneakers } from './sneakers';

export const chainThemes = { balls, sneakers };
