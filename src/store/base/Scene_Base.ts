import {
  Button,
  type Collider,
  Component,
  Label,
  type Node,
  Sprite,
  stopTweens,
  type TouchEvent,
  type Tween,
  tween,
} from '../../engine';
import type { BodyCircle, BodyPolygon, BodyShape, Contact } from '../../engine/physics';
import { Res_Data } from '../data/Res_Data';
import type { Descriptor } from '../data/Scene_Data';
import { Asset_Mgr } from '../mgr/Asset_Mgr';
import { Game_Mgr } from '../mgr/Game_Mgr';
import { UI_Mgr } from '../mgr/UI_Mgr';

/** Covers close a window; they don't sink like keys. */
const covers = new Set(['bg', 'mask', 'Layer_Bg']);

/**
 * The component on the root of every prefab of the store build: scenes, windows and pieces. `_sceneName` is the
 * prefab's name. A subclass that overrides `onLoad` calls this one first.
 */
export class Scene_Base extends Component {
  _sceneName = '';
  /** Nodes that act as buttons. */
  _Arr_Btn_Name: readonly string[] = [];
  /** The prefab's nodes by name, nested ones too; of equal names the uppermost. */
  _view: Record<string, Node> = {};
  _Tween_Node_Up?: Tween;

  override onLoad(): void {
    const view: Record<string, Node> = {};
    for (const child of this.node.subtree().slice(1)) if (child.name) view[child.name] ??= child;
    this._view = view;
  }

  /** A tap on one of `_Arr_Btn_Name`: `event.currentTarget.name` tells which. */
  on_Btn_Click(_event: TouchEvent): void {}
  init_Event(): void {}
  Recycle(): void {}
  /** The reward of a video that this scene has asked for. */
  ocCallBack(): void {}

  init_Btn(): void {
    for (const name of this._Arr_Btn_Name) {
      const node = this._view[name];
      if (!node) continue;
      const button = node.get(Button) ?? node.addComponent(Button, { presses: !covers.has(name) });
      button.onClick = (event) => this.on_Btn_Click(event);
    }
  }

  set_Label(node: Node | undefined, text: string | number, fontSize?: number): void {
    for (const label of node?.getAll(Label) ?? []) {
      label.text = String(text);
      if (!fontSize) continue;
      label.size = fontSize;
      label.lineHeight = fontSize;
    }
  }
  /** "{0}" becomes the value. */
  set_Label_Param(node: Node | undefined, format: string, value: string | number): void {
    this.set_Label(
      node,
      format.replace('{0}', () => String(value)),
    );
  }

  /** Shows "images/<path>" of the bundle, or the picture of the shared images. It is there when the call returns. */
  async _Set_Img(node: Node, path: string, bundle?: string): Promise<void> {
    const { Images } = Res_Data.BUNDLE_NAME;
    const picture = bundle
      ? Asset_Mgr.Instance.Get_Res(bundle, `images/${path}`, 'picture')
      : Asset_Mgr.Instance.Get_Res(Images, path, 'picture');
    const sprite = node.get(Sprite) ?? node.addComponent(Sprite);
    sprite.picture = picture;
  }

  add_Child(descriptor: Descriptor, bundle?: string): Node {
    const made = UI_Mgr.Instance.Get_UI(descriptor, bundle);
    this.node.add(made);
    return made;
  }

  /** In place of a child that has the name already. */
  add_Child_By_Name(name: string, bundle?: string, parent: Node = this.node): Node {
    const old = parent.child(name);
    if (old) {
      console.log(old.name);
      old.destroy();
    }
    const made = UI_Mgr.Instance.Get_UI_By_Name(name, bundle);
    made.name = name;
    parent.add(made);
    return made;
  }

  /** Moves the node up and back, `times` rounds (0: for ever); with `on` false it only stops. */
  Node_Up(node?: Node, on = true, duration = 0.3, rise = 1, times = 0, onDone?: () => void): void {
    if (!node) return;
    this._Tween_Node_Up?.stop();
    this._Tween_Node_Up = undefined;
    if (!on) return;
    const { y } = node;
    const chain = tween(node)
      .to(duration, { y: y + rise })
      .to(duration, { y });
    if (times) chain.repeat(times).call(() => onDone?.());
    else chain.forever();
    this._Tween_Node_Up = chain.start();
  }

  close(): void {
    this.dispose();
  }
  dispose(): void {
    Game_Mgr.Instance.resume();
    if (!this.node.valid) return;
    stopTweens(this.node);
    this.node.destroy();
  }

  get _PhysicsCircleCollider(): BodyCircle | undefined {
    return this.bodyShape('radius') as BodyCircle | undefined;
  }
  get _PhysicsPolygonCollider(): BodyPolygon | undefined {
    return this.bodyShape('points') as BodyPolygon | undefined;
  }

  onCollisionEnter(_other: Collider, _self: Collider): void {}
  onCollisionStay(_other: Collider, _self: Collider): void {}
  onCollisionExit(_other: Collider, _self: Collider): void {}
  onBeginContact(_contact: Contact, _self: BodyShape, _other: BodyShape): void {}
  onEndContact(_contact: Contact, _self: BodyShape, _other: BodyShape): void {}
  onPreSolve(_contact: Contact, _self: BodyShape, _other: BodyShape): void {}
  onPostSolve(_contact: Contact, _self: BodyShape, _other: BodyShape): void {}

  /** Known by its fields, so that games without bodies don't load physics. */
  private bodyShape(field: string): Component | undefined {
    return this.node.components.find((component) => 'fixtures' in component && field in component);
  }
}
