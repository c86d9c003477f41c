/** The five rules on the pieces: each announces the loss, and shows what came of the mistake. */
import { plaque } from '../../../../art/panels/panels';
import { arrow } from '../../../../art/things/tools';
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { ease, type Node, pictureNode, stage, tween } from '../../../../engine';
import { RCEventDef, RCGameType, RCSpace } from './RCDef';
import { RCPlayer } from './RCPlayer';
import { RiverChallengeGameLogic } from './RiverChallengeGameLogic';
import { escapes, fights, isWatched, meal, uncovered } from './rules';

/**
 * What the rules need of the boat. `RCShip` fits it by shape and is not imported here, since it
 * already reaches these rules through `RCCheckGameLose`.
 */
export interface Boat {
  readonly playerRoot: Node;
  readonly curSpace: RCSpace;
  readonly curWeight: number;
  /** Stops halfway across and goes down. */
  sink(): void;
  goDown(seconds: number): void;
}

interface Place {
  node: Node;
  boat: Boat;
  /** Of a bank. */
  space?: RCSpace;
}

const logic = () => RiverChallengeGameLogic.inst;
const lose = () => App.inst.dispatchEventWith(EventDef.GameOver, false);
/**
 * Each passenger hears this, and only the one that was sent plays its losing animation.
 */
const grieve = (player: RCPlayer) => App.inst.dispatchEventWith(RCEventDef.PlayLoseAni, player);

/** The dust of the fight hides both, so a sign beside it tells who got whom. */
function showMeal(attacker: RCPlayer, victim: RCPlayer): void {
  // Starts at scale 0 for the tween below to open, and its `zIndex` of 5 beats the 1 or 2 that
  // passengers give the banks.
  const sign = pictureNode('meal', plaque(170, 88, 28, 5), { scale: 0, zIndex: 5 }, [
    attacker.likeness?.({ x: -48, y: -32, scale: 0.5 }),
    pictureNode('eats', arrow('berry', 36)),
    victim.likeness?.({ x: 48, y: -32, scale: 0.5 }),
  ]);
  // On the board, above both banks and the boat.
  attacker.around.banks[0].node.parent!.add(sign);
  // Towards the river: above the far bank hangs the card with the rule.
  sign.worldPlace = attacker.node.toWorld({ x: 0, y: victim.curSpace === RCSpace.左 ? 170 : -45 });
  tween(sign).to(0.25, { scale: 1 }, ease.backOut).start();
}

function attack(attacker: RCPlayer, victim: RCPlayer): void {
  const { node } = attacker;
  // The victim may have another parent, so its place is converted into the coordinates in which
  // the attacker moves. The time follows from the distance: 300 units at a speed of 600 take half
  // a second.
  const { x, y } = node.parent!.toLocal(victim.node.worldPlace);
  attacker.face(x > node.x ? 1 : -1);
  attacker.playAni('yidong');
  grieve(victim);
  tween(node)
    .to(Math.hypot(x - node.x, y - node.y) / logic().balanceSpeed, { x, y })
    .call(() => {
      PlaySoundMgr.playSound('战斗');
      attacker.playAni('dajia');
      victim.node.active = false;
      showMeal(attacker, victim);
    })
    .start();
}

function pairFunc({ node }: Place): void {
  const everybody = logic().node.all(RCPlayer);
  for (const target of uncovered(node.all(RCPlayer), logic().targetKind)) {
    // The partner is sought in the whole game, because it may be on the other bank or in the boat.
    const partner = everybody.find((other) => other !== target && other.group === target.group);
    target.playAni('jinzhang');
    target.alarm();
    if (partner) grieve(partner);
    lose();
  }
}

function weightFunc({ boat }: Place): void {
  // Looks only at the boat, although the banks call it too; `sink` ignores repeated calls. A load
  // equal to the limit still passes: with a limit of 100, only more than 100 sinks.
  stage.defer(() => {
    if (boat.curWeight <= logic().shipTotalWeight) return;
    lose();
    boat.sink();
  });
}

function restraintFunc({ node, space }: Place): void {
  const players = node.all(RCPlayer);
  // Without a `space` this is the boat, where only `isWatched` decides; on a bank only `meal`
  // does. Both are settled before the delay, so the attack uses the pair found now.
  const isAdrift = space === undefined && !isWatched(players);
  const eating = space === undefined ? undefined : meal(players);
  if (!isAdrift && !eating) return;
  stage.defer(() => {
    lose();
    if (eating) attack(...eating);
    else for (const player of players) player.alarm();
  });
}

function catchFunc({ node, boat, space }: Place): void {
  const players = node.all(RCPlayer);
  if (!escapes(players)) return;
  lose();
  stage.defer(() => {
    const { playerMoveTime } = logic();
    // From the boat they flee downstream, on top of the crossing under way; from a bank they run
    // off sideways, left from the left one and right from the right one.
    if (space === undefined) boat.goDown(playerMoveTime);
    else
      for (const player of players) {
        const way = space === RCSpace.左 ? -1 : 1;
        player.face(way);
        tween(player.node)
          .by(playerMoveTime, { x: 1000 * way }, ease.quadIn)
          .start();
      }
    // Those who fled grieve, and so do the supervisors, wherever they are.
    for (const player of logic().node.all(RCPlayer))
      if (player.isSupervisor || players.includes(player)) grieve(player);
  });
}

function balanceFunc({ node, boat, space }: Place): void {
  // The boat is not judged by itself here: its passengers count towards the bank where it lies.
  if (space === undefined) return;
  stage.defer(() => {
    const players = node.all(RCPlayer);
    stage.defer(() => {
      // With two on this bank and one in the boat beside it, three are compared; the other bank is
      // judged by its own passengers alone.
      const duels = fights(boat.curSpace === space ? [...players, ...boat.playerRoot.all(RCPlayer)] : players);
      for (const duel of duels) attack(...duel);
      if (duels.length) lose();
    });
  });
}

export const handleFunc: Record<RCGameType, (place: Place) => void> = {
  [RCGameType.配对]: pairFunc,
  [RCGameType.称重]: weightFunc,
  [RCGameType.克制]: restraintFunc,
  [RCGameType.抓捕]: catchFunc,
  [RCGameType.平衡]: balanceFunc,
};
