/*
 * Makes a page of buttons: one stops the music, one for each mood starts a piece, and one for each
 * recipe plays an effect.
 */
import { type Mood, moods } from '../../src/art/music/moods';
import { music } from '../../src/art/music/music';
import { renderAside } from '../../src/art/sound/aside';
import { effect, recipes } from '../../src/art/sound/sounds';
import { audio } from '../../src/engine';
import { attachView } from '../../src/view/view';

function button(text: string, act: () => void): HTMLElement {
  const made = document.createElement('button');
  made.textContent = text;
  made.addEventListener('click', act);
  return made;
}

export async function soundsPage(main: HTMLElement): Promise<void> {
  const speaker = document.createElement('div');
  // The view is attached to this element instead of `main`; hidden, it leaves the page to the
  // buttons.
  speaker.hidden = true;
  main.append(
    speaker,
    button('silence', () => audio.stopMusic()),
    ...(Object.keys(moods) as Mood[]).map((mood) => button(`♪ ${mood}`, () => audio.music(music(mood, 'gallery')))),
    ...Object.entries(recipes).map(([name, { names }]) =>
      button(name, () => {
        // A recipe may list several names, separated by spaces; the first stands for all.
        const clip = effect(names.split(' ')[0]);
        if (clip) audio.effect(clip);
      }),
    ),
  );
  await attachView(speaker, { renderAside });
}
