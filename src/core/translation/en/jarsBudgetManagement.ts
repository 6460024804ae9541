export const jarsBudgetManagement = {
  title: 'Jars Budget Management',
  totalBudget: 'Total budget',
  currentBudget: 'Current budget',
  setup: 'Setup',
  incomeAutoSplit: 'Income auto split',
  lowBudgetWarning: 'Low budget warning',
  goToJarBudget: 'Go to jars budget',
}
