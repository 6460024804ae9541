// Lets a script of Node import the app's own modules, which name each other by "@/" and without endings.
import { registerHooks } from 'node:module'

const source = new URL('../../src/', import.meta.url)

registerHooks({
  resolve(name, context, next) {
    const path = name.startsWith('@/') ? new URL(name.slice(2), source).href : name
    const isOurs = path !== name || (path.startsWith('.') && !/\.\w+$/.test(path))
    return next(isOurs ? `${path}.ts` : path, context)
  },
})
