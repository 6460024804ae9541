import { type AmountAnalysis, analyzeAmount } from '@/core/reading/analyzeAmount'

export const TransactionAnalyzer = {
  /** The largest amount of a text with the rest of it, or nothing when the text names no amount. */
  analyze(text: string): AmountAnalysis | undefined {
    if (typeof text !== 'string') throw new TypeError('Match error: message should be a string')
    return analyzeAmount(text)
  },
}
