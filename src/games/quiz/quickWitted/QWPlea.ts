import { App } from '../../../core/app/App';
import { Component } from '../../../engine';
import { SpeechBubble } from '../../../kits/actors/SpeechBubble';
import { QWEventDef } from './QWEventDef';

/** Ends what the friend calls down before the rope, which would cross the words, begins to swing. */
export class QWPlea extends Component {
  override onEnable(): void {
    this.listenTo(App.inst, QWEventDef.OrignalMoveFinish, () => this.node.get(SpeechBubble)!.say(''));
  }
}
