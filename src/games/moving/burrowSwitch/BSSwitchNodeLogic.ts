/*
 * Keeps whether one burrow is on and plays the figure that shows it. A tap changes nothing
 * directly: it sends `ChangeSwitch` with the burrow's place through `App.inst`, and the burrows
 * that listen, the tapped one among them, decide by `flips` whether to turn. The win arrives the
 * same way.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { AutoListener } from '../../../core/loading/AutoListener';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Figure, type Node } from '../../../engine';
import { ChangeSwitch, ChangeSwitchWin, flips } from './board';

/** A burrow: off while its dweller hides, on while it looks out. */
export class BSSwitchNodeLogic extends AutoListener {
  /** A second motion of victory, after "shengli". */
  shengli2 = '';
  currSwitch = false;
  currLine = 0;
  /**
   * The place within the line, so really the column.
   */
  currRow = 0;
  /** None until the art has come. */
  private figure?: Figure;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, ChangeSwitch, this.onChangeSwitch);
    this.listenTo(App.inst, ChangeSwitchWin, this.onChangeSwitchWin);
    this.node.on('end', this.clickNode, this);
  }

  setNodeInfo(line: number, row: number): void {
    this.currLine = line;
    this.currRow = row;
  }
  clickNode(): void {
    PlaySoundMgr.playSound(this.currSwitch ? 'fangxia' : 'tan');
    App.inst.dispatchEventWith(ChangeSwitch, { line: this.currLine, row: this.currRow });
  }
  updateCurrSwitch(): void {
    this.currSwitch = !this.currSwitch;
    this.figure?.play(this.currSwitch ? 'kai' : 'daiji', true);
  }

  /**
   * Lines go in as x and columns as y, for both places alike. A tap at 1,1 turns 0,1 but not 0,0,
   * which is two steps away.
   */
  onChangeSwitch({ data }: Event<{ line: number; row: number }>): void {
    if (flips({ x: data.line, y: data.row }, { x: this.currLine, y: this.currRow })) this.updateCurrSwitch();
  }
  onChangeSwitchWin(): void {
    const { figure, shengli2 } = this;
    if (!figure) return;
    // Loops only without a second motion; a looping one would never hand over to `shengli2`.
    const play = figure.play('shengli', !shengli2);
    if (shengli2) play.onComplete = () => figure.play(shengli2, true);
  }
  onGameLevelAutoLoadResFinish({ data }: Event<Node>): void {
    // Art of other nodes is reported here too, so only the burrow's own first child counts.
    if (data !== this.node.children[0]) return;
    this.figure = data.children[0].get(Figure);
    this.figure?.play('daiji', true);
  }
}
