/**
 * Names of the spending and income categories, where the `Compact` keys hold shorter forms of two
 * long names.
 */
export const category = {
  label: 'Select Category',
  necessities: 'Necessities',
  financialFreedom: 'Financial Freedom',
  give: 'Give',
  play: 'Play',
  education: 'Education',
  longTerm: 'Long-term saving',
  activeIncome: 'Active income',
  passiveIncome: 'Passive income',
  finFreeCompact: 'Fin.Free',
  longTermCompact: 'Long-term',
  uncategorized: 'Uncategorized',
}
