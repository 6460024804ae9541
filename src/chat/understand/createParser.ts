import type { Language } from '@/core/constants/languages'
import { type AmountAnalysis, markAmounts } from '@/core/reading/analyzeAmount'
import { normalizeText } from '@/core/reading/normalizeText'
import type { Intent } from './intents'
import { type Rules, TESTS, type TestName } from './rules'
import { TransactionAnalyzer } from './TransactionAnalyzer'

interface TransactionParams extends AmountAnalysis {
  type: 'EXPENSE' | 'INCOME'
}

/** Finds what one part of a message asks for. Each test can be asked alone, too. */
export interface RuleParser extends Record<TestName, (text: string) => boolean> {
  language: Language
  getAction(text: string): Intent[]
  getAddTransactionParams(text: string): TransactionParams | undefined
  getLimitParams(text: string): number | undefined
}

/** Asks the rules about one text, and each of them only once: they exclude one another. */
function readWith(rules: Rules, text: string) {
  const plain = normalizeText(markAmounts(text))
  const known = new Map<TestName, boolean>()

  function judge(name: TestName): boolean {
    const { matches, except, written, exceptWritten, reads } = rules[name]
    return (
      (!matches || matches.some((pattern) => pattern.test(plain))) &&
      !except?.test(plain) &&
      (!written || written.test(text)) &&
      !exceptWritten?.test(text) &&
      (!reads || reads(text)) &&
      !TESTS[name].unless?.some(holds)
    )
  }

  function holds(name: TestName): boolean {
    const answer = known.get(name) ?? judge(name)
    known.set(name, answer)
    return answer
  }

  /** Some tests hold for any digits; what they ask for needs an amount. */
  const isComplete = (name: TestName) => rules[name].needs?.test(plain) ?? true

  return { holds, isComplete }
}

export function createParser(language: Language, rules: Rules): RuleParser {
  const names = Object.keys(rules) as TestName[]
  const tests = Object.fromEntries(
    names.map((name) => [name, (text: string) => readWith(rules, text).holds(name)]),
  ) as Record<TestName, (text: string) => boolean>

  function getAddTransactionParams(text: string) {
    const { holds } = readWith(rules, text)
    const isExpense = holds('isAddExpense')
    if (!isExpense && !holds('isAddIncome')) {
      throw new Error(`This is not a message for adding transaction: ${text}`)
    }
    const analysis = TransactionAnalyzer.analyze(text)
    return analysis && { ...analysis, type: isExpense ? ('EXPENSE' as const) : ('INCOME' as const) }
  }

  function getLimitParams(text: string) {
    if (!tests.isExpenseLimitSet(text)) {
      throw new Error(`This is not a message for setting monthly expense limit: ${text}`)
    }
    return TransactionAnalyzer.analyze(normalizeText(text))?.amount
  }

  return {
    ...tests,
    language,
    getAddTransactionParams,
    getLimitParams,
    getAction(text) {
      const { holds, isComplete } = readWith(rules, text)
      return names
        .filter((name) => holds(name) && isComplete(name))
        .map((name) => ({ type: TESTS[name].intent, language }))
    },
  }
}
