/*
 * Parses a fixed table of rates once, when the module loads, and answers conversions, code checks
 * and lookups from the resulting map. Codes must match exactly, so `usd` counts as unknown. An
 * unknown code has a different outcome in each place: a conversion gives undefined, the check
 * refuses the request, the single lookup gives null and the currency list comes back empty.
 */
import * as exchange from '../../src/core/money/convertCurrency.ts'
import type { Hundredths } from '../base/money.ts'
import { refuse } from '../base/refusal.ts'

/**
 * The value of one US dollar in each currency. The rates are fixed and rounded, so that results are easy to check.
 */
const RATES_PER_DOLLAR = new Map(
  `
  USD 1, AUD 1.54, CNY 7.25, EUR 0.93, JPY 152, CHF 0.89, GBP 0.78, VND 25400, AED 3.67, AFN 70,
  ALL 92, AMD 390, ANG 1.79, AOA 910, ARS 1000, AWG 1.8, AZN 1.7, BAM 1.82, BBD 2, BDT 120,
  BGN 1.82, BHD 0.376, BIF 2950, BMD 1, BND 1.34, BOB 6.91, BRL 5.8, BSD 1, BTC 0.000011,
  BTN 84.4, BWP 13.6, BYN 3.27, BYR 32700, BZD 2.02, CAD 1.4, CDF 2850, CLF 0.025, CLP 970,
  COP 4400, CRC 510, CUC 1, CUP 24, CVE 102, CZK 23.5, DJF 178, DKK 6.95, DOP 60, DZD 134,
  EGP 49.5, ERN 15, ETB 122, FJD 2.27, FKP 0.78, GEL 2.73, GGP 0.78, GHS 15.8, GIP 0.78, GMD 71,
  GNF 8600, GTQ 7.72, GYD 209, HKD 7.78, HNL 25.2, HRK 7, HTG 131, HUF 385, IDR 15800, ILS 3.7,
  IMP 0.78, INR 84.4, IQD 1310, IRR 42000, ISK 138, JEP 0.78, JMD 158, JOD 0.709, KES 129,
  KGS 86, KHR 4050, KMF 457, KPW 900, KRW 1400, KWD 0.307, KYD 0.833, KZT 497, LAK 21900,
  LBP 89500, LKR 292, LRD 182, LSL 18.1, LTL 3.21, LVL 0.65, LYD 4.88, MAD 10, MDL 18.1,
  MGA 4650, MKD 57.2, MMK 2100, MNT 3400, MOP 8.01, MRO 398, MUR 46.5, MVR 15.4, MWK 1735,
  MXN 20.3, MYR 4.46, MZN 63.9, NAD 18.1, NGN 1680, NIO 36.8, NOK 11.1, NPR 135, NZD 1.7,
  OMR 0.385, PAB 1, PEN 3.8, PGK 4.02, PHP 58.8, PKR 278, PLN 4.1, PYG 7800, QAR 3.64, RON 4.63,
  RSD 109, RUB 100, RWF 1375, SAR 3.75, SBD 8.38, SCR 13.6, SDG 601, SEK 11, SGD 1.34, SHP 0.78,
  SLL 22700, SOS 571, SRD 35.4, STD 22800, SVC 8.75, SYP 13000, SZL 18.1, THB 34.7, TJS 10.7,
  TMT 3.5, TND 3.16, TOP 2.38, TRY 34.5, TTD 6.78, TWD 32.5, TZS 2650, UAH 41.4, UGX 3690,
  UYU 42.7, UZS 12800, VEF 250000, VUV 119, WST 2.78, XAF 610, XAG 0.033, XAU 0.00038, XCD 2.7,
  XDR 0.76, XOF 610, XPF 111, YER 250, ZAR 18.1, ZMK 9000, ZMW 27.4, ZWL 322
`
    .split(',')
    .map((entry): [string, number] => {
      // Trimming is needed because entries after a comma start with a space or a line break: ` AUD
      // 1.54` becomes `['AUD', 1.54]`. Keep exactly one space between code and rate, since with
      // two the value would be an empty string and the rate 0. A comma after the last entry would
      // add an empty code with the rate NaN, and a repeated code would keep its last rate.
      const [code = '', value] = entry.trim().split(' ')
      return [code, Number(value)]
    }),
)

/** Converts an amount to another currency. Returns undefined if one of the exchange rates is unknown. */
export const convertAmount = (amount: Hundredths, from: string, to: string) =>
  exchange.convertHundredths(amount, from, to, RATES_PER_DOLLAR)

/** Refuses currency codes without an exchange rate. */
export const parseCurrencyCode = (code: string) =>
  RATES_PER_DOLLAR.has(code) ? code : refuse('Bad request')

export const getExchangeRate = (code: string) => RATES_PER_DOLLAR.get(code) ?? null

export const currencyOperations = {
  // A null, missing or empty code returns the whole table in the order written above, as a Map
  // keeps insertion order. With `JPY` the result is `[{ code: 'JPY', value: 152 }]`.
  getCurrencies: ({ code }: { code?: string | null }) =>
    [...RATES_PER_DOLLAR]
      .filter(([currency]) => !code || currency === code)
      .map(([currency, value]) => ({ code: currency, value })),
}
