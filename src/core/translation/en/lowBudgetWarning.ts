/**
 * Texts for the warning about a jar that falls below its threshold.
 */
export const lowBudgetWarning = {
  title: 'Low budget warning',
  instruction:
    'When budget of a particular jars run below the set threshold, Tavi Ro will warn you.',
  remindMe: 'Remind me',
}
