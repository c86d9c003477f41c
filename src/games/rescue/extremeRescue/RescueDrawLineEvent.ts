export default {
  /** The line is finished. */
  RescueGameStartTimeOut: 'RescueGameStartTimeOut',
  /** An attacker has touched a player. */
  RecuseDead: 'RecuseDead',
  /** With the seconds until the banner, or nothing. */
  RecuseGameLose: 'RecuseGameLose',
} as const;
