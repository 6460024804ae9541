// Creates smaller web fonts from the fonts of the native apps: `npm run web-fonts`.
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import subsetFont from 'subset-font'
import { root } from './run.mjs'

const FONTS = join(root, 'src', 'core', 'assets', 'fonts')

/** The characters of English, Vietnamese, names in other Latin alphabets, and amounts of money. */
const RANGES = [
  [0x20, 0x17f],
  // Other Romanian letters, and the mark in "Tongan Paʻanga".
  [0x218, 0x21b],
  [0x2bb, 0x2bc],
  // The two Vietnamese vowels with a horn, and the tone marks, which some keyboards send as separate
  // characters.
  [0x1a0, 0x1a1],
  [0x1af, 0x1b0],
  [0x300, 0x303],
  [0x309, 0x309],
  [0x323, 0x323],
  [0x1ea0, 0x1ef9],
  // Punctuation, currency signs and the minus sign.
  [0x2000, 0x206f],
  [0x20a0, 0x20cf],
  [0x192, 0x192],
  [0x2212, 0x2212],
]

const CHARACTERS = RANGES.flatMap(([first, last]) =>
  Array.from({ length: last - first + 1 }, (_, index) => String.fromCodePoint(first + index)),
).join('')

/** Features that position letters and marks. The app does not use alternate glyphs. */
const FEATURES = ['ccmp', 'kern', 'liga', 'locl', 'mark', 'mkmk']

const COPYRIGHT_AND_LICENCE = [0, 13, 14]

const encodeForNameTable = (text) => Buffer.from(text, 'utf16le').swap16().toString('latin1')

/**
 * Renames the font, because its licence reserves the name "Source" for the original. The new name has the
 * same length, so that all offsets in the file stay valid.
 */
const renameFont = (font) =>
  ['Source Sans', 'SourceSans'].reduce(
    (bytes, name) =>
      bytes.replaceAll(
        encodeForNameTable(name),
        encodeForNameTable(name.replace('Source', 'Taviro')),
      ),
    font.toString('latin1'),
  )

async function buildFont(name, target, characters, options) {
  const original = Buffer.from(renameFont(readFileSync(join(FONTS, `${name}.ttf`))), 'latin1')
  const font = await subsetFont(original, characters, { ...options, targetFormat: 'woff2' })
  writeFileSync(join(FONTS, `${target}.woff2`), font)
  console.log(`${target}: ${font.length} bytes`)
}

for (const weight of ['Regular', 'SemiBold', 'Black']) {
  await buildFont(`SourceSansPro-${weight}`, `TaviroSans-${weight}`, CHARACTERS, {
    keepFeatures: FEATURES,
    preserveNameIds: COPYRIGHT_AND_LICENCE,
  })
}
await buildFont('taviro-icon', 'taviro-icon', undefined, { keepAllGlyphs: true })
