/*
 * Holds the things a level can ask to have painted and draws them at each stage of colouring. One
 * table gives each name its word and its raw SVG, and both functions read from it: one returns the
 * word for speech, the other makes the picture. A picture is built from two versions of the same
 * SVG, a pale sketch and one tinted in the liquid's colour. Stage 0 shows only the sketch, stage 4
 * only the tinted one, and the stages between lay the lower part of the tinted one over the
 * sketch.
 */
import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import automobile from '~icons/fluent-emoji-flat/automobile?raw';
import backpack from '~icons/fluent-emoji-flat/backpack?raw';
import balloon from '~icons/fluent-emoji-flat/balloon?raw';
import banana from '~icons/fluent-emoji-flat/banana?raw';
import bear from '~icons/fluent-emoji-flat/bear?raw';
import beetle from '~icons/fluent-emoji-flat/beetle?raw';
import bell from '~icons/fluent-emoji-flat/bell?raw';
import billedCap from '~icons/fluent-emoji-flat/billed-cap?raw';
import bug from '~icons/fluent-emoji-flat/bug?raw';
import butterfly from '~icons/fluent-emoji-flat/butterfly?raw';
import candy from '~icons/fluent-emoji-flat/candy?raw';
import chair from '~icons/fluent-emoji-flat/chair?raw';
import crab from '~icons/fluent-emoji-flat/crab?raw';
import crescentMoon from '~icons/fluent-emoji-flat/crescent-moon?raw';
import crocodile from '~icons/fluent-emoji-flat/crocodile?raw';
import crown from '~icons/fluent-emoji-flat/crown?raw';
import cucumber from '~icons/fluent-emoji-flat/cucumber?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import dolphin from '~icons/fluent-emoji-flat/dolphin?raw';
import doughnut from '~icons/fluent-emoji-flat/doughnut?raw';
import dress from '~icons/fluent-emoji-flat/dress?raw';
import eggplant from '~icons/fluent-emoji-flat/eggplant?raw';
import elephant from '~icons/fluent-emoji-flat/elephant?raw';
import fire from '~icons/fluent-emoji-flat/fire?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import flyingSaucer from '~icons/fluent-emoji-flat/flying-saucer?raw';
import fox from '~icons/fluent-emoji-flat/fox?raw';
import frog from '~icons/fluent-emoji-flat/frog?raw';
import gemStone from '~icons/fluent-emoji-flat/gem-stone?raw';
import gloves from '~icons/fluent-emoji-flat/gloves?raw';
import guitar from '~icons/fluent-emoji-flat/guitar?raw';
import handbag from '~icons/fluent-emoji-flat/handbag?raw';
import helicopter from '~icons/fluent-emoji-flat/helicopter?raw';
import honeybee from '~icons/fluent-emoji-flat/honeybee?raw';
import jeans from '~icons/fluent-emoji-flat/jeans?raw';
import koala from '~icons/fluent-emoji-flat/koala?raw';
import ladyBeetle from '~icons/fluent-emoji-flat/lady-beetle?raw';
import minibus from '~icons/fluent-emoji-flat/minibus?raw';
import octopus from '~icons/fluent-emoji-flat/octopus?raw';
import owl from '~icons/fluent-emoji-flat/owl?raw';
import parrot from '~icons/fluent-emoji-flat/parrot?raw';
import pickupTruck from '~icons/fluent-emoji-flat/pickup-truck?raw';
import redHeart from '~icons/fluent-emoji-flat/red-heart?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import sailboat from '~icons/fluent-emoji-flat/sailboat?raw';
import sauropod from '~icons/fluent-emoji-flat/sauropod?raw';
import saxophone from '~icons/fluent-emoji-flat/saxophone?raw';
import scarf from '~icons/fluent-emoji-flat/scarf?raw';
import seal from '~icons/fluent-emoji-flat/seal?raw';
import snail from '~icons/fluent-emoji-flat/snail?raw';
import socks from '~icons/fluent-emoji-flat/socks?raw';
import softIceCream from '~icons/fluent-emoji-flat/soft-ice-cream?raw';
import squid from '~icons/fluent-emoji-flat/squid?raw';
import star from '~icons/fluent-emoji-flat/star?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import tRex from '~icons/fluent-emoji-flat/t-rex?raw';
import tShirt from '~icons/fluent-emoji-flat/t-shirt?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import taxi from '~icons/fluent-emoji-flat/taxi?raw';
import teapot from '~icons/fluent-emoji-flat/teapot?raw';
import teddyBear from '~icons/fluent-emoji-flat/teddy-bear?raw';
import tractor from '~icons/fluent-emoji-flat/tractor?raw';
import trumpet from '~icons/fluent-emoji-flat/trumpet?raw';
import umbrella from '~icons/fluent-emoji-flat/umbrella?raw';
import violin from '~icons/fluent-emoji-flat/violin?raw';
import whale from '~icons/fluent-emoji-flat/whale?raw';
import womansHat from '~icons/fluent-emoji-flat/womans-hat?raw';
import wrappedGift from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import yoYo from '~icons/fluent-emoji-flat/yo-yo?raw';
import { tone } from '../../../art/drawing/palette';
import { clipped, drawing } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { shaded, tint } from '../../../art/figures/build/colour';
import type { Picture } from '../../../engine';
import { WaterColors } from '../../../kits/pouring/colors';

