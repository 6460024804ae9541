import { normalizeText } from './normalizeText'
import { readMessage } from './readMessage'
import { toDirection } from './toDirection'

// What a sentence says of a payment does not depend on what that was for, on whom it was with and on how its amount
// is written.

const LISTS = {
  en: {
    thing: ['coffee', 'the rent', 'petrol', 'a haircut', 'dog food', 'Netflix'],
    someone: ['Dave', 'my brother', 'Linh', 'the neighbour'],
    amount: ['45', '12.50', '$752', '1,200', '350000', '350k'],
  },
  vi: {
    thing: ['cơm trưa', 'tiền điện', 'xăng', 'cắt tóc', 'bỉm', 'Netflix'],
    someone: ['An', 'anh Nam', 'chị hàng xóm', 'em trai'],
    amount: ['350k', '350.000', '350000', '350 nghìn', '350.000đ', '1tr2'],
  },
}

/** The sentence with everything from the lists in turn, also without marks and in capitals. */
function sayOtherwise(sentence: string, lists: Record<string, string[]>): string[] {
  const turns = Array.from({ length: 12 }, (_, turn) =>
    sentence.replace(/\{(\w+)\}/g, (_slot, name: string) => {
      const list = lists[name] ?? []
      // Each pair of a thing and an amount comes once.
      const at = name === 'amount' ? turn + Math.floor(turn / list.length) : turn
      return list[at % list.length] ?? ''
    }),
  )
  return turns.flatMap((text) => [text, normalizeText(text), text.toUpperCase()])
}

function readDirection(text: string) {
  const { isPaid, prices } = readMessage(text)
  return isPaid ? toDirection(prices[0]?.income ?? 0) : 'nothing'
}

test.each([
  ['en', 'EXPENSE', 'I spent {amount} on {thing}'],
  ['en', 'EXPENSE', 'my husband paid {amount} for {thing}'],
  ['en', 'INCOME', 'got {amount} from {someone}'],
  ['en', 'nothing', 'cancel the {amount} for {thing}'],
  ['en', 'nothing', "don't add {thing} {amount}"],
  ['en', 'nothing', 'did {someone} pay me {amount}?'],
  ['en', 'nothing', 'no wait, i mean {amount}'],
  ['en', 'nothing', "I won't pay {amount} for {thing}"],
  ['vi', 'EXPENSE', 'mua {thing} hết {amount}'],
  ['vi', 'EXPENSE', 'chồng trả {thing} {amount}'],
  ['vi', 'INCOME', '{someone} cho mình {amount}'],
  ['vi', 'nothing', 'huỷ {thing} {amount}'],
  ['vi', 'nothing', 'ghi trùng {thing} {amount}'],
  ['vi', 'nothing', '{thing} {amount} đúng không'],
  ['vi', 'nothing', 'xin lỗi, {amount}'],
  ['vi', 'nothing', '{someone} nợ mình {amount}'],
] as const)('in "%s" it is %s for whatever fits "%s"', (language, direction, sentence) => {
  const others = sayOtherwise(sentence, LISTS[language])
  expect(others.filter((text) => readDirection(text) !== direction)).toEqual([])
})
