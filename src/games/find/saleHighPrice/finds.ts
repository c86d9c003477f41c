/*
 * Holds the treasures of the game and what each sanding does to their worth. Prices and talks run
 * in step: entry 0 belongs to the find as it is first shown, entry n to its state after n
 * sandings. level.ts lays six layers for each find, so both lists need seven entries.
 */
import amphora from '~icons/fluent-emoji-flat/amphora?raw';
import bell from '~icons/fluent-emoji-flat/bell?raw';
import crown from '~icons/fluent-emoji-flat/crown?raw';
import dragon from '~icons/fluent-emoji-flat/dragon?raw';
import gem from '~icons/fluent-emoji-flat/gem-stone?raw';
import clock from '~icons/fluent-emoji-flat/mantelpiece-clock?raw';
import teapot from '~icons/fluent-emoji-flat/teapot?raw';
import trophy from '~icons/fluent-emoji-flat/trophy?raw';
import violin from '~icons/fluent-emoji-flat/violin?raw';
import { type Crust, concrete, granite, moss, mud, pebble, rosin, rust, silt, verdigris } from './crusts';

export interface Find {
  picture: string;
  crust: Crust;
  /** The first four layers are so many lumps of crust, and then films of dirt. */
  lumps: number;
  /** At first, and after each sanding. */
  prices: readonly number[];
  /**
   * Entry n is said after n sandings, entry 0 at the start, beside the price of the same index.
   */
  talks: readonly string[];
}

/**
 * The talks come as one string cut at '|', so that sign can't stand inside a line.
 */
const find = (picture: string, crust: Crust, lumps: number, prices: number[], talks: string): Find => ({
  picture,
  crust,
  lumps,
  prices,
  talks: talks.split('|'),
});

/**
 * Prices may dip on the way but must be highest at index 4, which sucIndex in level.ts counts as
 * the win: the gem is worth 88000 after four sandings and 500 after five. The order of the keys
 * picks dealer and paint there, so a find put in the middle changes the looks of those after it.
 */
export const finds = {
  gem: find(
    gem,
    granite,
    4,
    [10, 200, 3000, 20000, 88000, 500, 0],
    '一块石头？点它磨磨看。|咦，透出蓝光了！|里面还有，接着磨！|就剩一角没露出来了。|完美！一点杂质都没了！|哎呀，磨花了！|全磨成渣了……',
  ),
  vase: find(
    amphora,
    mud,
    4,
    [5, 80, 900, 6000, 50000, 300, 0],
    '地里挖出来的泥疙瘩？|好像是个陶罐。|这花纹有年头了！|底下还粘着泥呢。|完完整整，难得难得！|花纹都磨掉了！|碎了，全碎了……',
  ),
  crown: find(
    crown,
    rust,
    3,
    [20, 500, 8000, 60000, 990000, 2000, 0],
    '这一团锈，能值几个钱？|等等，是金属的！|难道是一顶王冠？|形状有了，还不够亮。|金光闪闪，稀世珍宝！|镀的金被你磨没了！|只剩一堆废渣……',
  ),
  teapot: find(
    teapot,
    moss,
    3,
    [8, 300, 120, 4000, 36000, 90, 0],
    '池塘里捞的，全是青苔。|像是个老物件。|唉，好像只是把茶壶。|慢着，脏成这样也有型！|这釉色，是名家的手笔！|釉都磨穿了！|这下连水都装不了……',
  ),
  bell: find(
    bell,
    verdigris,
    2,
    [30, 700, 5000, 18000, 72000, 600, 0],
    '这铜绿可真够厚的。|敲着还有回音呢。|是口古钟！现在就卖给我？|还蒙着一层灰，也行了吧？|唉，被你磨出真身了！|磨薄了，敲不响了！|钟没了，只剩铜渣……',
  ),
  clock: find(
    clock,
    concrete,
    4,
    [15, 2000, 600, 150, 120000, 800, 0],
    '老墙里拆出来的水泥块。|哟，里面有东西！|普通座钟，不稀奇。|越看越不值钱，卖了吧。|什么？竟是宫里的钟！|表盘都看不清了！|零件撒了一地……',
  ),
  trophy: find(
    trophy,
    silt,
    2,
    [12, 400, 9000, 9500, 260000, 1000, 0],
    '海底的淤泥块，臭烘烘。|这是个把手？|灰奖杯一个，到顶啦。|你看，再磨也涨不了多少。|纯金的！瞒不住你了！|冠军的名字磨没了！|奖杯成了土堆……',
  ),
  violin: find(
    violin,
    rosin,
    3,
    [50, 6000, 30000, 8000, 680000, 400, 0],
    '一大块松香，里面有啥？|露出木头了。|是把琴！见好就收吧。|灰扑扑的，早说该卖了。|这漆色，是三百年的名琴！|漆磨没了，声音也毁了！|只能当柴烧了……',
  ),
  dragon: find(
    dragon,
    pebble,
    2,
    [100, 50000, 20000, 7000, 8880000, 3000, 0],
    '赌石有风险，想好再磨。|出货了！我出高价！|颜色发灰，跌了跌了。|还在跌，再不卖就晚了！|满绿的玉龙！再磨会更贵？|哈，龙鳞都磨平了！|一场空啊……',
  ),
};
