/**
 * A row a thing: its picture of the set | its name | its longer side in a scene | left, top, width and height of what
 * the picture covers of its 32 × 32, and by how many degrees it is turned first, so that it lies or stands | the ledges
 * that bear it | its tags. The first tag is its kind. A tag with "?" is one that players would quarrel about.
 */
export const thingTable = `
red-apple | 苹果 | 76 | 2 2 28 28 | top | fruit food red solid upright hued
green-apple | 青苹果 | 76 | 2 2 28 28 | top | fruit food green solid upright
banana | 香蕉 | 88 | 2 2 28 28 | top | fruit food yellow hued
tangerine | 橘子 | 74 | 5 2 23 28 | top | fruit food orange yellow? red? solid hued
lemon | 柠檬 | 76 | 2 2 28 28 | top | fruit food yellow hued
watermelon | 西瓜 | 98 | 2 2 28 28 | top | fruit food red? green? hued
grapes | 葡萄 | 86 | 3.5 2 25 28 | top | fruit food purple red?
strawberry | 草莓 | 74 | 6 2 20 28 | top | fruit food red solid hued
cherries | 樱桃 | 76 | 2 3 28 27 | top | fruit food red hued pair
peach | 桃子 | 76 | 2 2 28 28 | top | fruit food red? yellow? solid hued green?
pear | 梨 | 80 | 3 2 25.5 28 | top | fruit food green yellow? solid upright
pineapple | 菠萝 | 100 | 4 2 21.5 28 | top | fruit food yellow? green? hued
kiwi-fruit | 猕猴桃 | 74 | 2 2 28 28 | top | fruit food green solid
mango | 芒果 | 80 | 1 2 26 28 | top | fruit food red? yellow? green? solid
melon | 甜瓜 | 92 | 4 1 24 29.5 | top | fruit food green yellow? solid
blueberries | 蓝莓 | 74 | 2 2 28 28 | top | fruit food purple

tomato | 西红柿 | 76 | 2 5 28 25 | top | veg food red fruit? solid hued
carrot | 胡萝卜 | 86 | 2 2 28 28 | top | veg food orange red? green? hued
ear-of-corn | 玉米 | 90 | 6 2 21 28 | top | veg? food yellow green? hued
eggplant | 茄子 | 86 | 2 2 28 28 | top | veg food purple
broccoli | 西兰花 | 84 | 4 2 25 28.5 | top | veg food green hued upright flower?
cucumber | 黄瓜 | 100 | -1 9 34 18.5 40 | top | veg food green fruit? hued
leafy-green | 青菜 | 90 | 2 2 28 28 | top | veg food green hued
bell-pepper | 青椒 | 78 | 3 2 26 28 | top | veg food green solid upright
hot-pepper | 辣椒 | 80 | 4 2 24 28 | top | veg food red
potato | 土豆 | 78 | 4 2 25 28 | top | veg food yellow? solid
onion | 洋葱 | 78 | 5 2 23 28 | top | veg food yellow? red?
garlic | 大蒜 | 74 | 2 3 28 25.5 | top | veg food upright
pea-pod | 豌豆 | 82 | 2 2 28 28 | top | veg food green hued

birthday-cake | 生日蛋糕 | 104 | 2 2 28 28 | top | dessert food upright light? yellow? red?
shortcake | 草莓蛋糕 | 82 | 2 1 28.5 29 | top | dessert food fruit? red? yellow?
cupcake | 纸杯蛋糕 | 78 | 4 2 24 28 | top | dessert food upright red? yellow?
doughnut | 甜甜圈 | 78 | 4 2 24 28 | top | dessert food solid wheels?
cookie | 饼干 | 74 | 2 2 28 28 | top | dessert food solid yellow?
custard | 布丁 | 82 | 2 15 28 15 | top | dessert food yellow upright
soft-ice-cream | 甜筒 | 88 | 6 3 20 27.5 | top | dessert food upright yellow?
ice-cream | 冰淇淋 | 84 | 2 3 28 27 | top | dessert food upright red? yellow?
moon-cake | 月饼 | 78 | 4 2 24 28 | top | dessert food solid yellow?
lollipop | 棒棒糖 | 82 | 2 2 28 28 | top | dessert? food red? yellow? green? toy?
candy | 糖果 | 88 | 0 7 32.5 18 -45 | top | dessert? food red?
chocolate-bar | 巧克力 | 82 | 2 2 28 28 | top | dessert? food red?

bread | 面包 | 86 | 2 3 28 27.5 | top | meal food dessert? yellow? solid
croissant | 牛角包 | 82 | 2 2 28 28 | top | meal food dessert? yellow?
hamburger | 汉堡 | 84 | 2 7 28.5 23 | top | meal food solid yellow?
pizza | 披萨 | 86 | 3 2 25 28 | top | meal food yellow? red?
french-fries | 薯条 | 84 | 3 2 26 28.5 | top | meal food upright yellow? red?
hot-dog | 热狗 | 96 | 0 7 31.5 19.5 45 | top | meal food yellow? red?
poultry-leg | 鸡腿 | 84 | 2 2 28.5 28 | top | meal food yellow?
dumpling | 饺子 | 78 | 2 2 28 28 | top | meal food yellow?
egg | 鸡蛋 | 72 | 6 2 21 28 | top | meal food yellow? shell? solid
cheese-wedge | 奶酪 | 80 | 4 2 25 28 | top | meal food yellow dessert?
steaming-bowl | 面条 | 92 | 3 2 26 28 | top | meal food upright ware? red? yellow?
cooked-rice | 米饭 | 82 | 2 1 28 29 | top | meal food upright ware? red?
rice-ball | 饭团 | 76 | 2.5 2.5 27 27.5 | top | meal food solid
popcorn | 爆米花 | 88 | 6 2 20.5 28 | top | meal food upright dessert? red? yellow?

glass-of-milk | 牛奶 | 80 | 4 2 24 28 | top | drink food? upright ware?
hot-beverage | 咖啡 | 82 | 3 3 26 27 | top | drink food? ware?
bubble-tea | 奶茶 | 88 | 6 2 20 28 | top | drink food? upright ware? dessert? yellow?
tropical-drink | 果汁 | 90 | 7 2 17 28.5 | top | drink food? upright ware? fruit? yellow? red?
beverage-box | 盒装果汁 | 80 | 7 2 18 28 | top | drink food? upright fruit? red? green? yellow?
cup-with-straw | 汽水 | 88 | 7 2 18 28 | top | drink food? upright ware? red?

teapot | 茶壶 | 94 | 2 5 28 25 | top | kitchen tool? upright ware? drink? food?
fork-and-knife-with-plate | 餐盘 | 98 | 2 5 28 23 | top | kitchen tool? ware pair
bowl-with-spoon | 碗 | 84 | 3 1 26 28.5 | top | kitchen tool? ware upright food? drink?
spoon | 勺子 | 92 | 10.5 -2.5 11.5 37.5 45 | hook | kitchen tool? ware
chopsticks | 筷子 | 108 | 0 7 30 12 62 | top | kitchen tool? ware pair
kitchen-knife | 菜刀 | 108 | -2.5 12.5 36.5 10 -45 | top | kitchen tool? ware? sharp
cooking | 平底锅 | 100 | 2 2 28 28 | top hook | kitchen tool? ware? food? yellow?
jar | 玻璃罐 | 80 | 5 2 22 28 | top | kitchen tool? ware? drink?
basket | 篮子 | 98 | 2 2 28 28 | top floor | kitchen tool? upright

alarm-clock | 闹钟 | 82 | 4 2 25 28 | top | home time electric? upright
mantelpiece-clock | 座钟 | 94 | 2 2 28 28 | top | home time electric? upright
hourglass-not-done | 沙漏 | 80 | 6 2 20 28 | top | home time
watch | 手表 | 76 | 4 2 25.5 28 | top | home time electric? clothes?
stopwatch | 秒表 | 76 | 5 2 22 28 | top | home time electric? sport?
candle | 蜡烛 | 84 | 9 2 13.5 28 | top | home light upright
red-paper-lantern | 灯笼 | 96 | 7 2 18 28 | hook | home light electric?
framed-picture | 风景画 | 104 | 2 2 28 28 | hook | home upright
key | 钥匙 | 74 | 2 2 28 28 | top hook | home tool?
umbrella | 雨伞 | 112 | 2 2 28 28 | floor hook | home tool? upright
wrapped-gift | 礼物 | 88 | 3 2 26 28 | top floor | home toy? upright
amphora | 陶罐 | 104 | 7 2 18.5 28 | top floor | home upright ware?
trophy | 奖杯 | 92 | 4 2 23.5 28 | top | home sport? upright
yarn | 毛线团 | 84 | 4 3 24 27 | top floor | home ball? toy?
potted-plant | 盆栽 | 106 | 7 2 18 28 | top floor | home flower? veg? upright
luggage | 行李箱 | 128 | 7 1.5 18 29 | floor | home wheels? upright

television | 电视机 | 124 | 3 2.5 26 28 | top | electric upright light?
laptop | 笔记本电脑 | 108 | 2 2 28 28 | top | electric upright light? stationery?
mobile-phone | 手机 | 76 | 6 2 19 28 | top | electric light? time?
telephone | 电话 | 90 | 2 7 28 23 | top | electric upright
radio | 收音机 | 96 | 2 4 28 25.5 | top | electric upright music?
camera | 照相机 | 84 | 2 11 28 19 | top | electric upright light?
headphone | 耳机 | 84 | 4 2 24.5 28.5 | top hook | electric music? clothes? hat?
light-bulb | 灯泡 | 76 | 7 2 17.5 28 | top | electric light
flashlight | 手电筒 | 94 | -0.5 7 33.5 18 -45 | top | electric light tool?
printer | 打印机 | 104 | 2 2 28 28 | top | electric stationery? tool?
video-game | 游戏手柄 | 84 | 2 8 28 22 | top | electric toy?

pencil | 铅笔 | 108 | -4.5 10.5 37 10 45 | top | stationery tool? sharp?
crayon | 蜡笔 | 96 | -3 11.5 34.5 9 45 | top | stationery tool? toy?
fountain-pen | 钢笔 | 104 | -3 12.5 37.5 8.5 45 | top | stationery tool? sharp?
straight-ruler | 直尺 | 112 | 0 11 32 10.5 -45 | top | stationery tool?
triangular-ruler | 三角尺 | 82 | 2 2 28 28 | top hook | stationery tool? sharp?
scissors | 剪刀 | 80 | 2 3 28 27 | top hook | stationery? tool? sharp
notebook | 笔记本 | 84 | 5 2 22 28 | top | stationery tool?
books | 书 | 92 | 2 4 28 26 | top | stationery? tool?
backpack | 书包 | 104 | 5 2 22.5 28 | top floor hook | stationery? tool? clothes? upright
abacus | 算盘 | 92 | 2 2 28 28 | top | stationery? tool? toy?
artist-palette | 调色盘 | 88 | 2 4 28 26 | top hook | stationery? tool?
microscope | 显微镜 | 102 | 2 2.5 28 28 | top | stationery? tool? electric? light? upright

teddy-bear | 玩具熊 | 100 | 2 2 28 28 | top floor | toy animal? legs? upright
nesting-dolls | 套娃 | 88 | 5 2 22 28 | top floor | toy upright
yo-yo | 悠悠球 | 76 | 4 1.5 23 28.5 | top | toy ball? wheels? sport?
puzzle-piece | 拼图 | 74 | 2 2 28 28 | top | toy
game-die | 骰子 | 72 | 3 2 26 28 | top | toy?
water-pistol | 水枪 | 88 | 2 11 28 18.5 | top floor | toy tool?
kite | 风筝 | 108 | 2 2 28 28.5 | air hook | toy flies sport?
balloon | 气球 | 96 | 7 2 20.5 28.5 | air | toy flies? ball? upright

soccer-ball | 足球 | 86 | 2 2 28 28 | top floor | ball sport toy?
basketball | 篮球 | 88 | 2 2 28 28 | top floor | ball sport toy?
volleyball | 排球 | 86 | 1 1 30 30 | top floor | ball sport toy?
baseball | 棒球 | 72 | 1 1 30 30 | top floor | ball sport toy?
american-football | 橄榄球 | 96 | -1.5 5 35.5 22.5 45 | top floor | ball sport toy?

ping-pong | 乒乓球拍 | 86 | 4 3 24.5 26.5 | top hook | sport toy? ball?
badminton | 羽毛球拍 | 108 | 8 1 17 31.5 -25 | hook | sport toy? ball?
boxing-glove | 拳击手套 | 84 | 6 2 20 28 | top hook | sport toy? clothes?
skateboard | 滑板 | 120 | -2.5 10.5 36 13.5 45 | floor | sport toy? wheels vehicle?
roller-skate | 轮滑鞋 | 92 | 3 3 26 27 | top floor | sport toy? wheels shoe? clothes? vehicle? upright

guitar | 吉他 | 140 | 7 -1.5 15.5 34.5 -35 | floor hook | music toy?
violin | 小提琴 | 108 | 2 2 28 28 | top floor hook | music toy?
drum | 鼓 | 98 | 2 2 28 28.5 | top floor | music toy?
trumpet | 小号 | 108 | -1 11 32 16.5 45 | top hook | music toy?
saxophone | 萨克斯 | 110 | 2 2 27.5 28 | top floor | music toy?
accordion | 手风琴 | 102 | 2 5 28.5 26 | top floor | music toy?
flute | 笛子 | 118 | -0.5 12.5 33.5 7.5 45 | top | music toy?

hammer | 锤子 | 98 | 9 3.5 16.5 31.5 45 | hook | tool
wrench | 扳手 | 94 | 10.5 -0.5 11 34 45 | hook | tool
screwdriver | 螺丝刀 | 94 | 11 -2.5 10 35 45 | hook | tool sharp?
carpentry-saw | 锯子 | 108 | 8.5 0.5 12.5 31 45 | hook | tool sharp
axe | 斧头 | 106 | 11 2 14 31 45 | hook | tool sharp
pick | 镐 | 104 | 1.5 5.5 29 29.5 45 | hook | tool sharp?
toolbox | 工具箱 | 102 | 2 6 28 24 | top floor | tool? upright
magnet | 磁铁 | 78 | 3 2 26 28 | top hook | tool? toy? stationery?
fire-extinguisher | 灭火器 | 106 | 6 2 18 28 | floor hook | tool? upright

toothbrush | 牙刷 | 104 | 0 10 34.5 10 -45 | top | wash tool? electric?
soap | 肥皂 | 78 | 2 2 28 28 | top | wash tool?
sponge | 海绵 | 78 | 4 2 24 28 | top | wash tool?
lotion-bottle | 洗手液 | 84 | 7 2 18 28 | top | wash tool? upright drink?
roll-of-paper | 卷纸 | 80 | 2 4 28 25 | top hook | wash? tool?
bucket | 水桶 | 96 | 2.5 6 27 23 | floor | wash? tool? upright toy?
broom | 扫帚 | 140 | 14.5 -2 10 35 -32 | floor hook | wash tool? flies?
plunger | 马桶吸 | 104 | 8.5 -3 15.5 32.5 -45 | floor | wash? tool?

t-shirt | T恤 | 104 | 2 9 28 21 | hook | clothes upright sport?
dress | 连衣裙 | 112 | 4 2 24 28 | hook | clothes upright
jeans | 牛仔裤 | 108 | 6 2 20.5 28 | hook | clothes upright
coat | 大衣 | 112 | 2 6 28 24 | hook | clothes upright
shorts | 短裤 | 88 | 2 5 28 25 | hook | clothes sport?
socks | 袜子 | 82 | 5.5 2 21 28 | hook | clothes shoe? pair
scarf | 围巾 | 94 | 2 2.5 28.5 28 | hook | clothes
gloves | 手套 | 82 | 4 2 23 28.5 | hook | clothes pair tool? sport? wash?

billed-cap | 鸭舌帽 | 82 | 1.5 6.5 28.5 19 | top hook | hat clothes? upright sport?
womans-hat | 太阳帽 | 96 | 2 10.5 28 20 | top hook | hat clothes? upright flower?
top-hat | 礼帽 | 86 | 2 4 28.5 26 | top hook | hat clothes? upright
graduation-cap | 学士帽 | 92 | 2 5 28 24.5 | top hook | hat clothes? stationery?
rescue-workers-helmet | 安全帽 | 84 | 4 3 25 28 | top hook | hat clothes? upright tool?

running-shoe | 运动鞋 | 94 | 2 7.5 32.5 16 -42 | floor top | shoe clothes? sport? upright
high-heeled-shoe | 高跟鞋 | 82 | 3 4 26.5 24.5 | floor top | shoe clothes? upright sharp?
hiking-boot | 登山靴 | 84 | 2 9 28 21 | floor top | shoe clothes? sport? upright
womans-boot | 长靴 | 90 | 2 2 28 28 | floor top | shoe clothes? upright
mans-shoe | 皮鞋 | 86 | 2 16 28 13.5 | floor top | shoe clothes? upright

tulip | 郁金香 | 88 | 7 3 18 27.5 | floor | flower upright
sunflower | 向日葵 | 110 | 5 2 22 28 | floor | flower upright food?
rose | 玫瑰 | 90 | 9 2 16 28 | floor | flower upright sharp?
hyacinth | 风信子 | 92 | 4.5 2 20.5 28 | floor | flower
blossom | 雏菊 | 82 | 5 2 22.5 28 | floor | flower

mushroom | 蘑菇 | 76 | 4 4 24 24 | floor | wild food? veg? red? upright
wood | 木头 | 92 | 4 3 24 26 | floor | wild
rock | 石头 | 90 | 2 2 28 28.5 | floor | wild
cactus | 仙人掌 | 112 | 3 2 26 28 | floor | wild flower? sharp? upright

cat | 猫 | 108 | 2 3 28 27 | floor | animal legs sided pet upright
dog | 狗 | 116 | 2 5 28 25 | floor | animal legs sided pet zodiac upright
rabbit | 兔子 | 90 | 1 2 30 29 | floor | animal legs sided pet farm forest zodiac
mouse | 老鼠 | 80 | 2 2 28 28 | floor | animal legs sided farm forest zodiac
pig | 猪 | 122 | 2 9 28 21 | floor | animal legs sided farm zodiac
cow | 奶牛 | 150 | 2 3.5 28 26.5 | floor | animal legs sided farm zodiac horns
horse | 马 | 150 | 2 2 28 28 | floor | animal legs sided farm zodiac vehicle?
goat | 山羊 | 122 | 2 4 28 26 | floor | animal legs sided farm zodiac horns
ewe | 绵羊 | 120 | 2 2 28 28 | floor | animal legs sided farm zodiac horns?
ox | 黄牛 | 148 | 2 3.5 28 27 | floor | animal legs sided farm zodiac horns
deer | 鹿 | 144 | 2 2 28 28 | floor | animal legs sided forest horns
tiger | 老虎 | 146 | 2 8 28 22 | floor | animal legs sided forest zodiac
monkey | 猴子 | 106 | 2 5.5 28 24.5 | floor branch | animal legs? sided? forest zodiac
chipmunk | 松鼠 | 86 | 2 3 28 27 | floor branch | animal legs sided forest zodiac?
hedgehog | 刺猬 | 82 | 2 8.5 28 21.5 | floor | animal legs sided? forest park shell? sharp?
elephant | 大象 | 172 | 2 6 28 23 | floor | animal legs sided forest horns?
zebra | 斑马 | 144 | 2 2 28 28 | floor | animal legs sided forest zodiac?
giraffe | 长颈鹿 | 176 | 3 2 26.5 28 | floor | animal legs sided forest horns?
rhinoceros | 犀牛 | 156 | 2 9 28 21 | floor | animal legs sided forest horns zodiac?
turtle | 乌龟 | 90 | 2 13 28 17 | floor | animal legs sided park forest shore shell lays sea?
lizard | 蜥蜴 | 84 | 5.5 2 21.5 28.5 | floor | animal legs sided? forest lays zodiac?

rooster | 公鸡 | 104 | 3 2 27 28 | floor | animal bird lays? sided farm zodiac flies? upright
baby-chick | 小鸡 | 74 | 2 4 28 26 | floor | animal bird lays? sided? farm zodiac? flies?
duck | 鸭子 | 94 | 2 2 28 28 | floor water | animal bird lays sided farm park flies? upright
goose | 鹅 | 108 | 6 2 20.5 28 | floor | animal bird lays sided farm flies? upright
swan | 天鹅 | 110 | 1 3 30 28 | water | animal bird lays sided park flies? upright
flamingo | 火烈鸟 | 132 | 5 2 22 28 | floor | animal bird lays sided shore flies? upright
peacock | 孔雀 | 126 | 2 4 28 26 | floor | animal bird lays sided? park forest flies? upright
owl | 猫头鹰 | 88 | 5 2 22 28 | branch | animal bird lays sided? forest flies upright
parrot | 鹦鹉 | 94 | 4 2 24 28 | branch | animal bird lays sided forest park flies
dove | 鸽子 | 92 | 2 2 28 28 | air | animal bird lays sided park farm shore flies
eagle | 老鹰 | 112 | 2 6 28.5 20 | air | animal bird lays sided forest shore flies

butterfly | 蝴蝶 | 80 | 2 2 28 28 | air | animal insect lays? legs? park farm forest flies
honeybee | 蜜蜂 | 74 | 2 3 28 26 | air | animal insect lays? legs? park farm forest flies
lady-beetle | 瓢虫 | 72 | 2 1.5 28 28 | floor branch | animal insect lays? legs? park farm forest flies? shell?
ant | 蚂蚁 | 72 | 2 2 28 28 | floor branch | animal insect lays? legs? park farm forest flies?
cricket | 蟋蟀 | 80 | 2 8 28 17 | floor branch | animal insect lays? legs? park farm forest flies?
bug | 毛毛虫 | 74 | 2 3.5 28 26.5 | floor branch | animal insect? lays? legs? park farm forest
snail | 蜗牛 | 76 | 2 2 28 28 | floor branch | animal insect? lays? legs? park farm forest shell horns? sided

fish | 小鱼 | 88 | 2 6 28 24.5 | deep | animal sea lays? fish sided
tropical-fish | 热带鱼 | 90 | 2 7 28 23 | deep | animal sea lays? fish sided
blowfish | 河豚 | 88 | 3 2 26 28.5 | deep | animal sea lays? fish sided
shark | 鲨鱼 | 146 | 2 2 28 28 | deep | animal sea lays? fish sided?
dolphin | 海豚 | 130 | 5 2 22.5 28 | deep water | animal sea lays? fish? sided
spouting-whale | 鲸鱼 | 160 | 2 2 27 28.5 | deep water | animal sea lays? fish? sided
octopus | 章鱼 | 106 | 2 3 28 27 | deep floor | animal sea lays? fish? legs?
squid | 鱿鱼 | 98 | 3 2 26.5 28 | deep | animal sea lays? fish?
jellyfish | 水母 | 92 | 3 2 26 28 | deep | animal sea lays? light?
shrimp | 虾 | 76 | 2 3 28 27 | deep | animal sea lays? shell?
lobster | 龙虾 | 98 | 2 2 28 28 | floor | animal sea lays? shell shore
crab | 螃蟹 | 88 | 2 5 28 25 | floor | animal sea lays? shell shore
spiral-shell | 海螺 | 74 | 2 3 28 27 | floor | animal? sea lays? shell shore music?
seal | 海豹 | 116 | 2 8 28 21 | deep floor | animal sea lays? shore legs? sided?
coral | 珊瑚 | 100 | 2 2 28 28 | floor | animal? sea lays? flower?

automobile | 小汽车 | 138 | 2 10 28 19 | road | vehicle wheels sided upright toy? electric? light?
taxi | 出租车 | 138 | 2 9 28 21 | road | vehicle wheels sided upright toy? electric? light?
police-car | 警车 | 138 | 2 8 28 22 | road | vehicle wheels sided upright toy? electric? light?
bus | 公交车 | 164 | 2 8 28 22 | road | vehicle wheels sided upright toy? electric? light?
ambulance | 救护车 | 148 | 2 8 28 22 | road | vehicle wheels sided upright toy? electric? light?
fire-engine | 消防车 | 156 | 2 4 28 26 | road | vehicle wheels sided upright toy? electric? light?
delivery-truck | 货车 | 156 | 2 7 28 23 | road | vehicle wheels sided upright toy? electric? light?
tractor | 拖拉机 | 142 | 2 7 28 23 | road floor | vehicle wheels sided upright toy? electric? light? farm tool?
bicycle | 自行车 | 126 | 2 9 28 21 | road floor | vehicle wheels sided upright toy? electric? light? sport?
motor-scooter | 摩托车 | 120 | 2 9 28 21 | road floor | vehicle wheels sided upright toy? electric? light?
kick-scooter | 滑板车 | 104 | 2 5 28 25 | floor | vehicle? wheels sided upright toy? electric? light? sport?

airplane | 飞机 | 122 | 2 2 28 28 | air | vehicle toy? electric? flies wheels?
helicopter | 直升机 | 126 | 2 5 27 25 | air | vehicle toy? electric? flies wheels? upright
rocket | 火箭 | 110 | 2 2 28 28 | air | vehicle? toy? electric? flies light?
sailboat | 帆船 | 126 | 2 2 28 22.5 | water | vehicle toy? electric? boat upright cropped
speedboat | 快艇 | 126 | 2 13 28 11.5 | water | vehicle toy? electric? boat upright cropped
ship | 轮船 | 146 | 2 4 28 20.5 | water | vehicle toy? electric? boat upright cropped
canoe | 独木舟 | 122 | 2 9 28 15.5 | water | vehicle toy? electric? boat cropped

ghost | 幽灵 | 108 | 1.5 1.5 29 29 | air floor hook | scary
skull | 骷髅头 | 76 | 1 1 30 30 | top floor | scary
spider | 蜘蛛 | 80 | 2.5 2.5 27.5 28 | hook branch floor | scary
spider-web | 蜘蛛网 | 96 | 2 2 28 28 | hook air | scary
bat | 蝙蝠 | 96 | 2 2 28 28 | air hook | scary
eyes | 眼睛 | 72 | 1 7 30 24 | top hook branch | scary
jack-o-lantern | 南瓜灯 | 88 | 2 4 28 25 | top floor | scary
ogre | 鬼脸面具 | 84 | 3 3 26 26 | hook top | scary
man-zombie | 僵尸 | 124 | 2 3 28.5 27 | floor | scary
scorpion | 蝎子 | 82 | 3 2 26 28 | top floor | scary
snake | 蛇 | 92 | 2 2 28 28 | floor branch | scary
headstone | 墓碑 | 112 | 2 3 28 27 | floor | scary
alien | 外星人 | 78 | 2 2 28 28 | top air | scary
troll | 巨怪 | 136 | 3 2 26 28 | floor | scary
`;
