import { normalizeText } from './normalizeText.ts'
import { WORD_CLASSES } from './wordClasses.ts'

/** So many syllables has the longest word: "bảo hiểm y tế" is two words. */
const MOST_SYLLABLES = 3

/** Without its marks a shorter word looks like too many others. */
const TELLING_LENGTH = 4

let classes: Map<string, string[]> | undefined

function readClasses(): Map<string, string[]> {
  const read = new Map<string, string[]>()
  function add(word: string, name: string) {
    const known = read.get(word) ?? []
    if (!known.includes(name)) read.set(word, [...known, name])
  }
  for (const line of WORD_CLASSES.trim().split('\n')) {
    const [name = '', words = ''] = line.split(': ')
    for (const word of words.split(', ')) {
      add(word, name)
      const plain = normalizeText(word)
      if (plain.length >= TELLING_LENGTH) add(plain, name)
    }
  }
  return read
}

/** Of one thing or several */
function lookUp(word: string): string[] | undefined {
  classes ??= readClasses()
  return classes.get(word) ?? classes.get(`${word}s`) ?? classes.get(word.replace(/s$/, ''))
}

interface WordInText {
  word: string
  /** What it is about, if that is known. */
  classes?: string[]
}

/** The words of a text, with syllables that make one word put together. */
export function classesOf(syllables: readonly string[]): WordInText[] {
  const found: WordInText[] = []
  let at = 0
  while (at < syllables.length) {
    let length = Math.min(MOST_SYLLABLES, syllables.length - at)
    const take = () => syllables.slice(at, at + length).join(' ')
    while (length > 1 && !lookUp(take())) length--
    found.push({ word: take(), classes: lookUp(take()) })
    at += length
  }
  return found
}
