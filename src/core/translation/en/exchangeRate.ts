/**
 * Texts for the exchange rates and for adding a currency to them.
 */
export const exchangeRate = {
  title: 'Exchange Rate',
  exchange: 'Exchange',
  addCurrency: 'Add Currency',
  recentCurrencies: 'Recent currencies',
  allCurrencies: 'All currencies',
  done: 'Done',
}
