import { MONTHS, NUMBERED } from './amountWords.ts'
import type { Numeral } from './numerals.ts'
import type { Pieces } from './pieces.ts'
import { isCounted, isJoint } from './scaledAmounts.ts'

/** What a number without a scale or a currency is, as its own form and its neighbours tell. */
export type NumberRole =
  | 'percentage'
  | 'temperature'
  | 'time'
  | 'date'
  | 'period'
  | 'measure'
  | 'count'
  | 'share'
  | 'order'
  | 'address'
  | 'name'

/** A number and what is around it. */
interface Place {
  value: number
  digits: string
  /** The text before it and behind it, in lower case. */
  before: string
  after: string
  pieces: Pieces
  from: number
  next: number
}

const isClock = ({ digits }: Place) => /^([01]?\d|2[0-3])[.:][0-5]\d$/.test(digits)
const hasNumber = (text: string) => /\d/.test(text)

/** Neither a round price nor one with a mark; of the last century only where a year is told. */
const isYear = ({ value, digits, before }: Place) =>
  /^\d{4}$/.test(digits) &&
  value > (/(from|since|in|born|năm|nam) $/.test(before) ? 1900 : 2000) &&
  value < 2040 &&
  value % 100 > 0

const LONG_WORD = /^[a-z]{5,}$/
const EVENTS =
  /^(train|bus|tram|ferry|flight|show|showing|film|movie|screening|class|lesson|service|mass|shift|suất|chuyến)\b/
const SET_TIMES =
  /\b(mon|tues?|wed|thurs?|fri|sat|sun|(mon|tues|wednes|thurs|fri|satur|sun)day|tomorrow|tmrw|lands?|leaves|departs|arrives|starts?|opens|closes|moved to|until|till|til|lúc|luc)\s*$/
const STREETS =
  /^(?!(on|in|for|at|to|off) )(\p{L}+ ){0,2}(rd|road|st|street|ave|avenue|lane|ln|drive|close|đường|ngõ|hẻm)(?!\p{L})/u

/** The first that fits names the role. */
const ROLES: [NumberRole, (place: Place) => boolean][] = [
  ['percentage', ({ after }) => /^(%|percent|phần trăm|phan tram)/.test(after)],
  [
    'temperature',
    ({ before, after }) =>
      /^(°|độ(?!\p{L})|degrees?\b|fever)/u.test(after) ||
      /(fever|temperature|temp|sốt|sot|nóng|trời)( of)? $/.test(before),
  ],
  ['date', isYear],
  [
    'date',
    ({ value, after }) =>
      value <= 31 &&
      MONTHS.has(/^(?:(?:and|to|-|until|till) ?\d+ )?(\p{L}*)/u.exec(after)?.[1] ?? ''),
  ],
  [
    'time',
    (place) =>
      isClock(place) &&
      !/^(each|per|a|apiece)\b/.test(place.after) &&
      (SET_TIMES.test(place.before) ||
        (/(\bat|@) ?$/.test(place.before) && !hasNumber(place.before)) ||
        (EVENTS.test(place.after) && hasNumber(place.after))),
  ],
  [
    'time',
    ({ value, before, after }) =>
      value <= 12 &&
      /^\D*\bat $/.test(before) &&
      /^($|(on|not|tomorrow|tonight|sharp)\b)/.test(after),
  ],
  // "On march 5", and "march 5 14" with a price behind it, but "14 feb 3" and "gym jan 30"
  [
    'date',
    ({ value, before, after, pieces, from }) =>
      value <= 31 &&
      MONTHS.has(pieces.at(from - 1).text) &&
      pieces.at(from - 2).kind !== 'number' &&
      (hasNumber(after) || /\b(on|since|from|by|until|till?) \p{L}+ $/u.test(before)),
  ],
  // "payment 2 of 3", "138 over 85", "split 4 ways"
  [
    'share',
    ({ before, after }) =>
      /^(of|over|out of|\/) ?(\d|us\b|them\b|you\b)/.test(after) ||
      /\d (of|over|out of) $/.test(before),
  ],
  ['share', ({ before, after }) => /^ways\b/.test(after) || /\bchia (cho )?$/.test(before)],
  [
    'order',
    ({ value, before, after }) =>
      value >= 1000 &&
      hasNumber(before + after) &&
      /\b(order|invoice|inv|load|ref|booking|no\.?|number|mã|ma|đơn|don|số|so) $/.test(before),
  ],
  [
    'order',
    ({ before, after }) =>
      /#$/.test(before) ||
      (/^[^,;&+]*\d/.test(after) &&
        /\b(invoice|inv|ref|no\.?|number|channel|route|line) $/.test(before)),
  ],
  [
    'address',
    ({ before, after }) =>
      STREETS.test(after) || /\b(at no|at number|số nhà|so nha|ngõ|hẻm|hem|kiệt) $/.test(before),
  ],
  [
    'count',
    ({ pieces, value, from, before }) =>
      /\b(table|party|room|reservation) (for|of) $/.test(before) ||
      /\b(turns|turned|turning|aged|will be) $/.test(before) ||
      (pieces.at(from - 1).text === 'x' &&
        (pieces.at(from).isGlued ||
          (pieces.at(from - 2).kind === 'word' && pieces.at(from - 2).isGlued) ||
          Number(pieces.at(from - 2).text) > value)),
  ],
  ['period', ({ value, before }) => value < 100 && /\b(last|next|past|every) $/.test(before)],
  ['measure', ({ pieces, value, next }) => isCounted(pieces, value, next)],
  [
    'name',
    ({ pieces, value, from }) =>
      Number.isInteger(value) && value <= (NUMBERED.get(pieces.at(from - 1).text) ?? 0),
  ],
  // "25/12", "7:30", "last-7-days"
  [
    'date',
    ({ pieces, from, next }) =>
      isJoint(pieces, next) || (isJoint(pieces, from - 1) && pieces.at(from - 2).kind === 'number'),
  ],
  [
    'period',
    ({ pieces, next }) =>
      pieces.at(next).text === '-' && pieces.at(next).isGlued && pieces.at(next + 1).isGlued,
  ],
  // "a4", "7up", but "taxi50000" and "sandwich6.50"
  [
    'name',
    ({ pieces, value, digits, before, after, from, next }) =>
      value < 1000 &&
      !/[.,]\d\d$/.test(digits) &&
      pieces.at(next).text !== 'ish' &&
      // "lunch12"
      !(LONG_WORD.test(before + after) && !hasNumber(before + after)) &&
      ((pieces.at(from - 1).kind === 'word' && pieces.at(from).isGlued) ||
        (pieces.at(next).kind === 'word' && pieces.at(next).isGlued)),
  ],
]

/** Nothing, when the number may be money. */
export function roleOf(text: string, pieces: Pieces, from: number, numeral: Numeral) {
  const { value, next, digits = '' } = numeral
  const before = text.slice(0, pieces.at(from).start).toLowerCase()
  const after = text
    .slice(pieces.at(next - 1).end)
    .trimStart()
    .toLowerCase()
  const place = { value, digits, before, after, pieces, from, next }
  return ROLES.find(([, fits]) => fits(place))?.[0]
}
