// Lets scripts import the app's modules in Node: resolves imports that begin with "@/" or lack a file extension.
import { registerHooks } from 'node:module'

const source = new URL('../../src/', import.meta.url)

registerHooks({
  resolve(name, context, next) {
    const path = name.startsWith('@/') ? new URL(name.slice(2), source).href : name
    const isAppModule = path !== name || (path.startsWith('.') && !/\.\w+$/.test(path))
    return next(isAppModule ? `${path}.ts` : path, context)
  },
})
