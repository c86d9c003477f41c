import { Label, type Node } from '../../engine';
import { FillBoxComOld } from './FillBoxComOld';

/** A board whose cells show their numbers in the child "num". */
export abstract class FillBoxCom extends FillBoxComOld {
  protected override mark(cell: Node, index: number): void {
    const label = cell.child('num')?.get(Label);
    if (label) label.text = String(index);
  }
}
