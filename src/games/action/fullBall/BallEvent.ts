export const BallEvent = { CheckBtnHamer: 'CheckBtnHamer', UseHamer: 'UseHamer', NoUseHamer: 'NoUseHamer' } as const;
