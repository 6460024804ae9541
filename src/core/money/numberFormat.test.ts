import { formatNumber, type NumberPattern } from './numberFormat'

it.each<[amount: number, NumberPattern, en: string, vi: string]>([
  [1234.5, '0,0[.]00', '1,234.50', '1.234,50'],
  [50000, '0,0[.]00', '50,000', '50.000'],
  [1.001, '0,0[.]00', '1', '1'],
  [999.995, '0,0[.]00', '1,000', '1.000'],
  [0.1 + 0.2, '0,0[.]00', '0.30', '0,30'],
  // Halves are rounded away from zero, even if their binary value is slightly smaller.
  [1.005, '0,0[.]00', '1.01', '1,01'],
  [-1.005, '0,0[.]00', '-1.01', '-1,01'],
  [12.25, '0,0[.]0', '12.3', '12,3'],
  [-12.25, '0,0[.]0', '-12.3', '-12,3'],
  // Zero has no minus sign.
  [-0, '0,0[.]00', '0', '0'],
  [-0.004, '0,0[.]00', '0', '0'],
  [1.5e-7, '0,0[.]00', '0', '0'],
  [9007199254740991, '0,0[.]00', '9,007,199,254,740,991', '9.007.199.254.740.991'],
  [999, '0,0[.]00a', '999', '999'],
  [1005, '0,0[.]00a', '1.01K', '1,01N'],
  [10_000_000, '0,0[.]00a', '10M', '10Tr'],
  [12_345_678, '0,0[.]00a', '12.35M', '12,35Tr'],
  [12_345_678, '0,0[.]000a', '12.346M', '12,346Tr'],
  [-1_000_000, '0,0[.]00a', '-1M', '-1Tr'],
  [2.5e9, '0,0[.]00a', '2.50B', '2,50T'],
  [1.2e16, '0,0[.]00a', '12,000T', '12.000NT'],
])('formats %d with "%s" as %s in English and %s in Vietnamese', (amount, pattern, en, vi) => {
  expect(formatNumber(amount, pattern, 'en-app')).toBe(en)
  expect(formatNumber(amount, pattern, 'vi-app')).toBe(vi)
})
