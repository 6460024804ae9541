import type { ComponentType } from 'react'

interface SectionModule {
  default: ComponentType
}

declare global {
  namespace NodeJS {
    interface Require {
      /** The bundler's own: all modules of a folder. */
      context: (folder: string, deep: boolean, names: RegExp) => SectionContext
    }
  }
}

interface SectionContext {
  (file: string): SectionModule
  keys: () => string[]
}

// Every file of the folder is a section: adding one is all it takes.
const files = require.context('./sections', false, /\.tsx$/)

export const sections = files.keys().map((file) => ({
  name: file.replace(/^\.\/|\.tsx$/g, ''),
  Section: files(file).default,
}))
