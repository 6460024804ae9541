import { createContext, runInContext } from 'node:vm'
import { analyzeText } from '@/core/analysis/analyzeText'
import type { Language } from '@/core/constants/languages'
import { createSeededRandom } from '@/test/createSeededRandom'
import { MessageAnalyzer } from './MessageAnalyzer'
import { TransactionAnalyzer } from './TransactionAnalyzer'

/** For a longer run: `TEXTS=1000000 npm run unit -- randomTexts` takes about ten minutes. */
const COUNT = Number(process.env.TEXTS ?? 2000)

const PARTS =
  `0 1 2 5 7 30 007 100 000 999 2024 1.5 12,5 1.234 1,234.56 0901234567 99999999999999999 k tr triệu
  tỷ nghìn m đ $ usd € % . , : / - + & ; ' " # • 😋 ( ) người tháng ngày th ly h 5 x củ rưỡi và and for hết
  cà phê lương mẹ cho bán got salary limit hạn mức đừng tiêu sửa xoá thêm history báo cáo lk start
  ﬁ İ ß ẞ đ ợ \u0301 \ud800 \u200b ٣ ４`.split(/\s+/)

const onlyDigits = (text: string) => text.replace(/[^1-9]/g, '')

function read(text: string, language: Language) {
  TransactionAnalyzer.analyze(text)
  return MessageAnalyzer.getAction(text, language)
}

/** Jest cannot stop a synchronous test, so a regular expression that hangs would never end. `vm` can. */
const sandbox = createContext({ read })
const readWithTimeout = (...args: Parameters<typeof read>): ReturnType<typeof read> =>
  runInContext('read(...args)', Object.assign(sandbox, { args }), { timeout: 60_000 })

test('analyzes any text without an error, and finds only amounts that it contains', () => {
  const random = createSeededRandom(20_27)
  for (let run = 0; run < COUNT; run++) {
    const parts = Array.from({ length: random(30) }, () => PARTS[random(PARTS.length)])
    const text = parts.join(random(2) ? ' ' : random(2) ? '' : '\n')
    expect(readWithTimeout(text, random(2) ? 'vi' : 'en').length).toBeGreaterThan(0)

    let previousEnd = 0
    for (const { start, end, price } of analyzeText(text).amounts) {
      const written = text
        .slice(start, end)
        .replace('rưỡi', '5')
        .replace(/^\D*(triệu|tr|tỷ|nghìn|củ)/, '1')
      const isRight =
        start >= previousEnd &&
        end <= text.length &&
        onlyDigits(written).endsWith(onlyDigits(`${price}`))
      if (!isRight) throw new Error(`${JSON.stringify(text)}: ${price} for "${written}"`)
      previousEnd = end
    }
  }
})
