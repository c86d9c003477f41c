const sub_Pre = 'subpackage/';

/** Folders and bundles of the store build. */
export const Res_Data = {
  sub_Pre,
  PATH: {
    _PREFAB: 'prefab',
    _JSON: 'json',
    _IMG: `${sub_Pre}images`,
    _IMG_LIST: 'imgList',
    _AUDIO: `${sub_Pre}audio`,
    _ANIMATIONS: `${sub_Pre}animations`,
  },
  /** A game that is not listed here names no bundle: its assets count as the framework's own. */
  BUNDLE_NAME: { Images: 'images', Audio: 'audio', Animations: 'animations', Pelimo: 'Pelimo' } as {
    readonly Images: string;
    readonly Audio: string;
    readonly Animations: string;
    readonly Pelimo: string;
    readonly [game: string]: string | undefined;
  },
};
