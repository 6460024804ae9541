import { type AmountAnalysis, replaceAmountsByDigits } from '@/core/analysis/analyzeAmount'
import { normalizeText } from '@/core/analysis/normalizeText'
import type { Language } from '@/core/constants/languages'
import type { Intent } from './intents'
import { type LanguageRules, TESTS, type TestName } from './rules'
import { TransactionAnalyzer } from './TransactionAnalyzer'

interface TransactionParams extends AmountAnalysis {
  type: 'EXPENSE' | 'INCOME'
}

/**
 * Finds the intents of a text with the rules of one language. Each test of these rules is also available as a method.
 */
export interface IntentParser extends Record<TestName, (text: string) => boolean> {
  language: Language
  getAction(text: string): Intent[]
  getAddTransactionParams(text: string): TransactionParams | undefined
  getLimitParams(text: string): number | undefined
}

/** Applies the rules to a text. Caches the results of the tests, because many tests depend on others. */
function createEvaluator(rules: LanguageRules, text: string) {
  const normalizedText = normalizeText(replaceAmountsByDigits(text))
  const results = new Map<TestName, boolean>()

  function evaluate(name: TestName): boolean {
    const { matches, except, matchesOriginal, exceptOriginal, condition } = rules[name]
    return (
      (!matches || matches.some((pattern) => pattern.test(normalizedText))) &&
      !except?.test(normalizedText) &&
      (!matchesOriginal || matchesOriginal.test(text)) &&
      !exceptOriginal?.test(text) &&
      (!condition || condition(text)) &&
      !TESTS[name].unless?.some(holds)
    )
  }

  function holds(name: TestName): boolean {
    const result = results.get(name) ?? evaluate(name)
    results.set(name, result)
    return result
  }

  /**
   * Whether the text contains everything that an intent needs. Some tests accept any number, but their intent needs
   * an amount of money.
   */
  const isComplete = (name: TestName) => rules[name].requires?.test(normalizedText) ?? true

  return { holds, isComplete }
}

export function createIntentParser(language: Language, rules: LanguageRules): IntentParser {
  const names = Object.keys(rules) as TestName[]
  const tests = Object.fromEntries(
    names.map((name) => [name, (text: string) => createEvaluator(rules, text).holds(name)]),
  ) as Record<TestName, (text: string) => boolean>

  function getAddTransactionParams(text: string) {
    const { holds } = createEvaluator(rules, text)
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
      const { holds, isComplete } = createEvaluator(rules, text)
      return names
        .filter((name) => holds(name) && isComplete(name))
        .map((name) => ({ type: TESTS[name].intent, language }))
    },
  }
}
