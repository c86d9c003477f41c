import { levelRecords } from '../../../flow/levelRecords';

const praise = [
  '太棒了，大家都到家啦！',
  '画得真好，一路平安！',
  '好聪明，一步也没走错！',
  '小动物们给你点赞！',
  '路线漂亮极了！',
  '你是最棒的小向导！',
  '真厉害，这都难不倒你！',
  '回家的感觉真好！',
  '眼明手快，佩服佩服！',
  '又送大家回家啦，真贴心！',
];

export const LineHomeLevelConfigJson = levelRecords(
  { folder: 'lineHome' },
  '28446-28486,28001-28020,28746-28750,28756-28760,28766-28785,28791-28795,28801-28805,28487-28506,28806-28810,28507-28516,28811-28822,28827-28834,28823-28826',
  (level) => ({
    successTip: praise[(level - 1) % praise.length],
    gameTip: '按住小动物画线，\n送它回自己的家，\n大家的路线别相碰。',
  }),
);

export default { gameType: 52, config: LineHomeLevelConfigJson, task: '画线送小动物回家，别相碰' };
