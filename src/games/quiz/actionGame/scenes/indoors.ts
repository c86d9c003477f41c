/*
 * Builds the five indoor scenes as trees of nodes. Each function first makes the parts that are
 * needed twice, such as heroes, colliders and the speech bubble's helpers, because the same object
 * has to stand in the tree and be handed to a component or closure. The root carries the logic
 * with the shared delays. Children are listed from back to front, so their order decides what
 * hides what.
 */
import alarm from '~icons/fluent-emoji-flat/alarm-clock?raw';
import bone from '~icons/fluent-emoji-flat/bone?raw';
import broccoli from '~icons/fluent-emoji-flat/broccoli?raw';
import tin from '~icons/fluent-emoji-flat/canned-food?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import painting from '~icons/fluent-emoji-flat/framed-picture?raw';
import ice from '~icons/fluent-emoji-flat/ice?raw';
import notes from '~icons/fluent-emoji-flat/musical-notes?raw';
import parcel from '~icons/fluent-emoji-flat/package?raw';
import radio from '~icons/fluent-emoji-flat/radio?raw';
import socks from '~icons/fluent-emoji-flat/socks?raw';
import cone from '~icons/fluent-emoji-flat/soft-ice-cream?raw';
import phone from '~icons/fluent-emoji-flat/telephone?raw';
import yarn from '~icons/fluent-emoji-flat/yarn?raw';
import { kinds } from '../../../../art/drawing/palette';
import { bear } from '../../../../art/figures/cast/bear';
import { cat } from '../../../../art/figures/cast/cat';
import { elephant } from '../../../../art/figures/cast/elephant';
import { girl } from '../../../../art/figures/cast/girl';
import { panda } from '../../../../art/figures/cast/panda';
import { rooster } from '../../../../art/figures/cast/rooster';
import { wholeCat } from '../../../../art/figures/cast/wholeCat';
import { wholeTiger } from '../../../../art/figures/cast/wholeTiger';
import { shelf } from '../../../../art/things/wood';
import { Button, component, Label, node, pictureNode, tween } from '../../../../engine';
import { ending } from '../../common/scenes/Ending';
import { act, actor, outline, thing } from '../../common/scenes/pieces';
import { report } from '../../common/scenes/ReportedLogic';
import { room } from '../../common/scenes/room';
import { ActionGameGameLogic } from '../ActionGameGameLogic';
import { AG5GameLogic } from '../AG5GameLogic';
import { AG6DragCtrl } from '../AG6DragCtrl';
import { AG6GameLogic } from '../AG6GameLogic';
import { AG7Elephant } from '../AG7Elephant';
import { AGGameObj } from '../AGGameObj';
import { AGOffer } from '../AGOffer';
import * as art from '../art';
import { keypad } from '../keypad';
import { overlap } from '../shapeOf';
import { delays, sway, voice } from './parts';

export function birthday() {
  const { bubble, closes } = voice(60, 390, '呼——吹灭了三根！');
  const hero = actor(panda, { y: -10, scale: 2.9 });
  // These names must match methods of the scene's logic, since the keys call them by name.
  const pad = keypad(['clickSub', 'clickAdd', 'clickClear']);
  // Ten candles stand 62 apart from -279 to 279, so the row is centred. Those at 1, 2 and 8 smoke
  // instead of burning, which leaves seven flames; the question is about candles, so 10 is right
  // and 7 loses.
  const candles = Array.from({ length: 10 }, (_, i) => {
    const height = i % 2 ? 104 : 128;
    // The wick ends 12 above the wax, so a flame that starts at 8 hides most of it.
    const top = { y: height + 8, anchor: [0.5, 0] } as const;
    return pictureNode('candle', art.candle(kinds[i % 7].tone, height), { x: 62 * i - 279, y: 4, anchor: [0.5, 0] }, [
      pictureNode('top', [1, 2, 8].includes(i) ? art.wisp() : art.flame(), top, [sway(8, 0.3 + 0.03 * i)]),
    ]);
  });
  // The cake follows the candles and covers their feet: its top edge is at -115 + 125 = 10, while
  // they stand at 4.
  return node('birthday', {}, [
    component(AG5GameLogic, {
      ...delays,
      numLabel: pad.find('change/label')!.get(Label),
      btnSub: pad.child('btnSub'),
      btnAdd: pad.child('btnAdd'),
    }),
    room('pink'),
    hero,
    candles,
    pictureNode('cake', art.cake(), { y: -115 }),
    pad,
    bubble,
    closes(hero, '吹灭了也是蜡烛呀！', '咦，我又没把蜡烛吃掉'),
  ]);
}

