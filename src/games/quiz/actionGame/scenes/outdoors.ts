/*
 * Builds five outdoor puzzle scenes as trees of nodes, with a rule component in each. The voice
 * helper gives a scene one speech bubble, and the remarks made during play and at the end go
 * through it. Parts that a rule component or a closing line must reach are made first and passed
 * by reference, then placed in the tree, so both places have to name the same node.
 */
import alarm from '~icons/fluent-emoji-flat/alarm-clock?raw';
import cheese from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import drum from '~icons/fluent-emoji-flat/drum?raw';
import brush from '~icons/fluent-emoji-flat/paintbrush?raw';
import apple from '~icons/fluent-emoji-flat/red-apple?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import sun from '~icons/fluent-emoji-flat/sun-with-face?raw';
import trumpet from '~icons/fluent-emoji-flat/trumpet?raw';
import melon from '~icons/fluent-emoji-flat/watermelon?raw';
import { white } from '../../../../art/drawing/palette';
import { farmer } from '../../../../art/figures/cast/farmer';
import { mouse } from '../../../../art/figures/cast/mouse';
import { pig } from '../../../../art/figures/cast/pig';
import { policeman } from '../../../../art/figures/cast/policeman';
import { rabbit } from '../../../../art/figures/cast/rabbit';
import { topCar } from '../../../../art/things/vehicles';
import { crate, fulcrum, ladder, plank } from '../../../../art/things/wood';
import { component, label, node, pictureNode } from '../../../../engine';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { guideHands } from '../../../../kits/screen/GuideHand';
import { landPicture, plantPicture } from '../../common/country/land';
import { ending } from '../../common/scenes/Ending';
import { act, actor, outline, place, thing } from '../../common/scenes/pieces';
import { tallOnly } from '../../common/scenes/TallOnly';
import { ActionGameGameLogic } from '../ActionGameGameLogic';
import { AG2Sun } from '../AG2Sun';
import { AG4DragCtrl } from '../AG4DragCtrl';
import { AG4GameLogic } from '../AG4GameLogic';
import { AG4Sheep } from '../AG4Sheep';
import { AG6DragCtrl } from '../AG6DragCtrl';
import { AGG1 } from '../AGG1';
import { AGG3 } from '../AGG3';
import { AGG8 } from '../AGG8';
import { AGNumberCtrl } from '../AGNumberCtrl';
import { AGOffer } from '../AGOffer';
import * as art from '../art';
import { keypad } from '../keypad';
import { delays, sway, voice } from './parts';

export function seesaw() {
  const { bubble, say, closes } = voice(-220, 110, '我也想把它翘起来！');
  const light = actor(mouse, { x: -250, y: 18, scale: 1.3 }, 'daiji', [outline(130, 170, 70)]);
  const heavy = actor(pig, { x: 190, y: 18, scale: 2.4 }, 'daiji', [outline(90, 140, 70)]);
  // Both animals are children of the beam, so they tilt with it and their places count from its
  // origin: the mouse at y 18 stands at -160 + 18 = -142 in the scene.
  const beam = node('beam', { y: -160 }, [pictureNode('plank', plank(660, 36)), light, heavy]);
  // Makes a new component per call, as one belongs to one node. It can name logic before that is
  // declared, because the callback reads it when a gift is dropped, not while the scene is built.
  const offer = () => component(AGOffer, { dropped: (gift) => logic.take(gift) });
  const load = () => [outline(110, 110), offer()];
  const balloons = node('balloons', { x: 200, y: 380, size: [250, 300], anchor: [0.5, 0.58] }, [
    // Down to the end of the strings, by which they are tied on.
    outline(110, 185, -37),
    offer(),
    pictureNode('bunch', art.balloons()),
    sway(5, 1.2),
  ]);
  const logic: AGG1 = component(AGG1, { ...delays, beam, light, heavy, balloons, say });
  return node('seesaw', {}, [
    logic,
    place('park'),
    pictureNode('fulcrum', fulcrum(160, 130), { y: -235 }),
    beam,
    thing('cheese', cheese, 150, { x: -220, y: -420 }, load()),
    thing('melon', melon, 160, { y: -420 }, load()),
    thing('rock', rock, 170, { x: 220, y: -420 }, load()),
    balloons,
    bubble,
    closes(light, '哈哈，现在我比较重！'),
    ending(() => act(heavy, 'jinzhang')),
    // What can be carried, not to whom.
    guideHands([
      [
        [-220, -420],
        [-190, -310],
      ],
      [
        [200, 380],
        [40, 400],
      ],
    ]),
  ]);
}

