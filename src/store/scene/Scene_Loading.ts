/*
 * Loads the store's bundles and resources behind a progress bar and then hands over to the game.
 * The bar runs on a timer of its own, while the loading chain ends in finish, which checks that
 * everything has really arrived. If so, the game opens and this scene goes away shortly after; if
 * not, the bar stops and a tap on the background restarts the program.
 */
import { tone, white } from '../../art/drawing/palette';
import { barFill, barTrack } from '../../art/panels/panels';
import { program } from '../../core/app/program';
import { component, instantiate, label, node, pictureNode, prefab, Sprite } from '../../engine';
import { logo } from '../art/logo';
import { Scene_Base } from '../base/Scene_Base';
import { storeBundles } from '../bundles';
import { cover } from '../components/screen';
import { stillOf } from '../components/stillOf';
import { Asset_Mgr } from '../mgr/Asset_Mgr';
import { GameData_Mgr } from '../mgr/GameData_Mgr';
import { Res_Mgr } from '../mgr/Res_Mgr';
import { isGameThere, openGame } from './openGame';

const isStoreThere = () => Object.keys(storeBundles).every((name) => Asset_Mgr.Instance.Get_Bundle(name));

/** Shows a bar until everything is in memory, then opens the game. */
export class Scene_Loading extends Scene_Base {
  override _sceneName = 'Scene_Loading';
  /** How full the bar is, up to 100. */
  _N = 0;

  override start(): void {
    const bar = this._view.bar.get(Sprite)!;
    bar.kind = 'filled';
    bar.fill = 'x';
    this.show(0);
    this.schedule(this.advance, 0.1);
    Asset_Mgr.Instance.Load_Subpackage(() => Res_Mgr.Instance.Load_AllRes(() => this.finish()));
  }

  /**
   * The bar follows time and not the loading: at 3 every 0.1 seconds it is full after 34 steps,
   * about 3.4 seconds, and waits there.
   */
  private readonly advance = () => this.show(this._N + 3);

  private finish(): void {
    // The callback alone doesn't prove success, so the game and each store bundle are looked up.
    if (!isGameThere() || !isStoreThere()) {
      this.offerRestart();
      return;
    }
    this.show(100);
    performance.mark('in memory');
    this.node.add(stillOf(instantiate(Res_Mgr.Instance.Get_Preb('Ad_Buttons'))), 0);
    this.scheduleOnce(() => {
      GameData_Mgr.Instance.init();
      openGame();
      // The first window takes a few frames; the bare stage would flash in between.
      this.scheduleOnce(() => {
        this.dispose();
        program.settle();
      }, 0.25);
    }, 1);
  }

  /** Without a network the rest never comes. */
  private offerRestart(): void {
    this.unschedule(this.advance);
    this.set_Label(this._view.lbl_Loading, '加载失败，点击屏幕重试');
    const restart = () => {
      // On a weak network the page stays a while.
      this.set_Label(this._view.lbl_Loading, '加载中...');
      program.restart();
    };
    this._view.bg.on('end', restart, this);
  }

  private show(share: number): void {
    // The timer keeps running after loading ends, so the cap holds the bar at full.
    this._N = Math.min(100, share);
    this._view.bar.get(Sprite)!.range = this._N / 100;
  }
}

/**
 * The fill is 12 smaller each way, 448 × 40, leaving a margin of 6 all round.
 */
const track = [460, 52] as const;

export const loadingPrefab = prefab('Scene_Loading', () =>
  node('Scene_Loading', {}, [
    component(Scene_Loading),
    cover('bg', 'park'),
    pictureNode('Loading_Bg', logo(), { y: 357 }),
    pictureNode('bar_Bg', barTrack(...track), { y: -176 }),
    pictureNode('bar', barFill(track[0] - 12, track[1] - 12, 'sun'), { y: -176 }),
    node('lbl_Loading', { y: -112 }, [label('加载中...', 36, { color: white, cut: tone.leaf.deep })]),
  ]),
);
