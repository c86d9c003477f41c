import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Button, Component, component, ease, type Node, tween } from '../../../../engine';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { SpeechBubble, speechBubble } from '../../../../kits/actors/SpeechBubble';
import { ending } from '../../common/scenes/Ending';
import { act, bounce } from '../../common/scenes/pieces';

/** Long enough for the punch line. */
export const delays = { winDelay: 1.7, loseDelay: 1.2 };

/** Who tries to drag it gets the answer that a tap gets. */
class Decoy extends Button {
  override onLoad(): void {
    super.onLoad();
    // The end of the level cancels the touch of a finger that still rests here, and has the last word.
    this.node.on('cancel', (event) => event.interrupted || LevelOutcome.isDecided || this.onClick?.(event), this);
  }
}

/** The bubble of whoever cares how the scene ends; its tail points at (x, y). */
export function voice(x: number, y: number, opening: string) {
  const tail = Math.max(0.15, Math.min(0.85, 0.5 + x / 520));
  const bubble = speechBubble({ x, y, zIndex: 20 }, { opening, tail, wrap: 340, letters: 34 });
  const say = (line: string) => bubble.get(SpeechBubble)!.say(line);
  return {
    bubble,
    say,
    /** What is said and done at the end. */
    closes: (hero: Node, won: string, lost: string | (() => string) = '') =>
      ending((win) => {
        say(win ? won : typeof lost === 'string' ? lost : lost());
        act(hero, win ? 'shengli' : 'shibai');
      }),
    /** A thing that only answers. */
    decoy: (line: string, sound = 'pengzhuang') =>
      component(Decoy, {
        presses: false,
        onClick: ({ target }) => {
          bounce(target);
          PlaySoundMgr.playSound(sound);
          say(line);
        },
      }),
  };
}

class Sway extends Component {
  degrees = 0;
  seconds = 0;

  override start(): void {
    const to = (angle: number) => tween(this.node).to(this.seconds, { angle }, ease.quadInOut);
    to(this.degrees).then(to(-this.degrees)).forever().start();
  }
}

export const sway = (degrees: number, seconds: number) => component(Sway, { degrees, seconds });
