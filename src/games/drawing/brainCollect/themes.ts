/*
 * Says for each theme who collects, on what ground, which things are wanted and which are not. The
 * same thing can change sides from theme to theme: a dolphin is wanted among the swimmers and
 * unwanted among the fliers. Within one theme no thing stands on both sides, or the rope would
 * have to hold it and leave it out. The keys are also looked up in the rooms, so a new theme needs
 * a room of the same name.
 */
import { boy } from '../../../art/figures/cast/boy';
import { builder } from '../../../art/figures/cast/builder';
import { clown } from '../../../art/figures/cast/clown';
import { cook } from '../../../art/figures/cast/cook';
import { girl } from '../../../art/figures/cast/girl';
import { monkey } from '../../../art/figures/cast/monkey';
import { penguin } from '../../../art/figures/cast/penguin';
import { pig } from '../../../art/figures/cast/pig';
import { pilot } from '../../../art/figures/cast/pilot';
import { policeman } from '../../../art/figures/cast/policeman';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { student } from '../../../art/figures/cast/student';
import { type Theme, theme } from '../common/enclosure/theme';

/**
 * Names are parted by single spaces. This list is also what is unwanted among the vegetables, so a
 * change here touches both themes.
 */
const fruit = 'redApple banana grapes watermelon peach pineapple strawberry';
const vegetables = 'carrot broccoli eggplant earOfCorn potato hotPepper';
/**
 * Unwanted among the fruit and, with a pencil added, among the instruments.
 */
const tools = 'hammer wrench screwdriver carpentrySaw axe';
const clothes = 'tShirt dress jeans socks scarf';
const instruments = 'guitar drum trumpet violin saxophone';
const stationery = 'pencil books triangularRuler crayon backpack';

/**
 * The word completes the task: 水果 gives 只把水果收进篮子.
 */
const family = (who: Theme['who'], ground: Theme['ground'], word: string, wanted: string, unwanted: string) =>
  theme(who, ground, 'family', wanted, unwanted, `只把${word}收进篮子`, { word });

/** In the order in which they are met: the families grow more alike. */
export const themes: Readonly<Record<string, Theme>> = {
  fruit: family(monkey, 'meadow', '水果', fruit, tools),
  clothes: family(girl, 'beach', '衣物', clothes, 'hamburger bread pizza cookie'),
  balls: family(boy, 'autumn', '球', 'basketball soccerBall volleyball softball', stationery),
  swimmers: family(
    penguin,
    'beach',
    '海洋动物',
    'octopus dolphin shark tropicalFish crab',
    'pig cow rabbit elephant dog owl',
  ),
  fliers: family(
    pilot,
    'meadow',
    '会飞的',
    'honeybee butterfly parrot eagle airplane rocket',
    'turtle sailboat pig bus dolphin snake',
  ),
  vehicles: family(policeman, 'dusk', '车辆', 'automobile bus bicycle tractor', 'elephant sailboat cow airplane drum'),
  food: family(
    cook,
    'snow',
    '能吃的',
    'tangerine doughnut cookie redApple banana egg',
    'basketball coin rock crescentMoon volleyball bomb',
  ),
  sweets: family(pig, 'snow', '甜食', 'candy lollipop doughnut cookie cupcake', vegetables),
  flowers: family(rabbit, 'snow', '花朵', 'rose tulip sunflower', 'broccoli mushroom lollipop mapleLeaf butterfly'),
  instruments: family(clown, 'meadow', '乐器', instruments, `${tools} pencil`),
  vegetables: family(cook, 'autumn', '蔬菜', vegetables, fruit),
  stationery: family(student, 'dusk', '学习用品', stationery, 'screwdriver lollipop teddyBear carrot socks wrench'),
  tools: family(builder, 'beach', '工具', tools, 'guitar trumpet bone lollipop violin'),
};
