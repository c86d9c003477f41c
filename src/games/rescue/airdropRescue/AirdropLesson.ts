/*
 * Adds two guides to the airdrop game, driven by what its logic holds at the moment. The tap guide
 * is asked through a callback and points at a plane's load only while nothing has been dropped;
 * the drag is shown once at most.
 */
import { BoxCollider, Component } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { tapGuide } from '../../../kits/input/TapGuide';
import { guideHand } from '../../../kits/screen/GuideHand';
import { AirdropRescueGameLogic } from './AirdropRescueGameLogic';

/** Shows each gesture when it is of use: the tap on a plane that can drop, the drag on a crate that missed the camp. */
export class AirdropLesson extends Component {
  private logic!: AirdropRescueGameLogic;
  private hasShownDrag = false;

  override start(): void {
    this.logic = this.node.get(AirdropRescueGameLogic)!;
    this.node.add(
      tapGuide(() => {
        const { planes, dropedItems, maxX } = this.logic;
        return dropedItems.length ? undefined : planes.find(({ node }) => Math.abs(node.x) <= maxX)?.dropItem.node;
      }),
    );
  }
  override update(): void {
    const { dropedItems, check, fallY, isGameOver } = this.logic;
    if (this.hasShownDrag || isGameOver) return;
    const missed = dropedItems.find(({ node }) => {
      const { x, y } = node.get(RigidBody)!.velocity;
      // A crate has missed when it's low enough, has almost come to rest and doesn't touch the
      // camp's collider; one still falling or rolling may yet get there.
      return node.y <= fallY && Math.hypot(x, y) < 2 && !check.get(BoxCollider)!.touching.has(node.get(BoxCollider)!);
    });
    if (!missed) return;
    this.hasShownDrag = true;
    const { x, y } = this.node.toLocal(missed.node.worldPlace);
    this.node.add(
      guideHand([
        [x, y],
        [check.x, y + 40],
      ]),
    );
  }
}
