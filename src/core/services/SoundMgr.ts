import { audio, type Clip } from '../../engine';
import { ResSystem } from '../loading/ResMgr';

const shared = 'resources';

interface Sounding {
  name: string;
  /** None while the clip is still on its way. */
  id?: number;
  loop: boolean;
  stopped: boolean;
}

/** Plays music and effects by name. */
class SoundFront {
  private curEffectMap: Sounding[] = [];
  private orignMusicVolume = 1;
  private orignEffectVolume = 1;
  /** Requests for music are numbered; none before the last one that was met, or before a stop, is met any more. */
  private lastMusic = 0;
  private metMusic = 0;

  init(): void {
    this.orignMusicVolume = audio.volume('music');
    this.orignEffectVolume = audio.volume('effect');
  }

  get musicVolume(): number {
    return audio.volume('music');
  }
  set musicVolume(volume: number) {
    audio.setVolume('music', volume);
  }
  get soundVolume(): number {
    return audio.volume('effect');
  }
  set soundVolume(volume: number) {
    audio.setVolume('effect', volume);
  }
  get musicMuted(): boolean {
    return this.musicVolume === 0;
  }
  set musicMuted(muted: boolean) {
    this.musicVolume = muted ? 0 : this.orignMusicVolume;
  }
  get soundMuted(): boolean {
    return this.soundVolume === 0;
  }
  set soundMuted(muted: boolean) {
    this.soundVolume = muted ? 0 : this.orignEffectVolume;
  }
  get muted(): boolean {
    return this.musicMuted && this.soundMuted;
  }
  set muted(muted: boolean) {
    this.musicMuted = muted;
    this.soundMuted = muted;
  }

  /** Of two different pieces the later request wins; the one that plays already goes on. A missing one changes nothing. */
  playMusic(name: string, loop = true, bundle = shared): void {
    if (this.muted) return;
    const request = ++this.lastMusic;
    ResSystem.loadBundleRes(bundle, bundle === shared ? `sound/${name}` : name, 'sound', (_error, clip) => {
      if (!clip || request <= this.metMusic) return;
      this.metMusic = request;
      audio.music(clip, loop);
    });
  }

  /** Answers the sound's id when its clip is in memory. */
  playSound(name: string, loop = false, bundle = shared): number | undefined {
    if (this.muted) return undefined;
    const sounding: Sounding = { name, loop, stopped: false };
    this.curEffectMap.push(sounding);
    this.fetch(name, bundle, (clip) => {
      if (clip && !sounding.stopped) sounding.id = audio.effect(clip, loop, () => this.forget(sounding));
      else this.forget(sounding);
    });
    return sounding.id;
  }

  stopMusic(): void {
    this.metMusic = this.lastMusic;
    audio.stopMusic();
  }
  pauseMusic(): void {
    audio.pauseMusic();
  }
  resumeMusic(): void {
    audio.resumeMusic();
  }

  stopSound(audioId: number): void {
    for (const sounding of this.curEffectMap.filter(({ id }) => id === audioId)) this.stop(sounding);
  }
  stopSoundByRes(name: string): void {
    for (const sounding of this.curEffectMap.filter((one) => one.name === name)) this.stop(sounding);
  }
  stopLoops(): void {
    for (const sounding of this.curEffectMap.filter(({ loop }) => loop)) this.stop(sounding);
  }
  stopAllSounds(): void {
    for (const sounding of [...this.curEffectMap]) this.stop(sounding);
  }

  /** An effect that a game's folder lacks is the shared one of that name. What is in memory comes within the call. */
  private fetch(name: string, bundle: string, play: (clip?: Clip) => void): void {
    const common = (path: string) =>
      ResSystem.loadBundleRes(shared, `sound/${path}`, 'sound', (_error, clip) => play(clip));
    const namesake = name.slice(name.lastIndexOf('/') + 1);
    if (bundle === shared) common(name);
    else if (ResSystem.lacks(bundle, name, 'sound')) common(namesake);
    else
      ResSystem.loadBundleRes(bundle, name, 'sound', (_error, clip) => {
        if (clip) play(clip);
        else common(namesake);
      });
  }

  private stop(sounding: Sounding): void {
    sounding.stopped = true;
    if (sounding.id !== undefined) audio.stop(sounding.id);
    this.forget(sounding);
  }

  private forget(sounding: Sounding): void {
    this.curEffectMap = this.curEffectMap.filter((one) => one !== sounding);
  }
}

export const SoundMgr = new SoundFront();
