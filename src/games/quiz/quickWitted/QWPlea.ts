import { SpeechBubble } from '../../../kits/actors/SpeechBubble';
import { QWEventDef } from './QWEventDef';
import { QWPiece } from './QWPiece';

/** Ends what the friend calls down before the rope, which would cross the words, begins to swing. */
export class QWPlea extends QWPiece {
  onEnable(): void {
    this.hear(QWEventDef.OrignalMoveFinish, () => this.node.get(SpeechBubble)!.say(''));
  }
}
