// Builds the icon font from its glyph drawings: `npm run icon-font`.
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import CanvasKitInit from 'canvaskit-wasm'
import svg2ttf from 'svg2ttf'
import { root } from './run.mjs'

const SOURCES = join(root, 'assets-src', 'icons')
const TARGET = join(root, 'src', 'core', 'assets', 'fonts', 'taviro-icon.ttf')

/** Every drawing is a square of this side and fills the whole em. */
const SIDE = 256
const EM = 1024

const canvasKit = await CanvasKitInit()

const attribute = (tag, name) => new RegExp(`\\s${name}="([^"]*)"`).exec(tag)?.[1]
const number = (tag, name) => Number(attribute(tag, name) ?? 0)

function outline(tag, kind) {
  if (kind === 'path') return canvasKit.Path.MakeFromSVGString(attribute(tag, 'd'))
  const builder = new canvasKit.PathBuilder()
  if (kind === 'rect') {
    const [x, y, radius] = [number(tag, 'x'), number(tag, 'y'), number(tag, 'rx')]
    const box = canvasKit.XYWHRect(x, y, number(tag, 'width'), number(tag, 'height'))
    return builder.addRRect(canvasKit.RRectXY(box, radius, radius)).detach()
  }
  const rx = number(tag, kind === 'circle' ? 'r' : 'rx')
  const ry = number(tag, kind === 'circle' ? 'r' : 'ry')
  const [x, y] = [number(tag, 'cx'), number(tag, 'cy')]
  return builder.addOval(canvasKit.LTRBRect(x - rx, y - ry, x + rx, y + ry)).detach()
}

const isInk = (colour) => colour !== '#fff'

/** The areas that one shape paints, first its fill, then its stroke. */
function* areas([tag, kind]) {
  const shape = outline(tag, kind)
  const fill = attribute(tag, 'fill')
  if (fill !== 'none') yield { area: shape, ink: isInk(fill) }
  const stroke = attribute(tag, 'stroke')
  if (!stroke) return
  const area = shape.makeStroked({
    width: number(tag, 'stroke-width'),
    cap: canvasKit.StrokeCap.Round,
    join: canvasKit.StrokeJoin.Round,
  })
  yield { area, ink: isInk(stroke) }
}

/** A font knows one colour: black adds to the glyph and white cuts out of it, in the order painted. */
function flatten(source) {
  let glyph = new canvasKit.PathBuilder().detach()
  for (const shape of source.matchAll(/<(path|circle|ellipse|rect)\s[^>]*>/g)) {
    for (const { area, ink } of areas(shape)) {
      const operation = ink ? canvasKit.PathOp.Union : canvasKit.PathOp.Difference
      glyph = canvasKit.Path.MakeFromOp(glyph, area, operation)
    }
  }
  return glyph
}

/** Fonts measure upwards from the foot of the square. */
const inFontUnits = (path) =>
  new canvasKit.PathBuilder()
    .addPath(path)
    .transform([EM / SIDE, 0, 0, 0, -EM / SIDE, EM, 0, 0, 1])
    .detach()
    .toSVGString()

/** The points that a line, a quadratic and a cubic curve add to their contour. */
const POINTS = { L: 1, Q: 2, C: 3 }

function reversed(contour, points) {
  const [start, ...rest] = points.toReversed()
  const segments = contour.match(/[LQC]/g).reverse()
  return `M${start}${segments.map((kind) => kind + rest.splice(0, POINTS[kind]).join(' ')).join('')}Z`
}

/** Twice the area, below zero for a contour that runs the other way round. */
const signedArea = (points) =>
  points.reduce((sum, [x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % points.length]
    return sum + x * nextY - nextX * y
  }, 0)

/**
 * Font renderers tell a hole by its direction, against that of the outline around it. The library's
 * own `makeAsWinding` leaves some holes as they are: a lion loses an eye.
 */
function wind(drawing) {
  const contours = drawing.match(/M[^M]+/g) ?? []
  const areas = contours.map((contour) => canvasKit.Path.MakeFromSVGString(contour))
  return contours
    .map((contour, index) => {
      const numbers = contour.match(/-?[\d.]+(?:e-?\d+)?/g).map(Number)
      const points = numbers.flatMap((x, at) => (at % 2 ? [] : [[x, numbers[at + 1]]]))
      const around = areas.filter((area, other) => other !== index && area.contains(...points[0]))
      const isHole = around.length % 2 === 1
      return signedArea(points) > 0 === isHole ? contour : reversed(contour, points)
    })
    .join('')
}

const { ICON_GLYPHS } = await import('../src/core/constants/iconNames.ts')

const glyphs = Object.entries(ICON_GLYPHS).map(([name, codePoint]) => {
  const path = flatten(readFileSync(join(SOURCES, `${name}.svg`), 'utf8'))
  const unicode = `&#x${codePoint.toString(16)};`
  return `<glyph glyph-name="${name}" unicode="${unicode}" d="${wind(inFontUnits(path))}"/>`
})

const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs>
<font id="taviro-icon" horiz-adv-x="${EM}">
<font-face font-family="taviro-icon" units-per-em="${EM}" ascent="${EM}" descent="0"/>
<missing-glyph horiz-adv-x="${EM}"/>
${glyphs.join('\n')}
</font></defs></svg>`

writeFileSync(TARGET, svg2ttf(font, { ts: 0, description: 'The icons of Tavi Ro', url: '' }).buffer)
console.log(`${glyphs.length} glyphs`)
