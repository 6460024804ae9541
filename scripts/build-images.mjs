// Renders the app's images from their SVG sources: `npm run pictures [-- name ...]`.
import { mkdirSync, readdirSync, readFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import sharp from 'sharp'
import { root } from './run.mjs'

const SOURCES = join(root, 'assets-src')
const IMAGES = join(root, 'src', 'core', 'assets', 'images')

/** Shapes that several images share. An image includes one with `<use href="parts.svg#coin"/>`. */
const PARTS = /<svg[^>]*>([\s\S]*)<\/svg>/.exec(
  readFileSync(join(SOURCES, 'images', 'parts.svg'), 'utf8'),
)[1]

/** Pixels per layout unit. Backgrounds are large and soft, so they set `data-density="2"`. */
const DENSITY = 3

function loadDrawing(file) {
  const source = readFileSync(file, 'utf8')
  const density = Number(/data-density="([\d.]+)"/.exec(source)?.[1] ?? DENSITY)
  const picture = source
    .replaceAll('parts.svg#', '#')
    .replace(/<svg[^>]*>/, (opening) => `${opening}<defs>${PARTS}</defs>`)
  return sharp(Buffer.from(picture), { density: 72 * density })
}

/** Flat drawings are small even with lossless compression. */
const writeWebp = (file, target) =>
  loadDrawing(file).webp({ lossless: true, effort: 6 }).toFile(`${target}.webp`)

/** For app stores and operating systems, which need PNG files of the app icon and the splash screen. */
const writePng = (file, target) =>
  loadDrawing(file).png({ compressionLevel: 9 }).toFile(`${target}.png`)

const GROUPS = [
  { folder: 'images', target: IMAGES, write: writeWebp },
  { folder: 'flags', target: join(IMAGES, 'flags'), write: writeWebp },
  { folder: 'system', target: IMAGES, write: writePng },
  { folder: 'page', target: join(root, 'public'), write: writeWebp },
  { folder: 'people', target: join(root, 'server', 'sampleData', 'pictures'), write: writeWebp },
  { folder: 'tutorials', target: join(root, 'server', 'pages', 'pictures'), write: writeWebp },
]

const selectedNames = process.argv.slice(2)

for (const { folder, target, write } of GROUPS) {
  mkdirSync(target, { recursive: true })
  const names = readdirSync(join(SOURCES, folder))
    .map((file) => basename(file, '.svg'))
    .filter(
      (name) => name !== 'parts' && (selectedNames.length === 0 || selectedNames.includes(name)),
    )
  await Promise.all(
    names.map((name) => write(join(SOURCES, folder, `${name}.svg`), join(target, name))),
  )
  console.log(`${folder}: ${names.length}`)
}
