import { useEffect, useState } from 'react'
import { FONT_FILES } from '@/core/assets/fontFiles'
import { readFontAsDataUrl } from '@/core/platform/readFontAsDataUrl'

const FACES = [
  { file: FONT_FILES['SourceSansPro-Regular'], weight: '400' },
  { file: FONT_FILES['SourceSansPro-SemiBold'], weight: '600 900' },
]

/**
 * Returns a style element for an HTML page. The fonts are embedded, because the page cannot load the app's
 * files.
 */
async function createFontStyle() {
  const faces = await Promise.all(
    FACES.map(async ({ file, weight }) => {
      const source = await readFontAsDataUrl(file)
      return `@font-face { font-family: App; font-weight: ${weight}; src: url(${source}) }`
    }),
  )
  // `!important` overrides the fonts that the server's pages set for each paragraph.
  return `<style>${faces.join('')} * { font-family: App, sans-serif !important }</style>`
}

let fontStyle: Promise<string> | undefined

/** Loads a style element that shows an HTML page in the app's fonts. Returns undefined while it loads. */
export function useHtmlFontStyle() {
  const [style, setStyle] = useState<string>()

  useEffect(() => {
    fontStyle ??= createFontStyle().catch(() => '')
    fontStyle.then(setStyle)
  }, [])

  return style
}
