// Builds the icon font from the SVG icons: `npm run icon-font`.
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import CanvasKitInit from 'canvaskit-wasm'
import svg2ttf from 'svg2ttf'
import { root } from './run.mjs'

const SOURCES = join(root, 'assets-src', 'icons')
const TARGET = join(root, 'src', 'core', 'assets', 'fonts', 'taviro-icon.ttf')

/** The drawings are squares of this size. Each fills the whole em of the font. */
const DRAWING_SIZE = 256
const EM_SIZE = 1024

const canvasKit = await CanvasKitInit()

const getAttribute = (tag, name) => new RegExp(`\\s${name}="([^"]*)"`).exec(tag)?.[1]
const getNumber = (tag, name) => Number(getAttribute(tag, name) ?? 0)

function createOutline(tag, kind) {
  if (kind === 'path') return canvasKit.Path.MakeFromSVGString(getAttribute(tag, 'd'))
  const builder = new canvasKit.PathBuilder()
  if (kind === 'rect') {
    const [x, y, radius] = [getNumber(tag, 'x'), getNumber(tag, 'y'), getNumber(tag, 'rx')]
    const box = canvasKit.XYWHRect(x, y, getNumber(tag, 'width'), getNumber(tag, 'height'))
    return builder.addRRect(canvasKit.RRectXY(box, radius, radius)).detach()
  }
  const rx = getNumber(tag, kind === 'circle' ? 'r' : 'rx')
  const ry = getNumber(tag, kind === 'circle' ? 'r' : 'ry')
  const [x, y] = [getNumber(tag, 'cx'), getNumber(tag, 'cy')]
  return builder.addOval(canvasKit.LTRBRect(x - rx, y - ry, x + rx, y + ry)).detach()
}

const isInk = (colour) => colour !== '#fff'

/** Returns the areas that a shape paints: first the fill, then the stroke. */
function* getPaintedAreas([tag, kind]) {
  const shape = createOutline(tag, kind)
  const fill = getAttribute(tag, 'fill')
  if (fill !== 'none') yield { area: shape, ink: isInk(fill) }
  const stroke = getAttribute(tag, 'stroke')
  if (!stroke) return
  const area = shape.makeStroked({
    width: getNumber(tag, 'stroke-width'),
    cap: canvasKit.StrokeCap.Round,
    join: canvasKit.StrokeJoin.Round,
  })
  yield { area, ink: isInk(stroke) }
}

/**
 * Merges the shapes into one glyph. Glyphs have only one colour, so black adds to the glyph and white cuts
 * out of it.
 */
function createGlyph(source) {
  let glyph = new canvasKit.PathBuilder().detach()
  for (const shape of source.matchAll(/<(path|circle|ellipse|rect)\s[^>]*>/g)) {
    for (const { area, ink } of getPaintedAreas(shape)) {
      const operation = ink ? canvasKit.PathOp.Union : canvasKit.PathOp.Difference
      glyph = canvasKit.Path.MakeFromOp(glyph, area, operation)
    }
  }
  return glyph
}

/** Converts a path to font units. The y-axis of fonts points upwards. */
const convertToFontUnits = (path) =>
  new canvasKit.PathBuilder()
    .addPath(path)
    .transform([EM_SIZE / DRAWING_SIZE, 0, 0, 0, -EM_SIZE / DRAWING_SIZE, EM_SIZE, 0, 0, 1])
    .detach()
    .toSVGString()

/** The number of points that a line, a quadratic curve and a cubic curve add to their contour. */
const POINT_COUNTS = { L: 1, Q: 2, C: 3 }

function reverseContour(contour, points) {
  const [start, ...rest] = points.toReversed()
  const segments = contour.match(/[LQC]/g).reverse()
  return `M${start}${segments.map((kind) => kind + rest.splice(0, POINT_COUNTS[kind]).join(' ')).join('')}Z`
}

/** Returns twice the area, which is negative if the contour runs in the other direction. */
const getSignedArea = (points) =>
  points.reduce((sum, [x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % points.length]
    return sum + x * nextY - nextX * y
  }, 0)

/**
 * Reverses contours so that holes run in the opposite direction to the outline around them, which is how font
 * renderers recognize holes. The library's `makeAsWinding` misses some: the lion loses an eye.
 */
function fixContourDirections(drawing) {
  const contours = drawing.match(/M[^M]+/g) ?? []
  const areas = contours.map((contour) => canvasKit.Path.MakeFromSVGString(contour))
  return contours
    .map((contour, index) => {
      const numbers = contour.match(/-?[\d.]+(?:e-?\d+)?/g).map(Number)
      const points = numbers.flatMap((x, at) => (at % 2 ? [] : [[x, numbers[at + 1]]]))
      const enclosing = areas.filter(
        (area, other) => other !== index && area.contains(...points[0]),
      )
      const isHole = enclosing.length % 2 === 1
      return getSignedArea(points) > 0 === isHole ? contour : reverseContour(contour, points)
    })
    .join('')
}

const { ICON_GLYPHS } = await import('../src/core/constants/iconNames.ts')

const glyphs = Object.entries(ICON_GLYPHS).map(([name, codePoint]) => {
  const path = createGlyph(readFileSync(join(SOURCES, `${name}.svg`), 'utf8'))
  const unicode = `&#x${codePoint.toString(16)};`
  return `<glyph glyph-name="${name}" unicode="${unicode}" d="${fixContourDirections(convertToFontUnits(path))}"/>`
})

const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs>
<font id="taviro-icon" horiz-adv-x="${EM_SIZE}">
<font-face font-family="taviro-icon" units-per-em="${EM_SIZE}" ascent="${EM_SIZE}" descent="0"/>
<missing-glyph horiz-adv-x="${EM_SIZE}"/>
${glyphs.join('\n')}
</font></defs></svg>`

writeFileSync(TARGET, svg2ttf(font, { ts: 0, description: 'The icons of Tavi Ro', url: '' }).buffer)
console.log(`${glyphs.length} glyphs`)
