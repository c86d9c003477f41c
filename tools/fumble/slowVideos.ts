import { stage } from '../../src/engine';
import { Ad_Base } from '../../src/store/Ad/Ad_Base';
import { Ad_Data_Base } from '../../src/store/Ad/Ad_Data_Base';
import { Ad_Mgr } from '../../src/store/Ad/Ad_Mgr';

/** Milliseconds after which the longest video ends. */
const longest = 4000;

class Settings extends Ad_Data_Base {
  override video_Id = 'video';
}

/**
 * Lets videos end as in a store: some at once, most later, and a quarter of them without a reward. The fingers go on
 * meanwhile, so that a reward meets whatever they have made of the game.
 */
export function slowVideos(random: () => number): void {
  const store = new Ad_Base(new Settings());
  store.host = {
    showVideo: (_unit, answer) => {
      const wait = random() < 0.25 ? 0 : longest * random();
      const earned = random() < 0.75;
      stage.after(wait, () => stage.answer(() => answer(earned)), stage.root);
    },
  };
  Ad_Mgr.Instance.AD = store;
}
