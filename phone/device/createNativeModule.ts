/**
 * Creates a native module with the given functions. Every other class and function exists as well, but does
 * nothing.
 */
export const createNativeModule = (implementation: object = {}): object =>
  new Proxy(implementation, {
    get(module, name) {
      if (name in module || typeof name === 'symbol' || name === 'then') {
        return Reflect.get(module, name)
      }
      if (/^[A-Z]/.test(name)) return class {}
      return name.endsWith('Async') ? async () => null : () => undefined
    },
  })