export function sleepingOwl() {
  const { bubble, say, decoy } = voice(10, 200, '呼噜……呼噜……');
  // Both owls stand on the same point by their bottom edge, so one can take the other's place
  // without a jump even if the pictures differ in height.
  const perch = { x: 10, y: -100, anchor: [0.5, 0] } as const;
  const asleep = pictureNode('asleep', art.owl(false), perch, [sway(3, 1.4), decoy('别闹，大白天的……')]);
  // Starts hidden, and at 11 lies above the night sky at 10, which would otherwise cover it; the
  // bubble at 20 stays above both.
  const owl = pictureNode('owl', art.owl(true), { ...perch, active: false, zIndex: 11 }, [sway(7, 0.25)]);
  const nightMask = pictureNode('night', art.nightSky(), { active: false, zIndex: 10, scale: 1.1 });
  // The sky ends at the hills, where the sun sets.
  const edgePolygonCol = outline(740, 790, 205);
  return node('sleepingOwl', {}, [
    component(ActionGameGameLogic, delays),
    place('park', 1),
    node('edge', { size: [1500, 2400] }, [edgePolygonCol]),
    pictureNode('bough', art.bough(), { x: -70, y: -108 }),
    pictureNode('tree', art.tree(), { x: -290, y: -330, anchor: [0.5, 0] }),
    asleep,
    thing('alarm', alarm, 150, { x: -170, y: -420 }, [decoy('再睡五分钟……', '硬币')]),
    thing('drum', drum, 170, { x: 30, y: -400 }, [decoy('呼……我上的是夜班……')]),
    thing('trumpet', trumpet, 170, { x: 230, y: -410 }, [decoy('天黑了再叫我……', '喇叭')]),
    thing('sun', sun, 200, { x: 210, y: 390 }, [
      outline(140, 140),
      component(AG2Sun, { edgePolygonCol, nightMask, owl }),
    ]),
    nightMask,
    owl,
    bubble,
    ending(() => {
      // The callback ignores the result it is handed. Both owls share the perch, so the sleeper
      // must go for the waking one to sit there alone.
      asleep.active = false;
      say('天黑啦？上班上班！');
    }),
  ]);
}

export function appleTree() {
  const { bubble, say, closes } = voice(-200, -40, '好高呀，够不着……');
  const hero = actor(rabbit, { x: -200, y: -370, scale: 2 }, 'qidai');
  // Places count from the foot of the tree, whose children these become: the first apple, at -160,
  // 620, hangs at -80, 270 in the scene, as the tree stands at 80, -350.
  const fruit = [
    [-160, 620],
    [-60, 720],
    [10, 570],
    [90, 700],
    [170, 600],
  ].map(([x, y]) => thing('apple', apple, 96, { x, y }));
  const tree = pictureNode('tree', art.tree(), { x: 80, y: -350, anchor: [0.5, 0] }, [fruit]);
  const offer = (line: string) =>
    component(AGOffer, {
      dropped: () => {
        say(line);
        // Ladder and crate answer false to whatever is dropped on them and just give their hint;
        // on the seesaw the answer comes from logic.take.
        return false;
      },
    });
  return node('appleTree', {}, [
    component(AGG3, { ...delays, tree, fruit, floor: -370 }),
    place('park', 2),
    tree,
    hero,
    pictureNode('ladder', ladder(260, 110), { x: 270, y: -290, angle: 8 }, [offer('梯子太短啦！\n来阵大风就好了')]),
    pictureNode('crate', crate(130, 120), { x: 20, y: -440 }, [offer('还差得远呢！\n它能自己掉下来吗？')]),
    bubble,
    closes(hero, '下苹果雨啦！'),
  ]);
}

