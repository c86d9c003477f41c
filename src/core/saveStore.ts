/*
 * Chooses where the player's record lives and hides the choice behind read and write. On a mini
 * platform the record is JSON text in a file reached through Platform.host, and in a browser it
 * goes through StorageDataMgr. Callers ask saveStore() for the store and must cope with undefined
 * where neither platform applies. Only the file store uses text and done.
 */
import { Platform } from '../platform/Platform';
import Config from './Config';
import { isRecord, StorageDataMgr } from './StorageDataMgr';

/** Where the record is kept. */
interface SaveStore {
  read(): unknown;
  write(record: object, text?: string, done?: (ok: boolean, message?: string) => void): void;
}

const browserKey = 'playerData';
export const playerDataFilePath = `ttfile://user/${Config.gameId}Data`;

const browser: SaveStore = {
  read() {
    console.log('...........web环境使用测试存取数据---取');
    const record = StorageDataMgr.getObject<object | undefined>(browserKey, undefined);
    console.log('playerData', record);
    return record;
  },
  write(record) {
    console.log('...........web环境使用测试存取数据---存');
    StorageDataMgr.setObject(browserKey, record);
  },
};

const file: SaveStore = {
  read() {
    // Declared outside the try so that it still tells afterwards how far reading got: empty when
    // readText threw, filled when the parsing or the isRecord test failed.
    let text = '';
    try {
      text = Platform.host!.readText(playerDataFilePath);
      console.log('readFile 调用成功', text);
      const record: unknown = JSON.parse(text);
      if (isRecord(record)) return record;
    } catch (error) {
      console.log('调用失败', error);
    }
    // The next save replaces what can't be used, so it is put aside.
    if (text) Platform.host!.writeText(`${playerDataFilePath}.damaged`, text, () => {});
    return undefined;
  },
  write(record, text = JSON.stringify(record), done) {
    Platform.host!.writeText(playerDataFilePath, text, (error) => {
      console.log(error === undefined ? 'savePlayerData 调用成功' : 'savePlayerData 调用失败', error ?? '');
      done?.(error === undefined, error);
    });
  },
};

/** None where this platform keeps nothing. */
export const saveStore = (): SaveStore | undefined =>
  Platform.isMiniPlatform() ? file : Platform.isWebPlatform() ? browser : undefined;
