// Makes the small fonts of browsers from those that phones have: `npm run web-fonts`.
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import subsetFont from 'subset-font'
import { root } from './run.mjs'

const FONTS = join(root, 'src', 'core', 'assets', 'fonts')

/** What English, Vietnamese and the names of their neighbours are written with, and money. */
const RANGES = [
  [0x20, 0x17f],
  // The rest of Romanian; the mark in "Tongan Paʻanga".
  [0x218, 0x21b],
  [0x2bb, 0x2bc],
  // The two horned vowels of Vietnamese; the signs for a tone that some keyboards send on its own.
  [0x1a0, 0x1a1],
  [0x1af, 0x1b0],
  [0x300, 0x303],
  [0x309, 0x309],
  [0x323, 0x323],
  [0x1ea0, 0x1ef9],
  // Punctuation, the signs of currencies, minus.
  [0x2000, 0x206f],
  [0x20a0, 0x20cf],
  [0x192, 0x192],
  [0x2212, 0x2212],
]

const LETTERS = RANGES.flatMap(([first, last]) =>
  Array.from({ length: last - first + 1 }, (_, index) => String.fromCodePoint(first + index)),
).join('')

/** Placing the letters and their marks; the faces' other forms of a letter are never asked for. */
const FEATURES = ['ccmp', 'kern', 'liga', 'locl', 'mark', 'mkmk']

const COPYRIGHT_AND_LICENCE = [0, 13, 14]

const inNameTable = (text) => Buffer.from(text, 'utf16le').swap16().toString('latin1')

/** The licence keeps the name "Source" for unchanged fonts. The new one is as long: nothing moves. */
const rename = (font) =>
  ['Source Sans', 'SourceSans'].reduce(
    (bytes, name) =>
      bytes.replaceAll(inNameTable(name), inNameTable(name.replace('Source', 'Taviro'))),
    font.toString('latin1'),
  )

async function build(name, target, letters, options) {
  const original = Buffer.from(rename(readFileSync(join(FONTS, `${name}.ttf`))), 'latin1')
  const font = await subsetFont(original, letters, { ...options, targetFormat: 'woff2' })
  writeFileSync(join(FONTS, `${target}.woff2`), font)
  console.log(`${target}: ${font.length} bytes`)
}

for (const weight of ['Regular', 'SemiBold', 'Black']) {
  await build(`SourceSansPro-${weight}`, `TaviroSans-${weight}`, LETTERS, {
    keepFeatures: FEATURES,
    preserveNameIds: COPYRIGHT_AND_LICENCE,
  })
}
await build('taviro-icon', 'taviro-icon', undefined, { keepAllGlyphs: true })
