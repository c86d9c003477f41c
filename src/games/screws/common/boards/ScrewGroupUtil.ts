import { stage } from '../../../../engine';

export const ScrewGroup = {
  /** Eight layers of boards, and boards that are out of play. */
  hardNode: ['n1', 'n2', 'n3', 'n4', 'n5', 'n6', 'n7', 'n8', 'dropNode'],
  screw: ['screw'],
};

export class ScrewGroupUtil {
  static isHardNode(group?: string): boolean {
    return ScrewGroup.hardNode.includes(group ?? '');
  }

  /** Boards pass each other. One that hangs meets screws; one that falls meets only the key, so it always leaves. */
  static partGroups(): void {
    for (const group of ScrewGroup.hardNode) {
      for (const other of ScrewGroup.hardNode) stage.groups.apart(group, other);
      stage.groups.apart(group, group === 'dropNode' ? 'screw' : 'key');
    }
  }
}
