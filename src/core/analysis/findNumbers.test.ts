import { findNumbers, getMoneyValue } from './findNumbers'
import { TextPieces } from './textPieces'

// Includes numbers that are not money, because only `analyzeText` decides that.
test.each<[string, number[]]>([
  ['two dollars fifty gum', [2.5]],
  ['laptop a thousand and fifty', [1050]],
  ['strawberries 4€50 cream 2€10 at the market', [4.5, 2.1]],
  ['toll 5€ coffee 10€', [5, 10]],
  ['water and rates R1 067.30', [1067.3]],
  ['lẩu 280k chia đôi với Trang', [280000, 2]],
  ['đôi giày 280k', [280000]],
  ['laptop 1 grand 200', [1200]],
  ['cf hăm lăm', [25]],
  ['áo 1 trăm 8', [180]],
  ['áo 1/2 triệu', [500_000]],
  ['gà 1 triệu hai cho ông Tuấn', [1_200_000]],
  ['nhậu 5 lít', [500_000]],
  ['rau ba chục rưỡi, hành chục rưỡi, cá 42 rưỡi', [35, 15, 42.5]],
  // Zero, and "half" of something
  ['free tea 0, he paid me back his half', []],
  ['nửa con gà 80k', [80_000]],
  // In Vietnamese, "5m" is five million as well as five metres. The model tells them apart.
  ['tiền nhà 5m điện 300', [5_000_000, 300]],
  ['rent 2k gym 30', [2000, 30]],
  ['20k ăn sáng bàn 5', [20_000, 5]],
  // Separate numbers next to each other
  ['forever 21 45', [21, 45]],
  ['haircut dec 28 35', [28, 35]],
  ['switch 2 395.99', [2, 395.99]],
  ['4 bộ: 150 200 180', [4, 150, 200, 180]],
  ['bus 25 25', [25, 25]],
  ['hoa 8/3 trăm hai', [120]],
  ['rau củ 340', [340]],
  // Words that equal a number only without their accents
  ['phở 45k sau đó cá 120k', [45_000, 120_000]],
  ['Nam trả 250k', [250_000]],
])('finds in "%s" the amounts %j', (text, worths) => {
  expect(findNumbers(new TextPieces(text)).map(getMoneyValue)).toEqual(worths)
})

test('returns lengths and volumes as measures', () => {
  const valuesOf = (text: string) => findNumbers(new TextPieces(text)).map(({ value }) => value)
  expect(valuesOf('vải 4m 35k, ống 1m6, xăng 2 lít, sơn 78m2')).toEqual([4, 35_000, 1.6, 2, 78])
})