export function hideAndSeek() {
  const { bubble, say, closes, decoy } = voice(-250, 0, '咪咪，你在哪儿？');
  const hero = actor(girl, { x: -260, y: -270, scale: 1.9 }, 'sikao1');
  // The cat stands where both the niche and the painting are; the painting comes later in the list
  // and hides it until it is pushed aside.
  const wanted = actor(wholeCat, { x: 170, y: 226, scale: 1.4 });
  // The negative scaleX mirrors the tiger without changing its size.
  const sleeper = actor(wholeTiger, { x: 80, y: -310, scaleX: -2.6, scaleY: 2.6 });
  const tail = pictureNode('tail', art.tail(), { x: 268, y: -270, anchor: [0, 0] }, [
    sway(6, 0.7),
    decoy('只有尾巴？\n身子藏哪儿去了？'),
  ]);
  // Once the tiger is seen, its own tail is enough.
  const uncovered = () => {
    // The loose tail is a node of its own beside the sofa and would otherwise stay as a second
    // one.
    tail.active = false;
    say('这只“猫”\n也太大了吧！');
  };
  // Things that only mislead get the same dragging as the sofa, but moving them does no more than
  // change the line in the bubble.
  const pushed = (line: string) => component(AG6DragCtrl, { moved: () => say(line) });
  return node('hideAndSeek', {}, [
    component(AG6GameLogic, { ...delays, wanted, sleeper }),
    room('teal'),
    pictureNode('niche', art.niche(), { x: 170, y: 286 }),
    wanted,
    sleeper,
    thing('socks', socks, 100, { x: -160, y: -430 }),
    pictureNode('window', art.openWindow(), { x: -170, y: 300, scale: 0.9 }),
    pictureNode('sofa', art.sofa(), { x: 80, y: -190 }, [component(AG6DragCtrl, { moved: uncovered })]),
    tail,
    hero,
    thing('parcel', parcel, 200, { x: -160, y: -420 }, [pushed('只有臭袜子……')]),
    thing('yarn', yarn, 130, { x: 170, y: -440 }, [pushed('它最爱往高处爬了')]),
    thing('painting', painting, 240, { x: 170, y: 286 }, [pushed('咦，墙上有个洞？')]),
    bubble,
    closes(hero, '你是怎么钻进去的呀！', '救命，这是老虎！'),
    ending((win) => act(win ? wanted : sleeper, win ? 'shengli' : 'gongji')),
  ]);
}

export function fridge() {
  const { bubble, say, closes } = voice(-170, 10, '好热，让我进去！');
  // An area without a picture that marks the fridge's lower compartment: x from 90 to 270, y from
  // -290 to -10.
  const inside = node('inside', { x: 180, y: -150, size: [180, 280] });
  // One collider with two uses: it sits on the edge node and is also given to the elephant's
  // component, so both must get this same object.
  const polygonCol = outline(900, 1160);
  const hero = actor(elephant, { y: -170, scale: 4.3 });
  return node('fridge', {}, [
    component(ActionGameGameLogic, delays),
    room('sun'),
    node('edge', {}, [polygonCol]),
    pictureNode('window', art.openWindow(), { x: -170, y: 340, scale: 0.8 }),
    pictureNode('fridge', art.fridge(), { x: 180, y: -50 }, [
      thing('ice', ice, 100, { x: -48, y: 146 }),
      thing('cone', cone, 110, { x: 50, y: 150 }),
    ]),
    inside,
    node('elephant', { x: -140, y: -200, size: [440, 400] }, [
      outline(380, 330),
      component(AG7Elephant, { polygonCol, inside, say }),
      node('trigger', { size: [240, 240] }),
      hero,
    ]),
    bubble,
    closes(hero, '刚刚好，真凉快！'),
  ]);
}

