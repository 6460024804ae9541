import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import CanvasKitInit from 'canvaskit-wasm'
import { ICON_GLYPHS } from '@/core/constants/iconNames'

test('the icon font draws every glyph at its code point', async () => {
  const canvasKit = await CanvasKitInit()
  const file = readFileSync(join(__dirname, 'fonts', 'taviro-icon.ttf'))
  const typeface = canvasKit.Typeface.MakeTypefaceFromData(new Uint8Array(file).buffer)
  const font = new canvasKit.Font(typeface, 100)

  const empty = Object.entries(ICON_GLYPHS).filter(([, codePoint]) => {
    const [left = 0, top = 0, right = 0, bottom = 0] = font.getGlyphBounds(
      font.getGlyphIDs(String.fromCodePoint(codePoint)),
    )
    const [width, height] = [right - left, bottom - top]
    // The flattest glyph is a minus, the slimmest three dots above each other.
    return Math.max(width, height) < 50 || Math.min(width, height) < 5
  })

  expect(empty).toEqual([])
})
