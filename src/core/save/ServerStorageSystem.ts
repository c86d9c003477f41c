/*
 * Syncs the save record with a copy on the game server, letting the versions decide the direction.
 * `onFinishLoadLocalData` starts this once the record is loaded and fetches an `openId` first if
 * there is none; later `update` adds up frame time and compares again. The record belongs to
 * `StorageData` and is changed in place here. Saving it there calls back into `addVersion`, which
 * marks the local copy as newer.
 */
import { GameServer } from '../../platform/GameServer';
import { HttpSystem } from '../../platform/HttpSystem';
import { Platform } from '../../platform/Platform';
import Config from '../app/Config';
import { Base64Helper } from './Base64Helper';
import { StorageData } from './StorageData';
import { isRecord } from './StorageDataMgr';
import type { SaveRecord } from './saveFields';

type Answer = Record<string, unknown> | undefined;

/** Keeps a copy of the save on the game server; of two versions the higher one wins. */
class ServerStorage {
  /** The version that the server is known to hold. */
  serverDataVersion = 0;
  /** Least seconds between two comparisons. */
  readonly autoUpdateTime = 600;
  /**
   * Set once the server has answered a comparison, even with an empty or unreadable copy.
   */
  isGetServerData = false;
  private passTime = 0;

  addVersion(): void {
    const record = this.getLocalData();
    // A missing or zero version counts as 1, so the first save gives 2.
    record.version = (record.version || 1) + 1;
    console.log(' addVersion', record.version);
  }

  onFinishLoadLocalData(): void {
    if (!Platform.isMiniPlatform()) return;
    if (this.getLocalData().openId) {
      this.checkUpdateOrUploadData();
      return;
    }
    Platform.host?.login((login, error) => {
      if (!login) {
        console.log('login 调用失败', error);
        return;
      }
      console.log('login 调用成功');
      const params = { gameId: Config.gameId, code: login.code };
      this.Get('admin/api/getopenid2', params, (answer) => {
        const id = answer?.openid;
        if (typeof id !== 'string' || !id) return;
        // Stored before the comparison, which returns at once without an id.
        this.getLocalData().openId = id;
        this.saveToLocal();
        this.checkUpdateOrUploadData();
      });
    });
  }

  update(dt: number): void {
    const record = this.getLocalData();
    // There is no record before `StorageData.init`, so earlier frames do nothing.
    if (!record) return;
    record.serverUpdateTime ??= 0;
    // A step above 0.1 counts as 0.016, so a long gap of 30 hardly moves the count towards 60.
    this.passTime += dt > 0.1 ? 0.016 : dt;
    if (this.passTime < 60) return;
    this.passTime = 0;
    console.log(`每隔${this.autoUpdateTime}更新一次数据`);
    // The stored time decides: 590 seconds after the last comparison nothing happens, at 600 it
    // runs. Passing `false` keeps the record from being replaced during play.
    if (this.getCurTime() - record.serverUpdateTime >= this.autoUpdateTime) this.checkUpdateOrUploadData(false);
  }

  /** Only the comparison at the start of the program may replace the local record. */
  checkUpdateOrUploadData(
    allowDownload = true,
    onUpload?: () => void,
    onDownload?: () => void,
    onSame?: () => void,
  ): void {
    const { openId } = this.getLocalData();
    if (!openId) return;
    // Stamped before the answer comes, so a failed request also waits for the next interval.
    this.setUpdateServerTime();
    console.log('刷新本地或服务器数据');
    const params = { gameid: Config.gameId, data_name: 'playerData', userid: openId };
    this.Get('admin/Gameapi/get_cloud_user_data', params, (answer) => {
      // Without an answer an upload is tried, which `uploadPlayerData` refuses if the server is
      // known to hold this version.
      if (!answer) {
        this.uploadPlayerData(onUpload);
        return;
      }
      this.isGetServerData = true;
      const copy = decoded(answer.data);
      if (!copy) {
        console.log(answer.data ? '更新服务器数据,反编码失败' : '更新服务器数据,服务器数据为空');
        // An empty or unreadable copy counts as version 0, so the version check in
        // `uploadPlayerData` lets the record through.
        this.serverDataVersion = 0;
        this.uploadPlayerData(onUpload);
        return;
      }
      // With local 12, a remote 9 leads to an upload, 12 to nothing, and 15 to a download if
      // `allowDownload` is set.
      const local = this.getLocalData().version ?? 0;
      const remote = copy.version;
      // A copy whose version is no number decides nothing: neither side changes and no callback
      // runs.
      if (typeof remote !== 'number') return;
      if (local === remote) {
        console.log('服务器和本地数据版本一致 version=', local);
        onSame?.();
      } else if (local > remote) {
        console.log('本地数据更新服务器数据');
        this.uploadPlayerData(onUpload);
      } else if (allowDownload) {
        console.log('服务器数据更新本地数据');
        this.updateFromServer(copy);
        onDownload?.();
      }
    });
  }

