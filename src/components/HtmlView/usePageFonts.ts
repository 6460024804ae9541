import { useEffect, useState } from 'react'
import { FONT_FILES } from '@/core/assets/fontFiles'
import { fontData } from '@/core/platform/fontData'

const FACES = [
  { file: FONT_FILES['SourceSansPro-Regular'], weight: '400' },
  { file: FONT_FILES['SourceSansPro-SemiBold'], weight: '600 900' },
]

/** The page has no way to our files: it is given them as a part of itself. */
async function readFonts() {
  const faces = await Promise.all(
    FACES.map(async ({ file, weight }) => {
      const source = await fontData(file)
      return `@font-face { font-family: App; font-weight: ${weight}; src: url(${source}) }`
    }),
  )
  // Pages name fonts of their own in every paragraph.
  return `<style>${faces.join('')} * { font-family: App, sans-serif !important }</style>`
}

let fonts: Promise<string> | undefined

/** The app's letters for a page from the server. Until they are read there is nothing to draw it with. */
export function usePageFonts() {
  const [style, setStyle] = useState<string>()

  useEffect(() => {
    fonts ??= readFonts().catch(() => '')
    fonts.then(setStyle)
  }, [])

  return style
}
