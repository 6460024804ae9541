/**
 * Texts for choosing a currency, with headings that separate currencies in use from the others.
 */
export const currency = {
  title: 'Choose Currency',
  currencySettings: 'Currency Settings',
  searchCurrency: 'Search by code, name',
  allCurrencies: 'All currencies',
  currencyInUse: 'Currencies in use',
  otherCurrencies: 'Other currencies',
  default: 'Default',
  apply: 'Apply',
}
