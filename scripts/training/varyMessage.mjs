import { removeAccents } from '../../src/core/utils/text.ts'
import { countNumbers, findNumbersInText } from './findNumbersInText.mjs'
import { pickRandom } from './random.mjs'
import { getLanguage, listFiles, readLines } from './readMessages.mjs'
import { replaceAmounts } from './replaceAmounts.mjs'

const EMOJIS = [...'😅😭😂🙄😤😋🍕🚕🎉🤦😩💸🥲🤤👍🙏😍🔥']

/** For each language, remarks that do not change the meaning of a payment. */
const REMARKS = Object.fromEntries(
  ['en', 'vi'].map((language) => {
    const files = listFiles('remarks').filter((file) => getLanguage(file) === language)
    return [language, files.flatMap(readLines)]
  }),
)

/** Remarks with a number that is not money. The number is the maximum of a random one. */
const REMARKS_WITH_NUMBER = {
  en: 'for 9,jan 31,feb 28,march 31,april 30,may 31,june 30,july 31,aug 31,sept 30,oct 31,nov 30,dec 31,31 dec,28 feb,table 30,with 6 friends,at 12pm,at 9,visa 9999,on the 20th,part 4,terminal 5',
  vi: 'thứ 7,ngày 31,hôm 31,cho 9 người,cho 9,bàn 30,tháng 12,lúc 22h,lớp 12,lần 5',
}

const REMARK_SEPARATORS = [' ', ' ', ' ', ', ', '. ']

function addRemark({ text, language }, random) {
  const choice = random()
  if (choice < 0.15) return `${text} ${pickRandom(EMOJIS, random)}`
  if (choice < 0.2) return `${text} ${pickRandom(EMOJIS, random)}${pickRandom(EMOJIS, random)}`
  if (choice < 0.75)
    return text + pickRandom(REMARK_SEPARATORS, random) + pickRandom(REMARKS[language], random)
  const remark = pickRandom(REMARKS_WITH_NUMBER[language].split(','), random).replace(
    /\d+/,
    (maximum) => String(1 + Math.floor(random() * Number(maximum))),
  )
  return choice < 0.92 ? `${text} ${remark}` : `${remark} ${text}`
}

/** Adds a typing error to one of the longer words. */
function misspell(text, random) {
  const words = [...text.matchAll(/[\p{L}\p{M}]{4,}/gu)]
  if (!words.length) return text
  const word = pickRandom(words, random)
  const at = word.index + 1 + Math.floor(random() * (word[0].length - 2))
  const [before, letter, next, after] = [
    text.slice(0, at),
    text[at],
    text[at + 1],
    text.slice(at + 2),
  ]
  return before + pickRandom([next, next + letter, letter + letter + next], random) + after
}

/** Whether a number is money in any text, such as "50k" or "$5". */
const isAlwaysMoney = ({ value, digits, currencies }) =>
  currencies !== undefined || (!digits && value >= 1000)

/** Whether one amount is the sum of the others: "Fan 450, labour 300, total 750". */
function hasTotal(text) {
  const values = findNumbersInText(text).map(({ value }) => value)
  const sum = values.reduce((all, value) => all + value, 0)
  return values.length > 2 && values.some((value) => Math.abs(sum - 2 * value) < 0.01)
}

/**
 * Returns the message with another text. If the number of numbers has changed, it returns the unchanged message,
 * because the roles would not match.
 */
const replaceText = (message, text) =>
  countNumbers(text) === (message.roles?.length ?? countNumbers(text))
    ? { ...message, text }
    : message

function varyAmounts(message, random) {
  const { text, roles, language } = message
  if (hasTotal(text)) return message
  const isMoney = (number, index) => (roles ? roles[index] === 'price' : isAlwaysMoney(number))
  return replaceText(message, replaceAmounts(text, language, isMoney, random))
}

const SEPARATORS = [', ', ', ', ' and ', ' + ', '. ']

function joinPayments(message, other, random) {
  // Many users write no separator after an amount: "bus 2 coffee 3.60".
  const canOmitSeparator = /\d\S*$/.test(message.text) && /^\p{L}/u.test(other.text)
  const separator = canOmitSeparator && random() < 0.5 ? ' ' : pickRandom(SEPARATORS, random)
  const text = message.text + separator + other.text
  if (countNumbers(text) !== message.roles.length + other.roles.length) return message
  return {
    ...message,
    text,
    roles: [...message.roles, ...other.roles],
    directions: [...message.roles.map(() => message.kind), ...other.roles.map(() => other.kind)],
    category: message.category === other.category ? message.category : undefined,
  }
}

function joinSmallTalk(message, { text }, random) {
  const parts = random() < 0.7 ? [message.text, text] : [text, message.text]
  return replaceText(message, parts.join(pickRandom([' ', ', ', '. '], random)))
}

/** Only shorter messages are joined. */
const MAX_JOINED_LENGTH = 60

/** Joins a payment with another payment or with small talk. */
function joinMessages(message, other, random) {
  if (other.text.length > MAX_JOINED_LENGTH) return message
  if (other.kind.startsWith('ADD_'))
    return other.roles && !other.directions ? joinPayments(message, other, random) : message
  const isSmallTalk = /^(OTHER|SMALL_TALK)$/.test(other.kind) && !countNumbers(other.text)
  return isSmallTalk ? joinSmallTalk(message, other, random) : message
}

function appendRemark(message, random) {
  const text = addRemark(message, random)
  // A number in the remark is not money.
  const roles = text.startsWith(message.text)
    ? [...message.roles, 'none']
    : ['none', ...message.roles]
  return countNumbers(text) === roles.length
    ? { ...message, text, roles }
    : replaceText(message, text)
}

/**
 * Returns a random variant of a message with the same meaning, so that each round of training uses other texts.
 * `pickOther` returns another message in the same language.
 */
export function varyMessage(message, pickOther, random) {
  let varied = message
  const isPayment = message.kind.startsWith('ADD_')
  // Amounts that result from a calculation must stay correct.
  const hasOnlyPrices =
    !message.roles || message.roles.every((role) => role === 'none' || role === 'price')
  if (hasOnlyPrices && (message.roles || !isPayment)) varied = varyAmounts(varied, random)
  if (isPayment && message.roles && !message.directions) {
    const choice = random()
    if (choice < 0.18 && message.text.length < MAX_JOINED_LENGTH) {
      varied = joinMessages(varied, pickOther(), random)
    } else if (choice < 0.43) varied = appendRemark(varied, random)
  }
  if (random() < 0.08) varied = replaceText(varied, misspell(varied.text, random))
  return random() < 0.35 ? replaceText(varied, removeAccents(varied.text)) : varied
}
