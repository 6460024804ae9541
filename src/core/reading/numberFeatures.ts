/*
 * Turns one number of a text into a set of string features: the names of the pieces around it, its
 * written form, and how it compares with the other numbers. featuresOfNumber collects them,
 * drawing on looksOf for the comparison and orderOf for the layout of the whole list. The strings
 * are keys: NUMBER_WEIGHTS lists its weights under the same spellings, so a changed spelling no
 * longer finds its weight. Nothing is kept between calls.
 */
import { classesOf } from './classesOf.ts'
import type { NumberInText } from './findNumbers.ts'
import { normalizeText } from './normalizeText.ts'
import type { Piece, Pieces } from './pieces.ts'

/** So long is the beginning that words of one family share, and words with a slip behind it. */
const STEM = 4

/** Up to here a number often counts something. */
const FEW = 12

/** What tells anywhere in a text that a price is meant for each of several things, or for all. */
const TELLING = /^(each|apiece|per|every|moi|total|tong|x|gia)$/

/**
 * Numbers all become "#", so contexts that differ only in an amount share a feature. A piece with
 * empty text becomes ".", the same name as a full stop.
 */
function nameOf({ kind, text }: Piece): string {
  if (kind === 'number') return '#'
  return kind === 'word' ? normalizeText(text) : text || '.'
}

/** How a number compares with the others of its text, and what it looks like. */
function looksOf(numbers: readonly NumberInText[], index: number, pieces: Pieces): string[] {
  const own = numbers[index]
  if (!own) return []
  const { value, digits, currencies, at, next } = own
  // Compares by identity, so another number of equal value still counts. Ties are therefore both
  // "largest", and a lone number is "largest" and "smallest" at once, as every() holds for an
  // empty list.
  const others = numbers.filter((number) => number !== own)
  const hasMark = (number: NumberInText) => /[.,]/.test(number.digits)
  const looks: [look: string, isSo: boolean][] = [
    ['largest', others.every((other) => other.value <= value)],
    ['smallest', others.every((other) => other.value >= value)],
    ['beside sure', others.some((other) => other.currencies || !other.digits)],
    ['beside cents', others.some(hasMark)],
    ['beside currency', others.some((other) => other.currencies)],
    ['first', index === 0],
    ['last', index === numbers.length - 1],
    ['start', at === 0],
    ['end', next >= pieces.length],
    ['few', value <= FEW],
    ['cents', hasMark(own)],
    ['round', value % 5 === 0],
    ['scaled', !digits],
    ['currency', currencies !== undefined],
  ]
  // Counts the digits before the decimal point, capped at 8: 12.5 gives "size 2".
  const size = `size ${Math.min(Math.floor(value).toString().length, 8)}`
  return [size, ...looks.filter(([, isSo]) => isSo).map(([look]) => look)]
}

/** "Coffee 4 lunch 12" and "4 coffee 12 lunch" name a thing for each number. */
export function orderOf(numbers: readonly NumberInText[], pieces: Pieces): string {
  const isWord = (at: number) => pieces.at(at).kind === 'word'
  const isEnd = (at: number) => at < 0 || at >= pieces.length || pieces.at(at).kind === 'sign'
  const isBehind = numbers.every(({ at, next }) => isWord(at - 1) && (isWord(next) || isEnd(next)))
  const isBefore = numbers.every(
    ({ at, next }) => isWord(next) && (isWord(at - 1) || isEnd(at - 1)),
  )
  const last = numbers.at(-1)
  // The end check matters for "Coffee 4 lunch 12 taxi": each number has a word before it, but a
  // word also follows the last, so the result is "among things".
  if (isBehind && last && isEnd(last.next)) return 'behind things'
  return isBefore && numbers[0]?.at === 0 ? 'before things' : 'among things'
}

/** What the model looks at to tell whether a number of a text is a price. */
export function featuresOfNumber(
  numbers: readonly NumberInText[],
  index: number,
  pieces: Pieces,
): Set<string> {
  const found = new Set<string>()
  const own = numbers[index]
  if (!own) return found
  const { at, next, digits, value } = own
  const [beforeLast, before, after, afterNext] = [at - 2, at - 1, next, next + 1].map((place) =>
    nameOf(pieces.at(place)),
  ) as [string, string, string, string]
  found
    .add(`<${before}`)
    .add(`>${after}`)
    .add(`<<${beforeLast}`)
    .add(`>>${afterNext}`)
    .add(`< ${beforeLast} ${before}`)
    .add(`> ${after} ${afterNext}`)
    .add(`<> ${before} ${after}`)
    .add(`form ${digits.replace(/\d/g, '0')}`)
  // Only names longer than four characters get a stem: "coffee" adds "coff*", while "eggs" has
  // just its full name.
  if (before.length > STEM) found.add(`<${before.slice(0, STEM)}*`)
  if (after.length > STEM) found.add(`>${after.slice(0, STEM)}*`)
  if (/^[a-z]{2,}s$/.test(after)) found.add('>*s')
  if (pieces.at(next).isGlued) found.add('glued >')
  if (pieces.at(at).isGlued) found.add('glued <')
  for (const [side, place] of [
    ['<', at - 1],
    ['>', next],
  ] as const) {
    for (const { classes = [] } of classesOf([pieces.at(place).text])) {
      for (const name of classes) found.add(`${side}@${name}`)
    }
  }
  for (let place = at; place < next; place++) {
    if (pieces.at(place).kind === 'word') found.add(`unit ${nameOf(pieces.at(place))}`)
  }

  const looks = looksOf(numbers, index, pieces)
  looks.push(`of ${Math.min(numbers.length, 4)}`)
  if (numbers.length > 1) looks.push(orderOf(numbers, pieces))
  // Pairs each look with those before it, so the order of the list fixes the spelling: "largest &
  // round", never "round & largest". Reordering the looks would rename the pairs.
  looks.forEach((look, place) => {
    found.add(look)
    for (const other of looks.slice(0, place)) found.add(`${other} & ${look}`)
  })

  const [former, later] = [numbers[index - 1], numbers[index + 1]]
  if (former) {
    // An equal neighbour counts as "smaller". The distance below is the number of pieces between
    // the two, capped at 3.
    found.add(`former ${former.value > value ? 'larger' : 'smaller'}`)
    found.add(`former ${Math.min(at - former.next, 3)} away`)
  }
  if (later) {
    found.add(`later ${later.value > value ? 'larger' : 'smaller'}`)
    found.add(`later ${Math.min(later.at - next, 3)} away`)
  }
  for (let place = 0; place < pieces.length; place++) {
    const name = nameOf(pieces.at(place))
    if (TELLING.test(name)) found.add(`says ${name}`)
  }
  return found
}