  uploadPlayerData(callback?: () => void): void {
    const record = this.getLocalData();
    if (!record.openId) return;
    record.version ||= 1;
    // Only a successful upload raises `serverDataVersion` above 0, so until then each attempt
    // passes this.
    if (record.version <= this.serverDataVersion) return;
    // A record at version 3 goes up as 10, and the local record takes that number too.
    record.version = Math.max(10, record.version);
    // Copied now, because the record may be saved again before the answer comes and
    // `serverDataVersion` must get the version that was sent.
    const { version, openId } = record;
    // The record goes through JSON, Base64 and URL escapes; `decoded` undoes them in reverse
    // order.
    const body = {
      gameid: Config.gameId,
      data_name: 'playerData',
      userid: openId,
      user_data: encodeURIComponent(Base64Helper.encode(JSON.stringify(record))),
    };
    console.log('更新服务器用户数据上传');
    this.Post('admin/gameapi/save_cloud_user_data', body, (answer) => {
      console.log('更新服务器用户数据上传返回:', answer);
      // After a failure `serverDataVersion` stays as it was, so a later attempt sends the record
      // again.
      if (!answer || answer.errcode) return;
      this.serverDataVersion = version;
      callback?.();
    });
  }

  setUpdateServerTime(): void {
    this.getLocalData().serverUpdateTime = this.getCurTime();
    this.saveToLocal();
  }
  updateFromServer(record: object): void {
    this.updateLocalData(record);
  }
  updateLocalData(record: object): void {
    StorageData.syncPlayerData(record);
    this.saveToLocal();
  }
  getLocalData(): SaveRecord {
    return StorageData.getCurrPlayerData();
  }
  saveToLocal(): void {
    StorageData.setPlayerData();
  }
  getCurTime(): number {
    return Math.round(Date.now() / 1000);
  }
  /**
   * An answer that is no record reaches the callback as undefined.
   */
  Get(path: string, params: Record<string, unknown>, callback: (answer: Answer) => void): void {
    HttpSystem.Get(`${GameServer.httpRoot}/${path}`, params, (answer) =>
      callback(isRecord(answer) ? answer : undefined),
    );
  }
  Post(path: string, params: Record<string, unknown>, callback: (answer: Answer) => void): void {
    HttpSystem.Post(`${GameServer.httpRoot}/${path}`, params, (answer) =>
      callback(isRecord(answer) ? answer : undefined),
    );
  }
}

/** The record in a copy's text; none when it holds no record. */
function decoded(data: unknown): Record<string, unknown> | undefined {
  if (typeof data !== 'string' || !data) return undefined;
  try {
    // Bad Base64 decodes to an empty text, on which `JSON.parse` throws, so it ends in the catch
    // like broken JSON.
    const record: unknown = JSON.parse(Base64Helper.decode(decodeURIComponent(data)));
    if (isRecord(record)) return record;
  } catch (error) {
    console.error('更新服务器数据,解析用户数据失败error=', error);
  }
  return undefined;
}

export const ServerStorageSystem = new ServerStorage();
