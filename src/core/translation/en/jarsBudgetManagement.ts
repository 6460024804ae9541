/**
 * Texts for managing jar budgets; `changedMeanwhile` names the affected jars through `jars`, a
 * placeholder that the Vietnamese text must use too.
 */
export const jarsBudgetManagement = {
  title: 'Jars Budget Management',
  totalBudget: 'Total budget',
  currentBudget: 'Current budget',
  changedMeanwhile: 'Not saved. Changed while you were editing: {{jars}}',
  setup: 'Setup',
  incomeAutoSplit: 'Income auto split',
  lowBudgetWarning: 'Low budget warning',
  noJars: 'This profile has no jars. Switch to one that does.',
  goToJarBudget: 'Go to jar budgets',
}
