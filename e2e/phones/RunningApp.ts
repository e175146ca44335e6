import {createContext, runInContext} from 'node:vm';
import {nativeSide} from './natives';
import {keepFunctionsWhole} from './natives/animations';
import {filledUp} from './natives/modules';
import {type Push} from './natives/notifications';
import {type Phone} from './Phone';
import {Screen} from './screen';

/** What opened the app, where it wasn't its icon. */
export interface Start {
  link?: string;
  tapped?: Push;
}

type Callable = Record<string, (...values: unknown[]) => void>;

/** One run of the app: its bundle, in a world of its own that has what phones have, and nothing more. */
export class RunningApp {
  readonly screen = new Screen();
  /** Those that the app watches for, in the order in which it began. */
  readonly gestures: number[] = [];
  private readonly natives: ReturnType<typeof nativeSide>;
  private readonly callable: Partial<Record<string, () => Callable>> = {};
  private hasEnded = false;

  constructor(
    readonly phone: Phone,
    readonly start: Start = {},
  ) {
    this.natives = nativeSide(this);
    const world = createContext({
      ...this.natives,
      ...this.timers(),
      atob,
      btoa,
      TextEncoder,
      // Its promises are the engine's own.
      HermesInternal: {hasPromise: () => true},
      nativeFabricUIManager: filledUp(this.screen.manager),
      nativeLoggingHook() {},
      nativePerformanceNow: () => performance.now(),
      RN$Bridgeless: true,
      // The library of gestures still asks for them.
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
      RN$registerCallableModule: (name: string, make: () => Callable) => {
        this.callable[name] = make;
      },
    });
    // What the phone's side throws is an error to the app, too.
    Object.setPrototypeOf(Error.prototype, runInContext('Error.prototype', world));
    keepFunctionsWhole(world);
    phone.build.bundle.runInContext(world);
    this.call('AppRegistry').runApplication('main', {rootTag: 11, initialProps: {}, fabric: true});
  }

  /** Nothing wakes it any more. */
  end() {
    this.hasEnded = true;
  }

  /** Tells the app of something, as React Native's own modules do. */
  emit(name: string, ...values: unknown[]) {
    if (!this.hasEnded) this.call('RCTDeviceEventEmitter').emit(name, ...values);
  }

  /** The same for a module that tells of it by itself. */
  emitFrom(module: string, name: string, event: object) {
    this.natives.expo.modules[module]!.emit(name, event);
  }

  private call(name: string): Callable {
    const make = this.callable[name];
    if (!make) throw new Error(`The app has no ${name}: it did not start.`);
    return make();
  }

  private timers() {
    type Run = (...values: unknown[]) => void;
    const timer =
      (begin: (run: Run, time: number) => NodeJS.Timeout) =>
      (run: Run, time = 0, ...values: unknown[]) =>
        Number(begin(() => this.hasEnded || run(...values), time / this.phone.clockSpeed));
    const once = timer(setTimeout);
    return {
      setTimeout: once,
      clearTimeout,
      setInterval: timer(setInterval),
      clearInterval,
      requestAnimationFrame: (run: Run) => once(() => run(performance.now()), 16),
      cancelAnimationFrame: clearTimeout,
    };
  }
}
