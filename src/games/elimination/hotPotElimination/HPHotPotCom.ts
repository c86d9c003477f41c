import { Component, component, ease, type Node, node, pictureNode, tween } from '../../../engine';
import { foodPicture, type HPHotPotBottomInfo, hollowPicture, lidPicture, potPicture, steamPicture } from './art';

/** A pot with the food that it wants on its belly. */
export class HPHotPotCom extends Component {
  id = 1;
  /** With the foods that are still flying in. */
  count = 0;
  levelLogic!: { moveOut(): void };

  override start(): void {
    const steam = this.node.child('steam')!;
    tween(steam)
      .set({ y: 70, opacity: 0 })
      .to(0.6, { y: 90, opacity: 255 })
      .to(0.7, { y: 112, opacity: 0 })
      .forever()
      .start();
  }

  /** A food drops into the broth; a full pot gets its lid, and then leaves. */
  playAddAnim(isFull: boolean): void {
    const missing = this.node.child('foods')!.children.filter((food) => !food.active);
    for (const food of isFull ? missing : missing.slice(0, 1)) {
      food.active = true;
      tween(food).set({ scale: 1.1 }).to(0.25, { scale: 0.72 }, ease.backOut).start();
    }
    if (!isFull) return;
    tween(this.node.child('lid')!)
      .delay(0.08)
      .to(0.14, { y: 0, opacity: 255 }, ease.quadIn)
      // The board is closed until it has rattled.
      .to(0.05, { y: 14, angle: 5 })
      .to(0.05, { y: 0, angle: 0 })
      .call(() => this.levelLogic.moveOut())
      .start();
  }
}

const inBroth = [-56, 0, 56].map((x) => ({ x, y: x ? 32 : 38 }));

export const hotpotPrefab = (id: number, bottom: HPHotPotBottomInfo, levelLogic: HPHotPotCom['levelLogic']): Node =>
  pictureNode('pot', potPicture(bottom), {}, [
    component(HPHotPotCom, { id, levelLogic }),
    inBroth.map((place) => pictureNode('hollow', hollowPicture(), place)),
    pictureNode('steam', steamPicture(), { opacity: 0 }),
    node(
      'foods',
      { y: 8 },
      inBroth.map((place) => pictureNode('food', foodPicture(id), { ...place, active: false })),
    ),
    pictureNode('lid', lidPicture(), { y: 90, opacity: 0 }),
    pictureNode('wish', foodPicture(id), { y: -47, scale: 0.92 }),
  ]);
