import { NativeModules } from 'react-native';

type Members = Record<string | symbol, unknown>;

/** What the app called: "Module.method", and the hosts of outside services. */
export const nativeCalls = new Set<string>();

/** A native module that has every method: those that are not given answer with a promise of nothing. */
export function fakeModule(moduleName: string, given: object = {}): Members {
  const members: Members = {
    getConstants: () => ({}),
    addListener: () => ({ remove() {} }),
    removeListeners() {},
    ...given,
  };
  return new Proxy(members, {
    get(target, name) {
      const isMethod = typeof name === 'string' && !['then', 'toJSON', '$$typeof'].includes(name);
      // No arrow function: some are taken for classes.
      if (isMethod) {
        target[name] ??= function answer() {
          nativeCalls.add(`${moduleName}.${name}`);
          return Promise.resolve(null);
        };
      }
      return target[name];
    },
  });
}

export function provideModules(modules: Record<string, object | undefined>) {
  for (const [name, given] of Object.entries(modules)) {
    const module = fakeModule(name, given);
    Object.defineProperty(NativeModules, name, { configurable: true, enumerable: true, get: () => module });
  }
}
