/*
 * Checks the icon font by loading the real file into CanvasKit. One test measures the outline of
 * each named icon, and the other draws a glyph and reads single pixels back.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import CanvasKitInit from 'canvaskit-wasm'
import { ICON_GLYPHS, type IconName } from '@/core/constants/iconNames'

async function loadFont(size: number) {
  const canvasKit = await CanvasKitInit()
  const file = readFileSync(join(__dirname, 'fonts', 'taviro-icon.ttf'))
  // The copy gives the typeface a buffer with exactly the file's bytes, because a Node buffer can
  // be a view of a larger one.
  const typeface = canvasKit.Typeface.MakeTypefaceFromData(new Uint8Array(file).buffer)
  const font = new canvasKit.Font(typeface, size)
  const toGlyph = (name: IconName) => font.getGlyphIDs(String.fromCodePoint(ICON_GLYPHS[name]))
  return { canvasKit, font, toGlyph }
}

test('the icon font has a visible glyph for every icon name', async () => {
  const { font, toGlyph } = await loadFont(100)

  const empty = (Object.keys(ICON_GLYPHS) as IconName[]).filter((name) => {
    // Missing bounds become 0, so such a glyph is reported as empty.
    const [left = 0, top = 0, right = 0, bottom = 0] = font.getGlyphBounds(toGlyph(name))
    const [width, height] = [right - left, bottom - top]
    // The thinnest glyphs are the minus sign and the vertical dots.
    return Math.max(width, height) < 50 || Math.min(width, height) < 5
  })

  expect(empty).toEqual([])
})

test('glyphs keep their holes, such as the eyes of the lion', async () => {
  const { canvasKit, font, toGlyph } = await loadFont(256)
  const surface = canvasKit.MakeSurface(256, 256)
  const canvas = surface?.getCanvas()
  canvas?.drawGlyphs(toGlyph('lion'), [0, 0], 0, 256, font, new canvasKit.Paint())

  // Reads the alpha of one pixel in row 116. Without a surface it returns undefined, which fails
  // the test.
  const readAlpha = (x: number) =>
    canvas?.readPixels(x, 116, {
      width: 1,
      height: 1,
      colorType: canvasKit.ColorType.RGBA_8888,
      alphaType: canvasKit.AlphaType.Unpremul,
      colorSpace: canvasKit.ColorSpace.SRGB,
    })?.[3]
  // The outer two points lie in the eyes, and the middle one lies between them.
  expect([103, 128, 153].map(readAlpha)).toEqual([0, 255, 0])
})
