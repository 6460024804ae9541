/** A native module that has every class and takes every call, and answers those that the given one knows. */
export const answerAnything = (known: object = {}): object =>
  new Proxy(known, {
    get(module, name) {
      if (name in module || typeof name === 'symbol' || name === 'then') {
        return Reflect.get(module, name)
      }
      if (/^[A-Z]/.test(name)) return class {}
      return name.endsWith('Async') ? async () => null : () => undefined
    },
  })
