import { report } from '../common/scenes/ReportedLogic';
import { ActionGameGameLogic } from './ActionGameGameLogic';
import { AGNumberCtrl } from './AGNumberCtrl';

/** The number that lies under the car has to be entered. */
export class AGG8 extends ActionGameGameLogic {
  answer = 0;

  clickSure(): void {
    report(this.node.first(AGNumberCtrl)!.curNum === this.answer);
  }
}
