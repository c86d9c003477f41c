/** The windows, in the package that holds each. */
export const windows = {
  Loading: ['LoadingUI'],
  Verify: ['VerifyUI'],
  Main: [
    'MainUI',
    'BlockTouchUI',
    'PowerUI',
    'InfinitePowerUI',
    'RankUI',
    'SkinUI',
    'MergeTenTipUI',
    'RankTipUI',
    'CoinUI',
    'NoticeUI',
    'SelectLevelUI',
    'SelectGameUI',
  ],
  Second: [
    'SettingUI',
    'LevelSelectUI',
    'MainLevelSelectUI',
    'ChangeSceneAniUI',
    'UnlockAllGameUI',
    'AddChipUI',
    'GameHardAddUI',
    'DailyChallengeUI',
    'DailyChallengeMtUI',
    'GameReviveUI',
    'MainGameListUI',
    'SideGiftUI',
    'AnchorRecommendateUI',
  ],
  Game: [
    'GameWinUI',
    'GamingUI',
    'GamingUICoin',
    'GamingUINew',
    'GameTipUI',
    'GameResultUI',
    'GamePushTipUI',
    'GameTipPokerUI',
    'FireFightStartAniUI',
    'GamePauseUI',
    'GameFailUI',
    'GameWinNewUI',
    'GameBoardUnlockUI',
    'SkinGetUI',
    'ChallengeResUI',
    'GameTipVideoUI',
    'GameWashUI',
    'SnackPanelUI',
  ],
  Guide: ['PokerGuideUI', 'MjongGuideUI'],
  Majiang: ['EveryDayRewardUI', 'MaJiangUI', 'MajiangTipUI', 'RankMJUI', 'RankSnackUI', 'RankDailyUI'],
} as const;

type Pack = keyof typeof windows;
/**
 * The union of the names in the table, kept as literals by its `as const`. A name that the table
 * lacks does not compile in `modalWindows` or as the `resName` of a `BaseUI`.
 */
export type WindowName = (typeof windows)[Pack][number];
/** The loading window's address stands under a key of its own. */
type UrlKey = Exclude<WindowName, 'LoadingUI'> | 'LoaingUI';

/**
 * `Object.keys` is typed as plain strings, so the cast brings the package names back.
 */
const packs = Object.keys(windows) as Pack[];
const placed = packs.flatMap((pack) => windows[pack].map((name) => [pack, name] as const));
/**
 * Makes an object in which each key is its own value: `keyed(['PowerCom'])` gives `{ PowerCom:
 * 'PowerCom' }`. `Object.fromEntries` forgets the single names, and the cast restores them, so a
 * misspelt key is an error at compile time.
 */
const keyed = <K extends string>(names: readonly K[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [N in K]: N };

/** Names and addresses of all windows and of the components that packages share. */
export const UIDef = {
  Pack: keyed(packs),
  PackUrl: {
    LoadingUrl: 'fgui/Loading',
    MainUrl: 'fgui/Main',
    SecondUrl: 'fgui/Second',
    GameUrl: 'fgui/Game',
    GuideUrl: 'fgui/Guide',
  },
  Res: {
    UI: keyed(placed.map(([, name]) => name)),
    Com: keyed([
      'PowerCom',
      'CommonTip',
      'MainGameList',
      'LevelTip',
      'IncisionFontCom',
      'CoinComponent',
      'ChipComponent',
    ]),
  },
  Urls: {
    UI: Object.fromEntries(
      placed.map(([pack, name]) => [name === 'LoadingUI' ? 'LoaingUI' : name, `ui://${pack}/${name}`]),
    ) as Readonly<Record<UrlKey, string>>,
    Com: {
      PowerCom: 'ui://Main/PowerCom',
      MainGameList: 'ui://Main/MainGameList',
      LevelTip: 'ui://Game/LevelTip',
      CoinComponent: 'ui://Main/CoinComponent',
      ChipComponent: 'ui://Main/ChipComponent',
    },
  },
  SortingOrder: { Max: 999, CommonTip: 10, ChangeSceneAniUI: 9 },
} as const;

/** The black layer lies under these. */
export const modalWindows: ReadonlySet<WindowName> = new Set([
  'ChallengeResUI',
  'CoinUI',
  'GameBoardUnlockUI',
  'GameTipPokerUI',
  'GameTipVideoUI',
  'GameWashUI',
  'MaJiangUI',
  'MajiangTipUI',
  'MergeTenTipUI',
  'RankDailyUI',
  'RankMJUI',
  'RankTipUI',
  'SkinGetUI',
  'SkinUI',
  'SnackPanelUI',
]);

/** The window that the menu opens with. */
export enum UIType {
  /**
   * This value is 0 and so counts as false: compare with the member, not by truth.
   */
  MainUI = 0,
  LevelSelectUI = 1,
  MainLevelSelectUI = 2,
  DailyChallengeMtUI = 3,
}
