/*
 * Pieces that stand on numbered places and walk between them. The base class holds the place, the
 * ways and the walk; the two kinds add their reactions to selection and to the end of the game.
 * Walking moves just the node, while the place changes through updateCurrPos, so a full move needs
 * both calls.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { Component, Figure, type Point, tween } from '../../../../engine';
import { announce } from '../../common/turns/announce';
import { TwoPersonGameEvent } from '../TwoPersonGameEvent';

/** How far above its place a piece's middle is. */
export const standsAbove = 50;

/** A piece with ways of its own. */
export abstract class PlacePiece extends Component {
  currPos = 0;
  /** For each place a JSON list of those to which this piece may go from there. */
  map: readonly string[] = [];
  /**
   * Parsed from map in onLoad, so map must be set before that. Until then getCurrPosMap answers
   * with an empty list.
   */
  mapInfo: number[][] = [];
  skeleton!: Figure;
  protected isWalking = false;

  override onLoad(): void {
    this.mapInfo = this.map.map((text) => JSON.parse(text));
    this.skeleton = this.node.first(Figure)!;
    this.skeleton.play('daiji', true);
  }

  getCurrPosMap(): readonly number[] {
    return this.mapInfo[this.currPos] ?? [];
  }
  updateCurrPos(place: number): void {
    this.currPos = place;
  }

  /**
   * Takes the world position of a place, not of a piece: it is converted for the parent node, and
   * the lift of 50 is added here.
   */
  protected walk(world: Point, speed: number, then?: () => void): void {
    const { node, skeleton } = this;
    const { x, y } = node.parent!.toLocal(world);
    this.isWalking = true;
    skeleton.play('yidong', true);
    tween(node)
      .to(Math.hypot(x - node.x, y - node.y) / speed, { x, y: y + standsAbove })
      .call(() => {
        // The idle animation returns only if the walking one still plays; otherwise another, such
        // as that for the end of the game, began on the way and must stay.
        this.isWalking = false;
        if (skeleton.playing() === 'yidong') skeleton.play('daiji', true);
        then?.();
      })
      .start();
  }
}

export class CatNodeLogic extends PlacePiece {
  catMoveSpeed = 300;

  override onLoad(): void {
    super.onLoad();
    this.node.on('start', this.onTouch, this);
    // The event reaches every cat, so choosing one also takes the ring off the others.
    this.listenTo(App.inst, TwoPersonGameEvent.SelectCatNode, ({ data: cat }: Event) =>
      this.updateSelectState(cat === this.node),
    );
    this.listenTo(App.inst, EventDef.GameOver, ({ data: { result } }: Event<{ result: boolean }>) =>
      this.skeleton.play(result ? 'shengli' : 'shibai', true),
    );
  }

  /**
   * The new zIndex waits for the arrival; on the way the cat keeps its old one.
   */
  catMove(world: Point, zIndex: number): void {
    this.walk(world, this.catMoveSpeed, () => {
      this.node.zIndex = zIndex;
    });
  }

  private onTouch(): void {
    announce(EventDef.HideTipHand);
    announce(TwoPersonGameEvent.SelectCatNode, this.node);
  }
  /**
   * Losing the selection during a walk leaves the walking animation alone.
   */
  private updateSelectState(isSelected: boolean): void {
    this.node.child('ring')!.active = isSelected;
    if (isSelected) this.skeleton.play('xuanzhong');
    else if (!this.isWalking) this.skeleton.play('daiji', true);
  }
}

export class MouseNodeLogic extends PlacePiece {
  mouseMoveSpeed = 300;

  override onLoad(): void {
    super.onLoad();
    // A true result means that the hunters won. On false the mouse keeps the animation it has.
    this.listenTo(App.inst, EventDef.GameOver, ({ data: { result } }: Event<{ result: boolean }>) => {
      if (result) this.skeleton.play('shibai', true);
    });
  }

  mouseMove(world: Point): void {
    this.walk(world, this.mouseMoveSpeed);
  }
}
