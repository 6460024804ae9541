// Other ways in which a message could have been written. Each time that it is taught, it comes in another one.
import { removeAccents } from '../../src/core/utils/text.ts'
import { exchangeAmounts } from './amounts.mjs'
import { numbersIn } from './numbers.mjs'
import { pickOf } from './random.mjs'

const EMOJIS = [...'😅😭😂🙄😤😋🍕🚕🎉🤦😩💸🥲🤤👍🙏😍🔥']

/** What people add to a payment, and what changes nothing about it. */
const REMARKS = {
  en: 'lol,so good,again,ugh,too expensive,never again,tonight,yum,worth it,what a rip off,as usual,finally,on sale,no regrets,today,pls,omg,haha,whatever,as always',
  vi: 'đắt quá,mắc quá,ngon,huhu,nha,nhé,tối nay,tiếc ghê,đau ví,rẻ bèo,ạ,hic,hôm nay,trời ơi,sale,ngon xỉu,lại nữa rồi,hết tiền,nè',
}

/** The same with a number that is no price, up to how many. */
const NUMBERED = {
  en: 'for 9,jan 31,feb 28,march 31,april 30,may 31,june 30,july 31,aug 31,sept 30,oct 31,nov 30,dec 31,31 dec,28 feb,table 30,with 6 friends,at 12pm,at 9,visa 9999,on the 20th,part 4,terminal 5',
  vi: 'thứ 7,ngày 31,hôm 31,cho 9 người,cho 9,bàn 30,tháng 12,lúc 22h,lớp 12,lần 5',
}

function addTail({ text, language }, random) {
  const choice = random()
  if (choice < 0.2) return `${text} ${pickOf(EMOJIS, random)}`
  if (choice < 0.3) return `${text} ${pickOf(EMOJIS, random)}${pickOf(EMOJIS, random)}`
  if (choice < 0.65) return `${text} ${pickOf(REMARKS[language].split(','), random)}`
  const tail = pickOf(NUMBERED[language].split(','), random).replace(/\d+/, (most) =>
    String(1 + Math.floor(random() * Number(most))),
  )
  return choice < 0.9 ? `${text} ${tail}` : `${tail} ${text}`
}

/** A slip of the finger in one of the longer words. */
function misspell(text, random) {
  const words = [...text.matchAll(/[\p{L}\p{M}]{4,}/gu)]
  if (!words.length) return text
  const word = pickOf(words, random)
  const at = word.index + 1 + Math.floor(random() * (word[0].length - 2))
  const [before, letter, next, behind] = [
    text.slice(0, at),
    text[at],
    text[at + 1],
    text.slice(at + 2),
  ]
  return before + pickOf([next, next + letter, letter + letter + next], random) + behind
}

/** "50k" and "$5" are money wherever they stand. */
const isSurelyMoney = ({ value, digits, currencies }) =>
  currencies !== undefined || (!digits && value >= 1000)

/** "Fan 450, labour 300, total 750" */
function isSummedUp(text) {
  const values = numbersIn(text).map(({ value }) => value)
  const sum = values.reduce((all, value) => all + value, 0)
  return values.length > 2 && values.some((value) => Math.abs(sum - 2 * value) < 0.01)
}

function withOtherAmounts(row, random) {
  const { text, roles, language } = row
  if (isSummedUp(text)) return row
  const isMoney = (number, index) => (roles ? roles[index] === 'price' : isSurelyMoney(number))
  return withText(row, exchangeAmounts(text, language, isMoney, random))
}

const countNumbers = (text) => numbersIn(text).length

/** The row with another text, unless that has more numbers or fewer, and nobody knows any more which is which. */
const withText = (row, text) =>
  countNumbers(text) === (row.roles?.length ?? countNumbers(text)) ? { ...row, text } : row

/** Two payments in one breath, each going its own way. */
function joinPayments(row, other, random) {
  const text = row.text + pickOf([', ', ', ', ' and ', ' + ', '. '], random) + other.text
  if (countNumbers(text) !== row.roles.length + other.roles.length) return row
  return {
    ...row,
    text,
    roles: [...row.roles, ...other.roles],
    directions: [...row.roles.map(() => row.kind), ...other.roles.map(() => other.kind)],
    category: row.category === other.category ? row.category : undefined,
  }
}

/** A payment, and something else that was on somebody's mind. */
function joinRemark(row, { text }, random) {
  const parts = random() < 0.7 ? [row.text, text] : [text, row.text]
  return withText(row, parts.join(pickOf([' ', ', ', '. '], random)))
}

const SHORT = 60

function joinOther(row, other, random) {
  if (other.text.length > SHORT) return row
  if (other.kind.startsWith('ADD_'))
    return other.roles && !other.directions ? joinPayments(row, other, random) : row
  const isRemark = /^(OTHER|SMALL_TALK)$/.test(other.kind) && !countNumbers(other.text)
  return isRemark ? joinRemark(row, other, random) : row
}

function withTail(row, random) {
  const text = addTail(row, random)
  // What was added is no price, wherever it stands.
  const roles = text.startsWith(row.text) ? [...row.roles, 'none'] : ['none', ...row.roles]
  return countNumbers(text) === roles.length ? { ...row, text, roles } : withText(row, text)
}

/** `pickOther()` gives another message of the same language. */
export function vary(row, pickOther, random) {
  let varied = row
  const isPayment = row.kind.startsWith('ADD_')
  // What was worked out has to stay right.
  const isPlain = !row.roles || row.roles.every((role) => role === 'none' || role === 'price')
  if (isPlain && (row.roles || !isPayment)) varied = withOtherAmounts(varied, random)
  if (isPayment && row.roles && !row.directions) {
    const choice = random()
    if (choice < 0.12 && row.text.length < SHORT) {
      varied = joinOther(varied, pickOther(), random)
    } else if (choice < 0.35) varied = withTail(varied, random)
  }
  if (random() < 0.08) varied = withText(varied, misspell(varied.text, random))
  return random() < 0.35 ? withText(varied, removeAccents(varied.text)) : varied
}
