/*
 * Lets obstacles refuse the start or the next stretch of a line: it answers within the dispatch,
 * and as the line goes on only when suc is called, silence means no.
 */
import { App } from '../../../../../core/app/App';
import type { Event } from '../../../../../core/app/Event';
import { Component } from '../../../../../engine';
import { pointInPolygon, segmentMeetsPolygon } from '../../../../../engine/geometry';
import { type LineQuestion, PLCEventDef2, type PointQuestion } from './PLCDef2';
import { PLCObscale } from './PLCObscale';

/** Answers for the obstacles under its node. A level needs it even without any. */
export class PLCObscaleMgr extends Component {
  private obstacles: PLCObscale[] = [];

  override onLoad(): void {
    // Looked up once, so obstacles added later are not asked; with an empty list every question
    // gets its yes.
    this.obstacles = this.node.all(PLCObscale);
    this.listenTo(App.inst, PLCEventDef2.TouchStartPointOutObscale, this.onPoint);
    this.listenTo(App.inst, PLCEventDef2.CheckMoveLine, this.onLine);
  }

  private onPoint({ data: { worldPos, suc } }: Event<PointQuestion>): void {
    if (!this.obstacles.some(({ worldPolygon }) => pointInPolygon(worldPos, worldPolygon))) suc();
  }

  private onLine({ data: { line, suc, fail } }: Event<LineQuestion>): void {
    if (this.obstacles.some(({ worldPolygon }) => segmentMeetsPolygon(...line, worldPolygon))) fail?.();
    else suc?.();
  }
}
