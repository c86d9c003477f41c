import { App } from '../core/app/App';
import { EventDef } from '../core/app/EventDef';
import { QuonEventDef, QuonEventDispatcher } from '../core/app/QuonEvent';
import { ServerStorageSystem } from '../core/save/ServerStorageSystem';
import { StorageData } from '../core/save/StorageData';
import { AdaptSystem } from '../core/services/AdaptSystem';
import { CommonTipSystem } from '../core/services/CommonTipSystem';
import { TimeSystem } from '../core/services/TimeSystem';
import { UIClassFactory } from '../core/windows/UIClassFactory';
import { Component, device, stage } from '../engine';
import { EntranceScene } from '../flow/levels/EntranceScene';
import { AdPushSystem } from '../platform/AdPushSystem';
import { QuonSDKMgr } from '../platform/QuonSDKMgr';
import { PokerSnackSystem } from './challenges/PokerSnackSystem';
import { SoundSettings } from './main/SoundSettings';
import { PowerSystem } from './purse/PowerSystem';
import { UnlockAllGameSystem } from './purse/UnlockAllGameSystem';
import { RankAreaSystem } from './rankings/RankAreaSystem';
import { SkinSystem } from './skins/SkinSystem';

/** The player may have played on in another page. */
function catchUp(): void {
  StorageData.catchUp();
  SkinSystem.catchUp();
  SoundSettings.init();
}
/** What these systems and the counter of stamina have copied from the record. */
function followRecord(): void {
  PowerSystem.checkInfinitePowerBuff();
  UnlockAllGameSystem.checkUnlockBuff();
  App.inst.dispatchEventWith(EventDef.RefreshPower);
}

/** Starts the program in a fixed order and drives the services that outlive every scene. */
export class GameDrive extends Component {
  static inst: GameDrive;

  isDebug = false;
  showLog = false;
  /** With `isDebug`, the lists of levels show all as won. */
  isUnlockAllLevels = false;
  // With `isDebug`, what the rules see is drawn over the game: areas, bodies, the triangles of meshes.
  showBoundingBox = false;
  showPhysicsDraw = false;
  showMesh = false;

  static scheduleOnce(callback: () => void, delaySeconds: number): void {
    GameDrive.inst.scheduleOnce(() => callback(), delaySeconds);
  }

  override onLoad(): void {
    GameDrive.inst = this;
  }
  override start(): void {
    UIClassFactory.init();
    this.gameConfig();
    this.initData();
    this.initSystem();
    this.openSchedule();
    this.initSDK();
    this.gameStart();
  }
  override update(dt: number): void {
    ServerStorageSystem.update(dt);
    TimeSystem.update(dt);
  }

  /** Without debugging only information is written. */
  gameConfig(): void {
    stage.restoreSystems();
    if (this.isDebug && (this.showBoundingBox || this.showPhysicsDraw || this.showMesh))
      // The physics that it reads would otherwise burden every start.
      import('../core/app/DebugShapes').then(({ debugShapes }) => stage.root.add(debugShapes(this)));
    if (this.isDebug && this.showLog) return;
    for (const output of ['log', 'error', 'warn'] as const) console[output] = () => {};
  }
  initData(): void {
    StorageData.init();
  }
  initSystem(): void {
    AdaptSystem.init();
    PowerSystem.init();
    UnlockAllGameSystem.init();
    CommonTipSystem.init();
    RankAreaSystem.init();
    PokerSnackSystem.initData();
    SkinSystem.init();
    SoundSettings.init();
    device.onReturn.add(catchUp);
    QuonEventDispatcher.on(QuonEventDef.recordChange, followRecord, this);
  }
  openSchedule(): void {
    this.schedule((dt) => {
      PowerSystem.update(dt);
      CommonTipSystem.update(dt);
      UnlockAllGameSystem.update(dt);
    });
  }
  /** The program doesn't wait for it. */
  initSDK(): void {
    QuonSDKMgr.init();
  }
  gameStart(): void {
    AdPushSystem.init();
    App.inst.startScene = EntranceScene;
    App.inst.start();
  }
}