export function noise() {
  const { bubble, say, closes } = voice(-130, -90, '吵死啦，是谁在响？');
  const hero = actor(bear, { x: -130, y: -400, scale: 2.2 }, 'jinzhang');
  // Smaller than the rooster's node, so the curtain has to clear only the middle of the bird, x
  // from -195 to -125.
  const targetCol = outline(70, 90);
  // Sits on the curtain, yet every tappable thing calls it, because it compares its own node with
  // the rooster's outline. Pulled 330 to the right, the curtain spans 20 to 320 and is clear;
  // pulled by 150 it still begins at -160 and overlaps.
  const cover = component(AGGameObj, { targetCol });
  // Only the rooster passes a mark. Without one checkGameOver just clicks and bounces, so the
  // other things can neither win nor lose.
  const tapped = (line: string, mark?: string) =>
    component(Button, {
      presses: false,
      // The line is spoken before the check, so the rooster's hint is also set on the tap that
      // wins.
      onClick: (event) => {
        say(line);
        cover.checkGameOver(event, mark);
      },
    });
  const singer = actor(rooster, { y: -100, scale: 2.1 }, 'zhaoduo');
  const tune = thing('notes', notes, 90, { x: 40, y: 420 }, [sway(14, 0.3)]);
  // The bear is listed between the bed's frame and its quilt, and the curtain after the rooster;
  // moving them in the list would change who is covered.
  return node('noise', {}, [
    component(ActionGameGameLogic, delays),
    room('grape'),
    pictureNode('window', art.openWindow(), { x: -160, y: 280 }),
    node('rooster', { x: -160, y: 260, size: [210, 220] }, [targetCol, tapped('把窗帘再拉开点！', 'it'), singer]),
    [280, 50].map((y) => pictureNode('shelf', shelf(240), { x: 220, y: y - 84 })),
    thing('alarm', alarm, 150, { x: 220, y: 290 }, [tapped('闹钟早就没电了')]),
    thing('radio', radio, 170, { x: 220, y: 64 }, [tapped('收音机没开呀')]),
    pictureNode('bed', art.bed('frame'), { x: -130, y: -280 }),
    hero,
    pictureNode('quilt', art.bed('quilt'), { x: -130, y: -280 }),
    thing('phone', phone, 170, { x: 220, y: -340 }, [tapped('喂？也不是电话')]),
    pictureNode('curtain', art.curtain(), { x: -160, y: 280 }, [outline(300, 340), cover]),
    tune,
    bubble,
    closes(hero, '原来是你！\n今天可是周末！'),
    ending(() => {
      // The notes have to go before the rooster falls silent, as they stand for its crowing.
      tune.active = false;
      act(singer, 'shibai');
    }),
  ]);
}

export function daydream() {
  const { bubble, say, closes } = voice(-170, -10, '好想吃鱼呀……');
  const hero = actor(cat, { x: -180, y: -330, scale: 2.3 }, 'qidai', [outline(90, 130, 65)]);
  const dish = pictureNode('plate', art.plate(), { x: 110, y: -280 }, [outline(260, 120)]);
  // Feeding the cat directly counts as much as filling the plate.
  const served = ({ node: food }: AGOffer) => overlap(food, dish) || overlap(food, hero);
  const refused = (line: string) => [
    outline(80, 80),
    component(AGOffer, {
      // Runs wherever the thing is let go, not just over the plate. Returning false makes AGOffer
      // carry it back to its place.
      dropped: () => {
        say(line);
        return false;
      },
    }),
  ];
  const dropped = (offer: AGOffer) => {
    // A fish dropped elsewhere returns to the thought without a remark, and the level stays open.
    if (!served(offer)) return false;
    // Settles the fish at (110, -236), a little above the middle of the plate, even if it was
    // dropped on the cat. Fish and plate share a parent, so the plate's coordinates can be used as
    // they are.
    tween(offer.node)
      .to(0.2, { x: dish.x, y: dish.y + 44 })
      .start();
    report(true);
    // With true AGOffer closes the touch listener, so the served fish cannot be dragged off again,
    // and it starts no way back that would compete with the tween above.
    return true;
  };
  // The fish comes after the thought in the list and so appears inside the cloud, although it is a
  // separate node that can be taken out.
  return node('daydream', {}, [
    component(ActionGameGameLogic, delays),
    room('sky'),
    pictureNode('thought', art.thought(), { x: 120, y: 230 }),
    hero,
    dish,
    thing('tin', tin, 150, { x: 240, y: -430 }, refused('这是番茄罐头啦')),
    thing('bone', bone, 130, { x: -160, y: -440 }, refused('我又不是小狗！')),
    thing('broccoli', broccoli, 130, { x: 40, y: -440 }, refused('我满脑子都是鱼！')),
    thing('fish', fish, 190, { x: 120, y: 300 }, [outline(140, 110), component(AGOffer, { dropped })]),
    bubble,
    closes(hero, '这就叫心想事成！'),
  ]);
}
