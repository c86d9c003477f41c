/*
 * Holds the residents, seats them when the board announces a place, and decides the win. A
 * successful announcement moves a resident and records its cell; then the counter is renewed and
 * the board's checkWin is called. That call may send the attack event back here, which plays the
 * fight between the two neighbours. The tagIndex of the players is the source for both the counter
 * and the search for fighters.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, instantiate, Label, type Node, type Prefab, tween } from '../../../engine';
import { type AddItem, type Attack, NeighbourEventDef } from './NeighbourEventDef';
import { NeighbourPlayer } from './NeighbourPlayer';

/** The stack of residents with its counter. They stay its children wherever they sit. */
export class NeighbourRoot extends Component {
  addItemPrefab!: Prefab;
  totoalCount = 9;
  attackPrefab!: Prefab;
  /** How many still need a seat. */
  curCount = 0;

  private get itemRoot(): Node {
    return this.node.find('NumRoot/ItemRoot')!;
  }
  private get players(): NeighbourPlayer[] {
    return this.itemRoot.all(NeighbourPlayer);
  }

  override build(): void {
    // The loop includes totoalCount itself, so 5 seats make 6 residents, and one is still waiting
    // when the counter shows x0.
    for (let i = 0; i <= this.totoalCount; i++) this.itemRoot.add(instantiate(this.addItemPrefab));
  }
  override onLoad(): void {
    this.curCount = this.totoalCount;
    this.listenTo(App.inst, NeighbourEventDef.NeighbourAddItem, this.onNeighbourAddItem);
    this.listenTo(App.inst, NeighbourEventDef.NeighbourAttack, this.onNeighbourAttack);
  }

  private setCurCount(): void {
    // Counting afresh covers new seats, moves and refusals alike: with 5 needed and 2 seated it
    // gives 3, and a move from cell to cell changes nothing.
    this.curCount = this.totoalCount - this.players.filter(({ tagIndex }) => tagIndex !== undefined).length;
    this.node.child('NumRoot')!.first(Label)!.text = `x${this.curCount}`;
  }
  private onNeighbourAddItem({ data }: Event<AddItem>): void {
    if (data.addSuc) {
      const waiting = this.players.filter(({ tagIndex }) => tagIndex === undefined);
      // A dragged resident is seated itself; for a tap the last of those still waiting is taken.
      const player = data.target?.get(NeighbourPlayer) ?? waiting.at(-1)!;
      player.node.worldPlace = data.worldPos;
      player.tagIndex = data.index;
      PlaySoundMgr.playSound('fangxia');
    }
    this.setCurCount();
    // The order matters: checkWin has to run even while seats are still needed, since it is what
    // starts a fight, and it relies on the tagIndex set above. A win needs a peaceful seat and a
    // count of 0.
    if (!data.addSuc || !data.checkWin() || this.curCount > 0) return;
    for (const player of this.players) player.play('shengli');
    App.inst.dispatchEventWith(EventDef.GameOver, true);
  }
  private onNeighbourAttack({ data }: Event<Attack>): void {
    const [attacker, newcomer] = [data.startIndex, data.endIndex].map(
      (index) => this.players.find(({ tagIndex }) => tagIndex === index)!,
    );
    const fight = instantiate(this.attackPrefab);
    attacker.play('run');
    // Residents share one parent, so plain x and y will do here. The run and the scuffle take 0.3
    // + 0.8 = 1.1 seconds, which fits within the loseDelay of 1.3 in NeighbourGameLogic.
    tween(attacker.node)
      .to(0.3, { x: newcomer.node.x, y: newcomer.node.y })
      .call(() => {
        // Not made inactive: that would end this tween too.
        attacker.node.opacity = newcomer.node.opacity = 0;
        this.node.add(fight);
        // The fight hangs under another parent than the residents, hence the world position.
        fight.worldPlace = newcomer.node.worldPlace;
        PlaySoundMgr.playSound('dajia');
      })
      .delay(0.8)
      .call(() => {
        fight.destroy();
        newcomer.node.destroy();
        attacker.node.opacity = 255;
        attacker.play('daiji');
      })
      .start();
  }
}
