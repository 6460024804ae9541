import { type AmountAnalysis, analyzeAmount } from '@/core/reading/analyzeAmount'

export const TransactionAnalyzer = {
  /** Returns the largest amount in a text, with the rest as its description. Undefined without an amount. */
  analyze(text: string): AmountAnalysis | undefined {
    if (typeof text !== 'string') throw new TypeError('Match error: message should be a string')
    return analyzeAmount(text)
  },
}
