import { type AmountAnalysis, analyzeAmount } from '@/core/analysis/analyzeAmount'

export const TransactionAnalyzer = {
  /**
   * Returns the largest amount in a text, and the rest of the text as its description. Returns undefined if the text
   * contains no amount.
   */
  analyze(text: string): AmountAnalysis | undefined {
    if (typeof text !== 'string') throw new TypeError('Match error: message should be a string')
    return analyzeAmount(text)
  },
}
