/*
 * Runs a level: a touch becomes a cell, the cell a link and the link a path, and a link with a
 * path and a free slot goes from the board into the row. EliminateChainMap holds the state and the
 * rules, while `pieces` and `fittings` show them. Undo, revive and shuffle change that same board
 * and then refresh the view from it. The level must be set before onLoad, which makes the board
 * and the layout first because the pieces are placed by them.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { Component, type Node, type Point, type TouchEvent } from '../../../engine';
import { type Cell, isSameCell } from '../../../kits/grids/cells';
import { CellLayout } from '../../../kits/grids/underFinger';
import { OneTake } from '../../../kits/input/OneTap';
import { canMatch, reshuffle } from '../../../kits/slots/reshuffle';
import { celebrate, offerRevive } from '../common/shop/parts';
import { alarm, explainLocks, WaitingSlot } from '../common/shop/WaitingSlot';
import { pitch } from './art';
import { chainPrefab, EliminateChainChain } from './EliminateChainChain';
import { Fittings } from './Fittings';
import {
  type Chain,
  type ChainLevel,
  EliminateChainMap,
  type EliminateChainStep,
  type Link,
  leftBy,
  quickTake,
} from './model';

/** The board changes at the tap; the pieces follow, and only the pop and the loss wait for a landing. */
export class EliminateChainGameLogic extends Component {
  level!: ChainLevel;
  board!: EliminateChainMap;
  /**
   * Newest last. A triple or the end of a chain empties it, so the undo key reaches back no
   * further.
   */
  revokeStack: EliminateChainStep[] = [];
  /** Kept for the revive, also when the take removed its chain and so emptied the stack. */
  private lastStep?: EliminateChainStep;
  /**
   * Triples that have left the row but still wait for a landing to pop, oldest first.
   */
  private readonly eliminatingChains: Link[][] = [];
  /**
   * Keyed by the link object, boxed links included, so a link keeps its piece when its colour or
   * place changes.
   */
  private readonly pieces = new Map<Link, EliminateChainChain>();
  private fittings: Fittings[] = [];
  /**
   * In the order of the row's slots, as slotPlace finds a panel by the slot's index.
   */
  private panels: WaitingSlot[] = [];
  private layout!: CellLayout;
  private chainRoot!: Node;
  private readonly takes = new OneTake();

  override onLoad(): void {
    const { map } = this.level;
    this.board = new EliminateChainMap(this.level);
    this.layout = new CellLayout(map.length, map[0].length, pitch);
    this.chainRoot = this.node.child('chainRoot')!;
    this.panels = this.node.all(WaitingSlot);
    explainLocks(this.node);
    this.initChainsCfg();
    this.freshChainClickable();
  }
  override onEnable(): void {
    this.listenTo(this.node.child('touch')!, 'start', this.onTouchStart);
    this.listenTo(App.inst, EventDef.GameRevive, this.onGameRevive);
  }
  onUpdate(dt: number): void {
    for (const piece of this.pieces.values()) piece.onUpdate(dt);
  }

  get chainsGroups(): Chain[] {
    return this.board.chains.filter(({ links }) => links.length);
  }
  get advice(): Point | undefined {
    const best = quickTake(this.board);
    return best && this.placeOf(this.board.cellOf(best));
  }
  /** The middle of a cell in the world. */
  placeOf(cell: Cell): Point {
    return this.chainRoot.toWorld(this.layout.middleOf(cell));
  }

  isPanelsFull(): boolean {
    return this.board.row.isFull;
  }
  hasLockedPanel(): boolean {
    return this.board.row.locked > 0;
  }
  unlockPanel(): void {
    if (this.board.row.unlock()) this.panels.find((panel) => panel.isLock)!.isLock = false;
  }
  revoke(): void {
    const step = this.revokeStack.pop() ?? this.lastStep;
    // After an ordinary take this is the very step just popped, so it is cleared either way;
    // otherwise a second undo on an empty stack would put the same link back twice.
    this.lastStep = undefined;
    if (!step) return;
    this.board.revoke(step);
    this.refreshGroupChainData(step.chain);
    this.freshChainClickable();
  }
  canShuffleHelp(): boolean {
    const { chains, links, row } = this.board;
    const colorsOf = (list: readonly Link[]) => list.map(({ color }) => color);
    return canMatch({
      board: colorsOf(links),
      held: colorsOf(row.pieces),
      room: row.freeCount,
      later: colorsOf(chains.flatMap(({ inBox }) => inBox)),
    });
  }
  shuffleAll(): void {
    const { board } = this;
    const { links } = board;
    // Colours, nodes and links share one order: colour i of a deal goes to link i. Links in boxes
    // keep theirs.
    reshuffle(this, {
      pieces: links.map(({ color }) => color),
      leftBy: (colors) => leftBy(board.withColors(colors)),
      nodes: links.map((link) => this.pieces.get(link)!.node),
      deal: (colors) => {
        for (const [i, link] of links.entries()) link.color = colors[i];
        this.freshChainClickable();
      },
    });
  }

