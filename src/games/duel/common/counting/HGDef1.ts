export enum HGPlayerType {
  自己,
  AI,
}

export enum HGGameType1 {
  拿,
  放,
  扇,
  转,
}

/** What happens to the side that plays the last unit. */
export enum HGGameResultType1 {
  操作完嬴,
  操作完输,
}

/** Whether the hand goes once for each unit, or once for all. */
export enum HGOptionType {
  分多次操作,
  一次操作,
}

export const HGHandSpineAniName = {
  Option2: 'fangzhi_2',
  Option3: 'fangzhi_1',
  Beida_2: 'gongji',
  Idle: 'daiji',
  Victory: 'shengli',
  Defeat: 'shibai',
} as const;

export const HGEventDef1 = {
  StartOption: 'HGStartOption',
  CompleteOneAction: 'HGCompleteOneAction',
  FinishOption: 'HGFinishOption',
  ChangeAmountTipContent: 'HGChangeAmountTipContent',
  ChangeOptionTipContent: 'HGChangeOptionTipContent',
  HandArriveTarget: 'HGHandArriveTarget',
} as const;

export interface HGOption {
  count: number;
  delay?: number;
  isAiFirstOption?: boolean;
}
