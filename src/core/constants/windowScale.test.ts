/*
 * Checks the limits of `getWindowScale` with real window sizes: no scaling at the design sizes,
 * enough room for the tablet layout, and no shrinking of phone widths.
 */
import { getWindowScale } from './windowScale'

test('does not scale in the windows that the designs were made for', () => {
  expect(getWindowScale({ width: 390, height: 844 })).toMatchObject({
    widthScale: 1,
    heightScale: 1,
  })
  expect(getWindowScale({ width: 1024, height: 768 })).toMatchObject({
    widthScale: 1,
    heightScale: 1,
  })
})

test.each([
  ['a small tablet', 600, 960],
  ['a tablet in portrait', 768, 1024],
  ['a large tablet in landscape', 1366, 1024],
  ['a low browser window', 1280, 585],
  ['a wide browser window', 1920, 950],
])('%s has room for the panels and columns of the tablet layout', (_, width, height) => {
  const scale = getWindowScale({ width, height })
  expect(scale.isTablet).toBe(true)
  // For 600 × 960, the width scale stays 1 (512 of 600), the height scale is 1.1 (808.5 of 960),
  // and 150% of the base of 400 is exactly 600.
  expect((32 + 480) * scale.widthScale).toBeLessThanOrEqual(width)
  expect((32 + 703) * scale.heightScale).toBeLessThanOrEqual(height)
  expect(scale.percentBase * 1.5).toBeLessThanOrEqual(width)
})

test('does not shrink text when the user zooms in, which makes the window narrower', () => {
  const { width, height } = { width: 390, height: 844 }
  // At a zoom of 2 the window is 195 wide, so the raw factor of 0.5 is raised to 1.
  for (const zoom of [1.3, 2]) {
    expect(getWindowScale({ width: width / zoom, height: height / zoom }).widthScale).toBe(1)
  }
})

test('uses the portrait layout for a phone that is held in landscape at startup', () => {
  expect(getWindowScale({ width: 932, height: 430 })).toEqual(
    getWindowScale({ width: 430, height: 932 }),
  )
  expect(getWindowScale({ width: 430, height: 932 }).isTablet).toBe(false)
})
