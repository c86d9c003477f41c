/*
 * Collects the points that ports report by event, one path for each id, and has all of them drawn
 * after every report.
 */
import { App } from '../../../../../core/app/App';
import type { Event } from '../../../../../core/app/Event';
import { Component } from '../../../../../engine';
import { PLCEventDef2, type WaterPath } from './PLCDef2';
import { strokePaths } from './strokePaths';

/** Draws the water as far as each port has sent it. */
export class PLCWaterRoot extends Component {
  paths: WaterPath[] = [];

  override onLoad(): void {
    this.listenTo(App.inst, PLCEventDef2.DrawWater, this.onDrawWater);
  }

  private onDrawWater({ data: { id, points } }: Event<WaterPath>): void {
    const known = this.paths.find((path) => path.id === id);
    // New points continue the path in order of arrival. A first report is copied, so later pushes
    // leave the sender's array alone.
    if (known) known.points.push(...points);
    else this.paths.push({ id, points: [...points] });
    // The pens are cleared on every call, so all paths must be passed, not just the one that grew.
    strokePaths(
      this.node,
      this.paths.map((path) => path.points),
    );
  }
}
