import { Scene_Base } from '../base/Scene_Base';

/** Names a prefab and the component on its root; never put on a node itself. */
export type Descriptor = Pick<Scene_Base, '_sceneName'>;

export function descriptor(name: string): Scene_Base {
  const made = new Scene_Base();
  made._sceneName = name;
  return made;
}

/** The keys of a table, each with its prefab's name. */
const table = <K extends string>(prefabs: Readonly<Record<K, string>>) =>
  Object.fromEntries(
    Object.entries<string>(prefabs).map(([key, name]) => [key, descriptor(name)]),
  ) as unknown as Record<K, Scene_Base>;

/** All prefabs of the store build. Every read of a table gives fresh descriptors. */
export class Scene_Data {
  /** The live scenes by name. */
  static readonly Scene_Map = new Map<string, Scene_Base>();

  static get SCENE() {
    return table({
      _Loading: 'Scene_Loading',
      _PrivacyPolicy_Health: 'Scene_PrivacyPolicy_Health',
      _Game_QieNingMeng: 'Scene_Game_QieNingMeng',
      _Success_QieNingMeng: 'Scene_Success_QieNingMeng',
      _Failed_QieNingMeng: 'Scene_Failed_QieNingMeng',
      _Game_WuGui: 'Scene_Game_WuGui',
      _Game_End_WuGui: 'Scene_Game_End_WuGui',
      _Select_Level_AnZanTing: 'Scene_Select_Level_AnZanTing',
      _Success_AnZanTing: 'Scene_Success_AnZanTing',
      _Failed_AnZanTing: 'Scene_Failed_AnZanTing',
      _Game_FangWuPinTu: 'Scene_Game_FangWuPinTu',
      _Success_FangWuPinTu: 'Scene_Success_FangWuPinTu',
      _Failed_FangWuPinTu: 'Scene_Failed_FangWuPinTu',
      _Main_KouSuan: 'Scene_Main_KouSuan',
      _Matching_KouSuan: 'Scene_Matching_KouSuan',
      _Game_KouSuan: 'Scene_Game_KouSuan',
      _Success_KouSuan: 'Scene_Success_KouSuan',
      _Failed_KouSuan: 'Scene_Failed_KouSuan',
    });
  }

  static get GAME() {
    return table({
      _AnZanTing_1: 'Scene_Game_AnZanTing_1',
      _AnZanTing_2: 'Scene_Game_AnZanTing_2',
      _AnZanTing_3: 'Scene_Game_AnZanTing_3',
    });
  }

  static get UI() {
    return table({
      _Animation: 'UI_Animation',
      _Set: 'UI_Set',
      _Toast: 'UI_Toast',
      _Pause: 'UI_Pause',
      _Select_Order: 'UI_Select_Order',
      _AddTime_FangWuPinTu: 'UI_AddTime_FangWuPinTu',
      _Tips_FangWuPinTu: 'UI_Tips_FangWuPinTu',
    });
  }

  static get COMPONENTS() {
    return {
      ...table({
        NiMeng_One: 'NingMeng_One',
        Progress_Bar: 'Progress_Bar',
        Order_One: 'Order_One',
        WuGui_One: 'WuGui_One',
        Gift_Bag_One: 'Gift_Bag_One',
        AnZanTing_Level_One: 'AnZanTing_Level_One',
        Box_One: 'Box_One',
        Select_One: 'Select_One',
        Grade_One: 'Grade_One',
        PK_One: 'PK_One',
        Key_One: 'Key_One',
        Question_One: 'Question_One',
      }),
      /** Not a prefab: the name of the component on countdown labels. */
      Count_Down: 'Count_Down',
    };
  }
}
