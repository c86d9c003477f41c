/** Events of the classic games' own bus. */
export const Event_Data = {
  TYPE: { Coin: 'Coin', Game_Success: 'Game_Success', Game_Failed: 'Game_Failed' },
} as const;
