import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import CanvasKitInit from 'canvaskit-wasm'
import { ICON_GLYPHS, type IconName } from '@/core/constants/iconNames'

async function loadFont(size: number) {
  const canvasKit = await CanvasKitInit()
  const file = readFileSync(join(__dirname, 'fonts', 'taviro-icon.ttf'))
  const typeface = canvasKit.Typeface.MakeTypefaceFromData(new Uint8Array(file).buffer)
  const font = new canvasKit.Font(typeface, size)
  const glyphOf = (name: IconName) => font.getGlyphIDs(String.fromCodePoint(ICON_GLYPHS[name]))
  return { canvasKit, font, glyphOf }
}

test('the icon font draws every glyph at its code point', async () => {
  const { font, glyphOf } = await loadFont(100)

  const empty = (Object.keys(ICON_GLYPHS) as IconName[]).filter((name) => {
    const [left = 0, top = 0, right = 0, bottom = 0] = font.getGlyphBounds(glyphOf(name))
    const [width, height] = [right - left, bottom - top]
    // The flattest glyph is a minus, the slimmest three dots above each other.
    return Math.max(width, height) < 50 || Math.min(width, height) < 5
  })

  expect(empty).toEqual([])
})

test('every hole of a glyph stays open: a lion looks out of both eyes', async () => {
  const { canvasKit, font, glyphOf } = await loadFont(256)
  const surface = canvasKit.MakeSurface(256, 256)
  const canvas = surface?.getCanvas()
  canvas?.drawGlyphs(glyphOf('lion'), [0, 0], 0, 256, font, new canvasKit.Paint())

  const inkAt = (x: number) =>
    canvas?.readPixels(x, 116, {
      width: 1,
      height: 1,
      colorType: canvasKit.ColorType.RGBA_8888,
      alphaType: canvasKit.AlphaType.Unpremul,
      colorSpace: canvasKit.ColorSpace.SRGB,
    })?.[3]
  expect([103, 128, 153].map(inkAt)).toEqual([0, 255, 0])
})
