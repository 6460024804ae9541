export const jarsBudgetManagement = {
  title: 'Jars Budget Management',
  totalBudget: 'Total budget',
  currentBudget: 'Current budget',
  changedMeanwhile: 'Not saved, because it has changed meanwhile: {{jars}}',
  setup: 'Setup',
  incomeAutoSplit: 'Income auto split',
  lowBudgetWarning: 'Low budget warning',
  noJars: 'This profile has no jars. Switch to another one to see its jars.',
  goToJarBudget: 'Go to jars budget',
}
