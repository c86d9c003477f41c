/*
 * Writes game events to the console and works out the level name and stored times that go with
 * reports. The level comes from `GamingData` at the moment of the call. Only `reportGameEnd`
 * reaches further, into the ad store.
 */
import { GamingData } from '../core/app/GamingData';
import { GameHardAddConfig } from '../core/catalogue/GameHardAddConfig.json';
import { StorageData } from '../core/save/StorageData';
import { AD_TYPE } from '../store/Ad/Ad_Data_Base';
import { Ad_Mgr } from '../store/Ad/Ad_Mgr';
import { ReportEventType } from './SDKDef';

/**
 * Reads the level when called, so a report about a finished level must come before `curGameLevel`
 * moves on.
 */
function tell(name: string, type: string): void {
  console.info(`${name} =========================== `, type, '  curGameLevel : ', GamingData.curGameLevel);
}

/** What happened in the program, for statistics: log lines so far. */
export const ReportSystem = {
  reportMainBtn(btnName: string): void {
    console.info('reportMainBtn =========================== ', ReportEventType.System_show, '  btnName : ', btnName);
  },
  reportFirstEnterGame(): void {},
  reportFirstEnterLevel(): void {},
  reportGameStart(): void {
    tell('reportGameStart', ReportEventType.Pattern_start);
  },
  reportGameExit(): void {
    tell('reportGameExit', ReportEventType.Pattern_exit);
  },
  /** Also lets the store show its ads for results. */
  reportGameEnd(): void {
    tell('reportGameEnd', ReportEventType.Pattern_end);
    Ad_Mgr.Instance.Show_My_Ad(true, AD_TYPE.Native_Custom_Result);
    Ad_Mgr.Instance.Show_Box();
  },
  report(eventName: string, value?: unknown): void {
    console.info('发送埋点:', eventName, ' ', value);
  },
  /** The level as reports name it: "12", or "12_2" in games with stages. */
  getReportLevel(): string {
    const { curGameLevel, curGamePro } = GamingData;
    return this.needSubLevel() ? `${curGameLevel}_${curGamePro}` : String(curGameLevel);
  },
  needSubLevel(): boolean {
    // A game type has stages when `GameHardAddConfig` lists it at least once.
    return GameHardAddConfig.some(({ GameType }) => GameType === GamingData.curGameType);
  },
  getReportTime(key: string): number {
    // A key that was never stored gives 0, the same as a stored 0.
    return StorageData.playerData.reportTimeMap[key] ?? 0;
  },
};
