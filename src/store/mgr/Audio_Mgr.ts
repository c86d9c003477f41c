/*
 * Looks up clips through Asset_Mgr and hands them to the engine's audio while the matching switch
 * is on. Each play's id is stored under the sound's name, and the end handlers compare ids, so
 * that a late end of an earlier play does not pass for the current one. The clip's bundle must be
 * loaded beforehand, since the lookup throws otherwise.
 */
import { audio, type Clip, stage } from '../../engine';
import { SWITCH } from '../data/Common_Data';
import { Res_Data } from '../data/Res_Data';
import { Asset_Mgr } from './Asset_Mgr';

const { Audio } = Res_Data.BUNDLE_NAME;

/** Music and effects of the classic games, behind two switches. */
export class Audio_Mgr {
  static readonly Instance = new Audio_Mgr();

  _BGM_Switch = SWITCH.ON;
  _Sound_Switch = SWITCH.ON;
  /** The last play of each sound. */
  readonly mapAudios = new Map<string, number>();
  readonly map_Effect_IsPlaying = new Map<string, boolean>();
  currEffectAudioid = 0;
  IsEffectPlaying = false;
  private musicId = 0;

  /** What goes wrong is only logged. */
  async Play_Music(name: string, bundle?: string, loop = true, onEnd?: () => void): Promise<void> {
    if (this._BGM_Switch === SWITCH.OFF) return;
    try {
      const clip = this.clip(name, bundle);
      audio.music(clip, loop);
      const id = --this.musicId;
      // Music ids count down: the first track gets -1, the next -2, so the timer of the first
      // finds a newer id and stays silent.
      this.mapAudios.set(name, id);
      if (!loop) stage.after(1000 * clip.seconds, () => this.play_Music_End(id, onEnd), stage.root);
    } catch (error) {
      console.log(String(error));
    }
  }

  /** Plays within the call. Answers the clip's length in seconds; a clip that can't be found fails. */
  async Play_Effect(
    name: string,
    bundle?: string,
    loop = false,
    _volume = 1,
    onEnd?: () => void,
  ): Promise<number | undefined> {
    // With the switch off `onEnd` is not called either, so callers must not wait for it.
    if (this._Sound_Switch === SWITCH.OFF) return undefined;
    const clip = this.clip(name, bundle);
    const id = audio.effect(clip, loop, loop ? undefined : () => this.play_Effect_End(name, id, onEnd));
    this.currEffectAudioid = id;
    this.mapAudios.set(name, id);
    // A looping effect has no end handler, so its flag stays true until it is cleared from
    // outside, as by StopAllEffects.
    this.set_Effect_IsPlaying(name, true);
    return clip.seconds;
  }

  Stop_Music(): void {
    audio.stopMusic();
  }
  Pause_Music(): void {
    audio.pauseMusic();
  }
  Resume_Music(): void {
    audio.resumeMusic();
  }
  Is_MusicPlaying(): boolean {
    return audio.musicName !== undefined;
  }
  StopAllEffects(): void {
    for (const id of this.mapAudios.values()) audio.stop(id);
    this.map_Effect_IsPlaying.clear();
    this.IsEffectPlaying = false;
  }
  PauseAllEffects(): void {
    audio.pause();
  }
  PauseAll(): void {
    audio.pause();
    audio.pauseMusic();
  }
  ResumeAll(): void {
    audio.resume();
    audio.resumeMusic();
  }
  StopAll(): void {
    this.StopAllEffects();
    audio.stopAll();
  }

  /**
   * True once the name has been played, even after it ended: stopping leaves the entry in place.
   */
  Is_ExistAudioId(name = ''): boolean {
    return this.mapAudios.has(name);
  }
  set_Effect_IsPlaying(name: string, flag: boolean): void {
    this.map_Effect_IsPlaying.set(name, flag);
    this.IsEffectPlaying = [...this.map_Effect_IsPlaying.values()].includes(true);
  }

  private clip(name: string, bundle?: string): Clip {
    return bundle
      ? Asset_Mgr.Instance.Get_Res(bundle, `audio/${name}`, 'sound')
      : Asset_Mgr.Instance.Get_Res(Audio, name, 'sound');
  }

  /** Other music has no end of this one to tell. */
  private play_Music_End(id: number, onEnd?: () => void): void {
    if (id === this.musicId && audio.musicName !== undefined) onEnd?.();
  }

  private play_Effect_End(name: string, id: number, onEnd?: () => void): void {
    // If a sound starts as 7 and again as 8, the end of 7 leaves the flag true, yet still calls
    // its own `onEnd`.
    if (this.mapAudios.get(name) === id) this.set_Effect_IsPlaying(name, false);
    if (id) onEnd?.();
  }
}