export function flock() {
  const { bubble, say, closes } = voice(-210, 330, '可别被外表骗了哦');
  const hero = actor(farmer, { x: -230, y: 110, scale: 1.6 });
  // Girth sizes the body and fleece the wool, independently, and that is the trick: the sheep with
  // 196 of wool has a girth of 26, while the fattest, at 104, wears the least, 146. New numbers
  // should keep this contrast.
  const sheep = (x: number, y: number, girth: number, fleece: number) => {
    const sheepBox = node('box', {}, [outline(60, 60)]);
    const sheepSkin = pictureNode('wool', art.wool(fleece), {}, [
      outline(1.7 * fleece, 1.5 * fleece),
      component(AG4DragCtrl),
    ]);
    // Wool comes after the body to cover it. The head's half swing takes 1 + girth / 200 seconds,
    // 1.13 for a girth of 26 and 1.52 for 104, so a fat sheep nods more slowly.
    return node('sheep', { x, y, scale: 0.8 }, [
      outline(340, 300, -10),
      component(AG4Sheep, { sheepSkin, sheepBox, girth }),
      pictureNode('body', art.bareSheep(girth), { y: -25 }),
      sheepBox,
      sheepSkin,
      pictureNode('head', art.sheepHead(), { x: 130, y: 74 }, [sway(5, 1 + girth / 200)]),
    ]);
  };
  // Kept by name because the losing line asks it for isGuessed. That line is a function, so the
  // flag is read at the end and not while the scene is built.
  const fattest = sheep(-40, -370, 104, 146);
  return node('flock', {}, [
    component(AG4GameLogic, { ...delays, say }),
    backdrop(landPicture('meadow', 1)),
    tallOnly(
      [-300, -170, 20, 300].map((x, i) =>
        pictureNode('tree', plantPicture('meadow', 'tree'), { x, y: 570 + 20 * (i % 2), scale: 1.2 - 0.2 * (i % 2) }),
      ),
    ),
    hero,
    sheep(150, 230, 26, 196),
    sheep(-180, -70, 56, 172),
    sheep(180, -110, 44, 160),
    fattest,
    bubble,
    closes(
      hero,
      '原来只有它是真胖！',
      // Who chose the right one was not taken in by the wool.
      () => (fattest.get(AG4Sheep)!.isGuessed ? '拖开羊毛，比比谁的身子胖！' : '别比毛，比比谁的身子胖！'),
    ),
  ]);
}

export function carPark() {
  const { bubble, say, closes } = voice(-170, -90, '2、4、6……还用算？');
  const hero = actor(policeman, { x: -250, y: -262, scale: 1.5 }, 'sikao1');
  // Breaks the row 2, 4, 6 and serves both the rule and the label of the last bay, so the two
  // can't differ. That bay lies at 160 * 3 - 240 = 240, the x of the car, which hides the number
  // until it is dragged away.
  const answer = 5;
  // Too small to be seen before the car is gone.
  const painter = actor(mouse, { x: 226, y: 50, scale: 0.66 }, 'jinzhang', [
    thing('brush', brush, 90, { x: 52, y: 60 }, [sway(12, 0.4)]),
  ]);
  return node('carPark', {}, [
    component(AGG8, { ...delays, answer }),
    place('street', 1),
    pictureNode('bays', art.carPark(), { y: 180 }, [
      [2, 4, 6, answer].map((n, i) =>
        node('bay', { x: 160 * i - 240, y: 46 }, [label(String(n), 130, { color: white })]),
      ),
    ]),
    painter,
    hero,
    node('car', { x: 240, y: 180, size: [150, 290] }, [
      component(AG6DragCtrl, { moved: () => say('咦，油漆工在这儿？') }),
      pictureNode('body', topCar('berry'), { angle: 90, scale: 1.55 }),
    ]),
    keypad(['subNum', 'addNum', 'clearNum'], [component(AGNumberCtrl)]),
    bubble,
    closes(hero, '它说，它只学到 5……', '不对！亲眼看看再说吧'),
  ]);
}