/** What can be coloured: its word, its picture, and the colour to replace where that is not the first one. */
const pictures = {
  strawberry: ['草莓', strawberry, '#F8312F'],
  banana: ['香蕉', banana],
  cucumber: ['黄瓜', cucumber],
  eggplant: ['茄子', eggplant],
  tangerine: ['橘子', tangerine, '#FF822D'],
  frog: ['青蛙', frog],
  fox: ['狐狸', fox],
  elephant: ['大象', elephant],
  bear: ['小熊', bear],
  koala: ['考拉', koala],
  automobile: ['汽车', automobile],
  taxi: ['出租车', taxi],
  tractor: ['拖拉机', tractor],
  minibus: ['小巴', minibus],
  pickup: ['皮卡', pickupTruck],
  heart: ['爱心', redHeart],
  umbrella: ['雨伞', umbrella],
  teapot: ['茶壶', teapot],
  handbag: ['手提包', handbag],
  dress: ['裙子', dress],
  shirt: ['上衣', tShirt],
  scarf: ['围巾', scarf],
  jeans: ['裤子', jeans],
  gloves: ['手套', gloves],
  fish: ['小鱼', fish],
  octopus: ['章鱼', octopus],
  crab: ['螃蟹', crab],
  dolphin: ['海豚', dolphin],
  squid: ['鱿鱼', squid],
  rex: ['霸王龙', tRex],
  sauropod: ['长颈龙', sauropod],
  crocodile: ['鳄鱼', crocodile],
  snail: ['蜗牛', snail],
  seal: ['海豹', seal],
  cupcake: ['纸杯蛋糕', cupcake],
  doughnut: ['甜甜圈', doughnut],
  iceCream: ['冰淇淋', softIceCream],
  candy: ['糖果', candy],
  bell: ['铃铛', bell, '#FFB02E'],
  backpack: ['书包', backpack],
  butterfly: ['蝴蝶', butterfly, '#FF822D'],
  whale: ['鲸鱼', whale],
  chair: ['椅子', chair],
  ladybird: ['瓢虫', ladyBeetle],
  caterpillar: ['毛毛虫', bug],
  bee: ['蜜蜂', honeybee],
  beetle: ['甲虫', beetle],
  guitar: ['吉他', guitar],
  trumpet: ['小号', trumpet],
  saxophone: ['萨克斯', saxophone],
  violin: ['小提琴', violin],
  yoyo: ['溜溜球', yoYo],
  star: ['星星', star],
  helicopter: ['直升机', helicopter],
  saucer: ['飞碟', flyingSaucer],
  spaceship: ['火箭', rocket],
  moon: ['月亮', crescentMoon],
  clock: ['闹钟', alarmClock],
  parrot: ['鹦鹉', parrot],
  owl: ['猫头鹰', owl],
  gift: ['礼物', wrappedGift],
  cap: ['帽子', billedCap],
  hat: ['草帽', womansHat],
  teddy: ['玩具熊', teddyBear],
  gem: ['宝石', gemStone],
  sailboat: ['帆船', sailboat],
  balloon: ['气球', balloon, '#F8312F'],
  crown: ['皇冠', crown],
  fire: ['火焰', fire],
  socks: ['袜子', socks],
} as const satisfies Record<string, readonly [word: string, raw: string, main?: string]>;

/**
 * Comes from the keys of the table, so a new row is a valid name at once. The table's `as const
 * satisfies` keeps those keys exact while still checking the form of each row.
 */
export type PictureName = keyof typeof pictures;

export const wordOf = (name: PictureName): string => pictures[name][0];

/** A picture whose colour has come so far up: 0 to 4 quarters. */
export function painted(name: PictureName, liquid: number, quarters: number, size = 260): Picture {
  // The wider type is needed because most rows have no third entry; for those `main` is undefined.
  const [, raw, main]: readonly [string, string, string?] = pictures[name];
  // The liquid has to be an id that WaterColors knows and that has a tone; the `!` only quiets the
  // compiler and checks nothing.
  const colour = tone[WaterColors[liquid].tone!];
  // Both versions go through here with the same middle and size, so they cover each other exactly
  // and no outline jumps at the water line.
  const at = (svg: string) => placed(svg, size / 2, size / 2, size);
  // The name contains everything the result depends on: picture, liquid, stage and size. Anything
  // new that changes the drawing belongs in it too, or two different pictures would share one
  // name.
  return drawing(`painted ${name} ${liquid} ${quarters} ${size}`, [0, 0, size, size], () => {
    // The table writes its colours in capitals, while `tint` is given them in small letters.
    // Without a main colour undefined is passed, and the first colour is the one replaced.
    const done = at(tint(raw, colour, main?.toLowerCase()));
    // Returned whole, because the line worked out below would lie at 0.06 of the height for stage
    // 4 and leave a strip at the top pale.
    if (quarters === 4) return done;
    const drawn = at(shaded(raw, '#9C8FB8', '#F1ECF8'));
    // Has to leave here as well: the line for stage 0 would be at 0.94 of the height and colour
    // the lowest strip before anything is poured.
    if (quarters === 0) return drawn;
    // SVG counts y downwards, so a fuller stage has a smaller y. At size 260 the line is at 187.2,
    // 130 and 72.8 for one, two and three quarters.
    const y = size * (0.94 - 0.22 * quarters);
    // Four arcs of this width span the picture from edge to edge.
    const wave = size / 4;
    // The first arc bends upwards and each `t` mirrors the one before, so the line goes up, down,
    // up, down. A quadratic curve reaches half the height of its control point, which makes the
    // swell size / 28, about 9 at size 260. The path then runs down to the bottom and back to the
    // left, enclosing all that lies below the line.
    const edge = `M0 ${y}q${wave / 2} ${-size / 14} ${wave} 0t${wave} 0t${wave} 0t${wave} 0V${size}H0z`;
    // The order counts: the clipped colour comes second and so covers the sketch below the line,
    // while above it the sketch stays visible.
    return drawn + clipped('wet', `<path d="${edge}"/>`, done);
  });
}
