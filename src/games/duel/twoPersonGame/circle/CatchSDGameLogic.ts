/*
 * Runs the turns of the duel through events. A tap closes the board with TouchInput; once the hand
 * has set the obstacle, FillBoxClickCatBox closes the cell and looks for the runner's next one.
 * FillBoxCatMove then sends the computer's hand, and NoTouchInput gives the turn back. The
 * touchInput node holds whose turn it is: while it is active the player must wait. The runner's
 * cell changes before its figure is carried there, so the two differ during a move.
 */
import { App } from '../../../../core/app/App';
import type { Event as Announced } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { type Node, stage } from '../../../../engine';
import { Onlooker } from '../../../../kits/actors/Onlooker';
import { playInTurn } from '../../../../kits/actors/playInTurn';
import { CircleCatLogic, RunnerPiece } from '../../common/circleCat/CircleCatLogic';
import { stepsOut, wallAround } from '../../common/circleCat/hex';
import { announce } from '../../common/turns/announce';
import { hideLastStep, showLastStep } from '../../common/turns/lastStep';
import { TurnSeats } from '../../common/turns/TurnSeats';
import { TwoPersonGameEvent as Event, type HandRequest } from '../TwoPersonGameEvent';
import { getAway } from './scooter';

export class CatchSDPlayer extends RunnerPiece {
  protected override readonly lift = 10;
  protected readonly finishEvent = Event.FillBoxCatMoveFinish;
}

/** It trembles. */
const shutIn = 'jinzhang';

/**
 * True means that the player has won, false that the runner got away.
 */
const end = (result: boolean) => announce(EventDef.GameOver, { result });

/** Circling the runner as a duel: the player's hand sets an obstacle, the computer's carries the runner on. */
export class CatchSDGameLogic extends CircleCatLogic {
  readonly isDuel = true;
  /** The names of the computer's side and the player's. */
  DName = '';
  WName = '';
  private seats!: TurnSeats;
  private touchInput!: Node;

  get isPlayersTurn(): boolean {
    return !this.touchInput.active;
  }

  override onLoad(): void {
    super.onLoad();
    this.seats = this.node.first(TurnSeats)!;
    this.touchInput = this.node.child('touchInput')!;
    this.listenTo(App.inst, Event.FillBoxClickCatBox, ({ data: cell }: Announced<number>) =>
      this.onFillBoxClickCatBox(cell),
    );
    this.listenTo(App.inst, Event.FillBoxCatMove, ({ data: cell }: Announced<number>) => this.onFillBoxCatMove(cell));
    this.listenTo(App.inst, Event.NoTouchInput, () => this.onNoTouchInput());
    this.listenTo(App.inst, Event.TouchInput, () => {
      this.touchInput.active = true;
      hideLastStep(this.node);
    });
    // The delay gives components that load after this one time to listen. The cells need the
    // runner's cell to refuse a tap on it.
    this.scheduleOnce(() => {
      announce(Event.HandIdle);
      announce(Event.UpdateAiBox, this.runner.cell);
    }, 0.2);
    this.seats.note('ai', ` ${this.DName}`);
    this.seats.note('player', ` ${this.WName}`);
    this.seats.show('player');
  }

  override onGameOver(win: boolean): void {
    super.onGameOver(win);
    if (win) return;
    const { grid, cell } = this.runner;
    // The runner's own cell is tried first, then its neighbours; the hole found names the scooter
    // to leave on.
    const hole = [cell, ...grid.links[cell]].find((near) => this.box.holes.includes(near));
    getAway(this.player.node, this.node.child(`scooter${hole}`));
  }

  private onFillBoxClickCatBox(cell: number): void {
    const { runner } = this;
    if (!runner.close(cell)) return;
    // Checked before the search: a runner already on the edge gets out now, whatever was just
    // closed.
    if (runner.grid.isEdge(runner.cell)) end(false);
    else if (runner.searchBestPath(() => stage.random())) {
      // By now the search has moved the runner on, so this is the new cell; the figure follows
      // later.
      announce(Event.FillBoxCatMove, runner.cell);
      announce(Event.UpdateAiBox, runner.cell);
    } else end(true);
  }

  private onFillBoxCatMove(index: number): void {
    this.seats.show('ai');
    const cell = this.box.cells[index];
    // A hidden cell has no place to carry the runner to, so the game ends without the hand.
    if (cell.isHidden) {
      end(false);
      return;
    }
    this.feel();
    const { player } = this;
    const request: HandRequest = {
      node: player.node,
      pos: cell.node.worldPlace,
      callback: (to) => {
        // Must come before the move, while the figure still stands at the old place.
        showLastStep(this.node, player.node.worldPlace, to);
        player.move(to);
      },
    };
    this.scheduleOnce(() => announce(Event.AiHandMove, request), 0.6);
  }

  /** It can't see a way out, but it feels when there is none any more. */
  private feel(): void {
    const { player, runner } = this;
    // An infinite count of steps means that no exit can be reached.
    const isShutIn =
      stepsOut(runner, runner.grid.exits(this.box.holes, true))[runner.cell] === Number.POSITIVE_INFINITY;
    // The old idle animation tells whether this is news: the fright, the sound and the swelling
    // wall come once, when the runner is first shut in. That is why idle is updated last.
    if (!isShutIn) player.skeleton.play('daiji', true);
    else if (player.idle !== shutIn) {
      playInTurn(player.skeleton, ['chijing', shutIn]);
      PlaySoundMgr.playSound('xiaomubiao');
      Onlooker.cheer(this.node);
      for (const cell of wallAround(runner)) this.box.cells[cell].swell();
    }
    player.idle = isShutIn ? shutIn : 'daiji';
  }

  private onNoTouchInput(): void {
    // A quick hand is home before the runner stands.
    if (this.player.isMoving) {
      // Tries again later, as often as needed, and changes nothing until the figure has arrived.
      this.scheduleOnce(() => this.onNoTouchInput());
      return;
    }
    this.seats.show('player');
    if (this.isGameOver) return;
    const { grid, cell } = this.runner;
    // A runner standing on an exit wins before the board opens, so the player gets no further tap.
    if (grid.exits(this.box.holes, true).includes(cell)) end(false);
    else this.touchInput.active = false;
  }
}
