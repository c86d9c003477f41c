import type { Point } from '../../../engine';

export type WareName = 'melon' | 'apple' | 'cake' | 'teddy' | 'radio' | 'fish' | 'clock' | 'ship' | 'house' | 'bus';

/** What lies inside a ware, with what the seller says when it is found. */
export const excuses = {
  worm: '有虫子，才说明没打农药嘛！',
  bug: '它只是路过，借住一晚……',
  microbe: '这不是霉，是……抹茶！',
  hole: '有个洞，透气！',
  crack: '这叫冰裂纹，是艺术！',
  fly: '它自己飞进去的，不怪我！',
  cockroach: '小强是赠品，不收钱！',
  mouse: '跑这么快都被你抓住了！',
  spiderWeb: '这是……自带的网络！',
  pushpin: '哎呀，我的图钉原来在这儿！',
  socks: '棉花不够，袜子来凑……',
  adhesiveBandage: '贴一贴，和新的一样！',
  lowBattery: '电是少了点，省着用嘛。',
  droplet: '就漏一点点水，凉快！',
  fire: '冒点火星，冬天暖和！',
  rock: '石头？压秤……不，压惊用的！',
  mushroom: '都能长蘑菇，多养人啊！',
};
export type FlawName = keyof typeof excuses;

/** What belongs inside, and breaks when it is tapped. */
export const soundParts = {
  redHeart: '那是它的心',
  battery: '那是新电池',
  gear: '那是好齿轮',
  lightBulb: '那是好灯泡',
  anchor: '那是好船锚',
};
export type PartName = keyof typeof soundParts;

/** A ware's picture of 32 × 32 is drawn so many times larger, with its middle here. */
export const wareScale = 20;
export const wareY = -110;
export const lensStart = [175, 120] as const;

export const onWare = (x: number, y: number): Point => ({
  x: Math.round((x - 16) * wareScale),
  y: Math.round(wareY - (y - 16) * wareScale),
});