  private initChainsCfg(): void {
    for (const chain of this.board.chains) {
      for (const link of [...chain.links, ...chain.inBox]) {
        const made = chainPrefab();
        this.chainRoot.add(made);
        this.pieces.set(link, made.get(EliminateChainChain)!);
      }
      this.fittings.push(
        new Fittings(
          chain,
          chain.cells.map((cell) => this.layout.middleOf(cell)),
          this.chainRoot,
        ),
      );
      this.refreshGroupChainData(chain);
    }
  }
  /** At once; what is in the box lies hidden under it. */
  private refreshGroupChainData({ cells, links, inBox }: Chain): void {
    // Cell 0 belongs to the head, so link i lies on cell i + 1. With four cells, two links and
    // three in the box, the links take cells 1 and 2, and the boxed ones all stop at cell 3.
    for (const [i, link] of [...links, ...inBox].entries()) {
      const piece = this.pieces.get(link)!;
      piece.putAt(this.layout.middleOf(cells[Math.min(i + 1, cells.length - 1)]));
      piece.node.active = i < links.length;
    }
  }
  /**
   * Asks every link on the board again, since one take can open the way for links of other chains.
   */
  private freshChainClickable(): void {
    for (const fittings of this.fittings) fittings.refresh();
    for (const link of this.board.links) {
      const piece = this.pieces.get(link)!;
      const clickable = !!this.board.pathOf(link);
      // A link that has just come out of the box was hidden until now.
      piece.node.active = true;
      piece.setColor(link.color, clickable);
      if (clickable) piece.pulse();
    }
  }

  private onTouchStart(event: TouchEvent): void {
    if (this.takes.tap(event)) return;
    const { board } = this;
    const cell = this.layout.cellAt(this.chainRoot.toLocal(event.location));
    // The board is asked, not the pieces, so a quick second tap finds the link that moved up even
    // while its piece still slides.
    const link = cell && board.links.find((one) => isSameCell(board.cellOf(one), cell));
    if (!link) return;
    SoundMgr.playSound('click');
    const path = board.pathOf(link);
    if (!path) this.pieces.get(link)!.shake();
    else if (!this.isPanelsFull()) this.addToPanel(link, path);
  }

  private addToPanel(link: Link, path: Cell[]): void {
    const { board } = this;
    // The row with the link added but no triple removed yet. The target slot and the places of a
    // triple are read from it: with two alike in slots 0 and 1, a third flies to slot 2, although
    // the take leaves the row empty.
    const before = board.row.slots.with(board.row.firstFree, link);
    const { step, triple } = board.take(link);
    const isFull = this.isPanelsFull();
    // A take that completes a triple leaves nothing to undo, not even for a revive. One that only
    // ends its chain empties the stack but stays here.
    this.lastStep = triple ? undefined : step;
    this.revokeStack = triple || !step.chain.links.length ? [] : [...this.revokeStack, step];
    this.sortBehindChains(step.chain);
    this.freshChainClickable();

    // The flight has to start before the triple is lifted: goTo then finds the tapped link in
    // flight and just moves its goal, instead of sliding it straight there.
    this.pieces.get(link)!.movePath(this.getPathPoses(path, before.indexOf(link)), () => {
      if (triple) this.eliminateChains();
      else if (isFull) this.checkPanelsFull();
    });
    if (triple) this.moveToPanelEliminate(triple, before);
  }
  private sortBehindChains({ links }: Chain): void {
    for (const link of links) this.pieces.get(link)!.goTo(this.layout.middleOf(this.board.cellOf(link)));
  }
  private getPathPoses(path: Cell[], panelIndex: number): Point[] {
    return [...path.slice(1).map((cell) => this.layout.middleOf(cell)), this.slotPlace(panelIndex)];
  }
  /** The three rise over the slots that they had, and the others close up beneath them. */
  private moveToPanelEliminate(triple: Link[], slots: readonly (Link | undefined)[]): void {
    this.eliminatingChains.push(triple);
    for (const member of triple) this.pieces.get(member)!.goTo(this.slotPlace(slots.indexOf(member), 50));
    this.sortPanels();
  }
  private sortPanels(): void {
    for (const [slot, waiting] of this.board.row.pieces.entries()) this.pieces.get(waiting)!.goTo(this.slotPlace(slot));
  }
  /**
   * Pieces are children of the scaled chainRoot, so a panel's world place is brought into its
   * coordinates; the lift counts in these too.
   */
  private slotPlace(panelIndex: number, lift = 0): Point {
    const { x, y } = this.chainRoot.toLocal(this.panels[panelIndex].node.worldPlace);
    return { x, y: y + lift };
  }

  /**
   * Each landing that completes a triple pops the oldest one waiting. The level is won only when
   * no chain has links and no other triple waits, so two quick triples both pop first.
   */
  private eliminateChains(): void {
    SoundMgr.playSound('xiaochu');
    const members = this.eliminatingChains.shift()!.map((link) => this.pieces.get(link)!);
    celebrate(this.node, ...members.map(({ node }) => node.worldPlace));
    for (const member of members) member.eliminate();
    if (!this.chainsGroups.length && !this.eliminatingChains.length) App.inst.dispatchEventWith(EventDef.SubGameOver);
  }
  /**
   * The row was full at the tap, but an unlock or an undo may have made room during the flight, so
   * it is asked again.
   */
  private checkPanelsFull(): void {
    if (!this.isPanelsFull()) return;
    alarm(this.node.child('itemPanelRoot')!);
    offerRevive('是否复活并撤回。');
  }
  private onGameRevive(): void {
    this.revoke();
  }
}
