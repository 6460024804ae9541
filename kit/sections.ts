import type { ComponentType } from 'react'

interface SectionModule {
  default: ComponentType
}

declare global {
  namespace NodeJS {
    interface Require {
      /** Added by the bundler. Returns the modules in a folder whose file names match. */
      context: (folder: string, isRecursive: boolean, pattern: RegExp) => SectionContext
    }
  }
}

interface SectionContext {
  (file: string): SectionModule
  keys: () => string[]
}

// Every file in the folder becomes a section, so there is no list to maintain.
const files = require.context('./sections', false, /\.tsx$/)

export const sections = files.keys().map((file) => ({
  name: file.replace(/^\.\/|\.tsx$/g, ''),
  Section: files(file).default,
}))
