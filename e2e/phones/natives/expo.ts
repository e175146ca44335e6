import {filledUp, type Modules} from './modules';

type Listener = (event: object) => void;

class EventEmitter {
  private readonly listeners: Partial<Record<string, Set<Listener>>> = {};
  addListener(name: string, listener: Listener) {
    const listeners = (this.listeners[name] ??= new Set());
    listeners.add(listener);
    return {remove: () => listeners.delete(listener)};
  }
  removeAllListeners(name: string) {
    delete this.listeners[name];
  }
  emit(name: string, event: object) {
    this.listeners[name]?.forEach(listener => listener(event));
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}

/** What a module lacks: a class of its own, or a function that takes its time. */
const otherwise = (name: string) =>
  /^[A-Z]/.test(name) ? class extends SharedObject {} : async () => undefined;

/** The other libraries' modules: each tells of its events by itself. */
export function expo(modules: Modules) {
  const made: Partial<Record<string, EventEmitter>> = {};
  const make = (name: string) =>
    modules[name] === null
      ? undefined
      : (made[name] ??= filledUp(
          Object.setPrototypeOf(modules[name] ?? {}, new EventEmitter()),
          otherwise,
        ));
  return {
    EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    NativeModule: EventEmitter,
    modules: filledUp(made, make),
    getViewConfig: () => ({validAttributes: {}, directEventTypes: {}}),
    uuidv4: () => crypto.randomUUID(),
  };
}
