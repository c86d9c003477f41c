import { Platform } from '../../platform/Platform';
import Config from '../app/Config';
import { program } from '../app/program';
import { CommonTipSystem } from '../services/CommonTipSystem';
import { isRecord, StorageDataMgr } from './StorageDataMgr';
import { joinRecords } from './saveFields';

/** Where the record is kept. */
interface SaveStore {
  read(): unknown;
  /** Takes into the record what another page of the game has stored meanwhile. */
  catchUp?(record: object): void;
  write(record: object, text?: string, done?: (ok: boolean, message?: string) => void): void;
}

const browserKey = 'playerData';
export const playerDataFilePath = `ttfile://user/${Config.gameId}Data`;

let isWarned = false;
/** Once, and not before the loading screen has gone: the first save comes earlier. */
function warnPlayer(): void {
  if (isWarned) return;
  isWarned = true;
  const tell = () => CommonTipSystem.showCommonTip('浏览器无法保存进度，关闭页面后会丢失');
  if (program.settled) program.settled.then(tell);
  else tell();
}

const browser: SaveStore = {
  read() {
    console.log('...........web环境使用测试存取数据---取');
    const record = StorageDataMgr.getObject<object | undefined>(browserKey, undefined);
    console.log('playerData', record);
    return record;
  },
  catchUp(record) {
    StorageDataMgr.joinStored(browserKey, record, joinRecords);
  },
  write(record) {
    console.log('...........web环境使用测试存取数据---存');
    program.keepsProgress = StorageDataMgr.setObject(browserKey, record, joinRecords);
    if (!program.keepsProgress) warnPlayer();
  },
};

/** The next save replaces what can't be used, so it is put aside. */
const putAside = (text: string) => Platform.host!.writeText(`${playerDataFilePath}.damaged`, text, () => {});

/** The platform tells a missing file from an unreadable one by nothing, so the first save looks once more. */
let isUnread = false;
function keepUnread(): void {
  isUnread = false;
  try {
    const text = Platform.host!.readText(playerDataFilePath);
    if (text) putAside(text);
  } catch {
    // There is none.
  }
}

const file: SaveStore = {
  read() {
    let text = '';
    try {
      text = Platform.host!.readText(playerDataFilePath);
      console.log('readFile 调用成功', text);
      const record: unknown = JSON.parse(text);
      if (isRecord(record)) return record;
    } catch (error) {
      console.log('调用失败', error);
    }
    if (text) putAside(text);
    else isUnread = true;
    return undefined;
  },
  write(record, text = JSON.stringify(record), done) {
    if (isUnread) keepUnread();
    Platform.host!.writeText(playerDataFilePath, text, (error) => {
      console.log(error === undefined ? 'savePlayerData 调用成功' : 'savePlayerData 调用失败', error ?? '');
      done?.(error === undefined, error);
    });
  },
};

/** None where this platform keeps nothing. */
export const saveStore = (): SaveStore | undefined =>
  Platform.isMiniPlatform() ? file : Platform.isWebPlatform() ? browser : undefined;
