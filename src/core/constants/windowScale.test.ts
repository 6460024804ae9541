import { windowScale } from './windowScale'

test('the windows that the layouts were drawn for take design sizes as they are', () => {
  expect(windowScale({ width: 390, height: 844 })).toMatchObject({ along: 1, down: 1 })
  expect(windowScale({ width: 1024, height: 768 })).toMatchObject({ along: 1, down: 1 })
})

test.each([
  ['a small tablet', 600, 960],
  ['a tablet upright', 768, 1024],
  ['a large tablet on its side', 1366, 1024],
  ['a low browser window', 1280, 585],
  ['a wide browser window', 1920, 950],
])('%s holds the floating panels and centred columns of tablets', (_, width, height) => {
  const scale = windowScale({ width, height })
  expect(scale.isTablet).toBe(true)
  expect((32 + 480) * scale.along).toBeLessThanOrEqual(width)
  expect((32 + 703) * scale.down).toBeLessThanOrEqual(height)
  expect(scale.percentBase * 1.5).toBeLessThanOrEqual(width)
})

test('a page that is enlarged has a narrower window, and text that is as much larger', () => {
  const { width, height } = { width: 390, height: 844 }
  for (const zoom of [1.3, 2]) {
    expect(windowScale({ width: width / zoom, height: height / zoom }).along).toBe(1)
  }
})

test('a phone is laid out upright, however it is held while the app starts', () => {
  expect(windowScale({ width: 932, height: 430 })).toEqual(windowScale({ width: 430, height: 932 }))
  expect(windowScale({ width: 430, height: 932 }).isTablet).toBe(false)
})
