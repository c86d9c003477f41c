/*
 * Keeps one instance of each window class in a static map under its address, and shows, hides and
 * disposes of windows through that address. The constructor works out the address and adds the
 * package as a source. `onInit` then creates the content and binds the recorded parts to
 * properties, so the records must be there before it runs.
 */
import { assign } from '../../engine';
import { type AnyShape, type Com, createObject, packageOf, type Shape, type Source, Window } from '../../gui';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { LoadFGUIPackTask } from '../loading/LoadFGUIPackTask';

/** The package that a window waits for at its first show. */
export class LoadFGUIPack implements Source {
  loaded = false;
  private readonly loadFGuiTask: LoadFGUIPackTask;

  constructor(
    readonly fileName: string,
    bundle?: string,
  ) {
    this.loadFGuiTask = new LoadFGUIPackTask(fileName, bundle);
  }

  load(callback: () => void, target?: object): void {
    // With the package already there, the callback runs at once, inside this call.
    if (packageOf(this.fileName)) {
      this.loaded = true;
      callback.call(target);
      return;
    }
    // A failed load calls back too, with `loaded` false, so the caller is not left waiting.
    const done = (ok: boolean) => {
      this.loaded = ok;
      callback.call(target);
    };
    this.loadFGuiTask.setComplete(done).execute();
  }
}

/** How a decorated property finds its part. */
export type ElementKind = 'element' | 'controller' | 'transition';
type WindowClass = new () => UIWind;

/**
 * The text after the last slash: `fgui/Main` gives `Main`. Without a slash `lastIndexOf` is -1,
 * and the whole text comes back.
 */
const nameIn = (url: string) => url.slice(url.lastIndexOf('/') + 1);
/** Windows that come and go without an ad. */
const withoutAd = new Set(['MainUI', 'ChangeSceneAniUI', 'BlockTouchUI']);
const withHeldAd = new Set(['SettingUI', 'GamePauseUI']);

/**
 * `GameFailUI` is in neither set, so it asks for the usual ad and then for the box as well.
 */
function askForAd(name: string): void {
  if (withHeldAd.has(name)) Ad_Mgr.Instance.Show_My_Ad(false);
  else if (!withoutAd.has(name)) Ad_Mgr.Instance.Show_My_Ad();
  if (name === 'GameFailUI') Ad_Mgr.Instance.Show_Box();
}

/** A window of a UI package. One instance of each class lives as long as the program, under its address. */
export class UIWind<S extends Shape = AnyShape> extends Window<S> {
  private static readonly mWinds = new Map<string, UIWind>();

  readonly packName: string;
  readonly url: string;
  needFindElement?: Map<string, { type: ElementKind; path: string }>;

  constructor(
    packPath: string,
    readonly resName: string,
    readonly bundle = 'fgui',
  ) {
    super();
    this.packName = nameIn(packPath);
    this.url = `ui://${this.packName}/${resName}`;
    this.name = resName;
    this.addSource(new LoadFGUIPack(packPath, bundle));
  }

  // ── All windows, by address ──

  static add(windowClass?: WindowClass): void {
    if (!windowClass) return;
    const window = new windowClass();
    UIWind.mWinds.set(window.url, window);
  }
  static get(url: string): UIWind | null {
    return UIWind.mWinds.get(url) ?? null;
  }
  /** The address of a window class. */
  static urlOf(windowClass: Function): string {
    // Compares the exact constructor, so a registered subclass is not found by its parent class.
    for (const [url, window] of UIWind.mWinds) if (window.constructor === windowClass) return url;
    return '';
  }

  static show(url: string, data: unknown = null, callback?: () => void): void {
    const name = nameIn(url);
    console.info(`show =================================== UI : ${name}`);
    // Returns before any ad or lookup, so this name needs no registered window.
    if (name === 'LoadingUI') {
      callback?.();
      return;
    }
    // Comes before the lookup, so an unregistered address asks for its ad too.
    askForAd(name);
    const window = UIWind.get(url);
    if (window) window.show(data, callback);
    else console.error(`显示窗口失败没有注册窗口 url:${url}`);
  }
  /** Called on a window's class without an address, it means that window. */
  static hide(url: string = UIWind.urlOf(this), data: unknown = null): void {
    const window = UIWind.get(url);
    if (!window) console.error(`隐藏窗口失败没有注册窗口 url:${url}`);
    // A window that is not showing keeps its `data`. For one that shows, `data` is set before
    // `hide`, so that `onHide` can read it.
    if (!window?.isShowing) return;
    window.data = data;
    window.hide();
  }
  static hideAll(except: readonly string[] = []): void {
    for (const [url, window] of UIWind.mWinds) if (!except.includes(url)) window.hide();
  }
  static remove(url: string): void {
    const window = UIWind.get(url);
    // Out of the map before `dispose`, so nothing that runs during it can get the window by
    // address.
    UIWind.mWinds.delete(url);
    window?.dispose();
  }
  static del(url: string): void {
    UIWind.remove(url);
  }
  static delAll(except: readonly string[] = []): void {
    // Copies the keys first, since `remove` deletes from the map during the loop.
    for (const url of [...UIWind.mWinds.keys()]) if (!except.includes(url)) UIWind.remove(url);
  }

  // ── One window ──

  addNeedFindElement(property: string, path: string, type: ElementKind): void {
    this.needFindElement ??= new Map();
    this.needFindElement.set(property, { type, path });
  }

  /** Builds the content. A window without one closes again. */
  override onInit(): void {
    const content = createObject(this.url);
    if (!content) {
      console.error(`创建窗口失败 url${this.url}`);
      // The `return` ends only this method; an override carries on after its `super.onInit()`.
      this.hide();
      return;
    }
    this.contentPane = content as Com<S>;
    // Must follow the assignment of `contentPane`, where `autoFind` searches for a window's parts.
    for (const [property, { type, path }] of this.needFindElement ?? []) autoFind(path, this, property, type);
  }
}

/** Gives one of the target's properties the part that its path names. */
export function autoFind(path: string, target: object, property: string, type: ElementKind): void {
  // A window is searched through its content, any other target directly.
  const root = (target instanceof UIWind ? target.contentPane : target) as Com | undefined;
  const lookups: Record<ElementKind, () => unknown> = {
    element: () => root?.find(path),
    controller: () => root?.controller(path),
    transition: () => root?.transition(path),
  };
  if (Object.hasOwn(lookups, type)) assign(target, { [property]: lookups[type]() });
  else console.error('没有找到对应的函数  type: ', type);
}
