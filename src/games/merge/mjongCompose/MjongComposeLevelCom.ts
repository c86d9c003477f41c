import { MergeBoardCom } from '../../../kits/merge/MergeBoardCom';
import { MergeCardCom } from '../../../kits/merge/MergeCardCom';
import { MergeLevelCom } from '../../../kits/merge/MergeLevelCom';
import { MjongComposeSystem } from './MjongComposeSystem';

export class MjongComposeLevelCom extends MergeLevelCom {
  readonly system = MjongComposeSystem;
}
export class MjongComposeBoardCom extends MergeBoardCom {}
export class MjongComposeMjongCom extends MergeCardCom {}
