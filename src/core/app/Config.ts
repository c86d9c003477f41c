import type { AssetType } from '../../engine';

/** Settings that come with the build. */
const Config = {
  /** This game's number at the game server; also part of the save file's name. */
  gameId: 982,
  gameVersion: '1.0.402',
  noticeVersion: '1.0.0',
  /** Behind modal windows: red, green, blue, alpha. */
  modalLayerColor: [0, 0, 0, 204] as const,
  needVerify: false,
  verifyCode: String(import.meta.env.VITE_VERIFY_CODE ?? '3719'),
  /** Host of the game server, for both of its ports. */
  serverHost: String(import.meta.env.VITE_GAME_SERVER || 'game-server.invalid'),
  /** Loaded before the menu and kept; paths in "resources". */
  firstNeedLoadRes: [
    { url: 'sound/groundbgm', type: 'sound' },
    { url: 'prefab/bulb', type: 'prefab' },
    { url: 'prefab/blockInput', type: 'prefab' },
  ] as readonly { url: string; type: AssetType }[],
};

export default Config;
