import { each, farthest, type Join, latest, parts, union } from '../../core/save/joins';
import { isRecord, StorageDataMgr } from '../../core/save/StorageDataMgr';
import { TimeSystem } from '../../core/services/TimeSystem';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { type Skin, SkinCfg } from './SkinCfg';

interface SkinRecord {
  /** Owned for good, in the order gained. */
  skinList: number[];
  curSkin: number;
  /** The end of each loan, in server seconds. */
  limitSkinMap: Record<string, number>;
}

const joins: Record<string, Join> = { skinList: union, limitSkinMap: each(farthest) };
const joinSkins = parts((name) => joins[name] ?? latest);

const atFirst = (): SkinRecord => ({ skinList: [1], curSkin: 1, limitSkinMap: {} });

/** Which skins the player owns or has on loan, and the one in use. */
class Skins {
  readonly storageKey = 'SkinStorageKey';
  readonly skinCfgMap = new Map(SkinCfg.map((skin) => [skin.id, skin]));
  readonly dailySkin = SkinCfg.find(({ isDaily }) => isDaily)!.id;
  data = atFirst();

  init(): void {
    const isSkin = (id: unknown): id is number => this.skinCfgMap.has(id as number);
    const stored = StorageDataMgr.getObject<Partial<SkinRecord>>(this.storageKey, atFirst());
    const skinList = Array.isArray(stored.skinList) ? [...new Set(stored.skinList.filter(isSkin))] : [];
    for (const { id, open } of SkinCfg) if (open && !skinList.includes(id)) skinList.push(id);
    const loans = Object.entries(isRecord(stored.limitSkinMap) ? stored.limitSkinMap : {});
    const limitSkinMap = Object.fromEntries(loans.filter(([, end]) => Number.isFinite(end)));
    this.data = { skinList, curSkin: skinList[0], limitSkinMap };
    if (isSkin(stored.curSkin) && (skinList.includes(stored.curSkin) || stored.curSkin in limitSkinMap))
      this.data.curSkin = stored.curSkin;
  }

  hasSkin(id: number): boolean {
    return this.getLeftTime(id) > 0 || this.data.skinList.includes(id);
  }
  /** Lends the skin for one more day. The caller saves. */
  addLimitSkin(id: number): void {
    const loans = this.data.limitSkinMap;
    const from = this.getLeftTime(id) > 0 ? loans[id] : TimeSystem.getServerTime();
    loans[id] = from + TimeSystem.oneDaySecond;
  }
  /** The caller saves. */
  addSkin(id: number): void {
    if (!this.hasSkin(id)) this.data.skinList.push(id);
  }
  setCurSkin(id: number): void {
    this.data.curSkin = id;
    this.saveData();
  }
  saveData(): void {
    StorageDataMgr.setObject(this.storageKey, this.data, joinSkins);
  }
  /** Takes over what another page of the game has stored meanwhile. */
  catchUp(): void {
    StorageDataMgr.joinStored(this.storageKey, this.data, joinSkins);
  }
  getSkinCfg(id: number): Skin | undefined {
    return this.skinCfgMap.get(id);
  }
  getLeftTime(id: number): number {
    return Math.max(0, (this.data.limitSkinMap[id] ?? 0) - TimeSystem.getServerTime());
  }
  /** A loan that has ended gives the first owned skin back. */
  checkLimitTime(): void {
    const { curSkin, limitSkinMap, skinList } = this.data;
    if (curSkin in limitSkinMap && !this.hasSkin(curSkin)) this.data.curSkin = skinList[0];
  }
  showGetUI(id: number): void {
    UIWind.show(UIDef.Urls.UI.SkinGetUI, { skinCfg: this.getSkinCfg(id) });
  }
}

export const SkinSystem = new Skins();
