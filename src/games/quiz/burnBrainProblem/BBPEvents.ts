/**
 * Event names and the answer they carry, shared by the quiz's logic.
 */
export const BBPEvents = { clickBtn: 'clickBtn', playAnimStart: 'playAnimStart', playAnimCom: 'playAnimCom' } as const;

export interface Answer {
  isRight: boolean;
}
