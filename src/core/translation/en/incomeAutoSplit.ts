/**
 * Texts for splitting income by percentage; the 6 jars and the 100% are written out, not filled
 * in.
 */
export const incomeAutoSplit = {
  title: 'Income auto split',
  instruction:
    'When an income is recorded, it will be automatically budgeted into 6 different jars according to the below ratios',
  total: 'Total',
  warning: 'Total percentage is not equal to 100%. Please enter again',
  successMessage: 'Set up income auto split successfully',
}
