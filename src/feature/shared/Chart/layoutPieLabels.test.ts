/*
 * Lays out labels for sample shares and checks that every slice can be pressed and every label
 * stays inside the chart, clear of the others.
 */
import { layoutPieLabels } from './layoutPieLabels'
import { findSliceIndexAt, getSliceAngles, toRadians } from './pieGeometry'

const label = { width: 72, height: 24 }
const pie = { innerRadius: 35, radius: 75, width: 312, height: 215, label }

test.each([
  ['six categories', [30, 25, 18, 12, 10, 5]],
  ['tiny slices after a huge one', [96.4, 0.3, 0.9, 0.8, 0.7, 0.9]],
  ['tiny slices before a huge one', [0.3, 0.9, 0.8, 0.7, 0.9, 96.4]],
  ['a single slice', [100]],
  ['a single slice after an empty one', [0, 100]],
])('makes each slice and label readable and pressable: %s', (_, shares) => {
  const slices = getSliceAngles(shares, toRadians(3))
  const labels = layoutPieLabels(slices, pie)
  // Empty slices get no label, so [0, 100] expects only index 1.
  const expectedIndexes = shares.flatMap((share, index) => (share > 0 ? index : []))
  // Labels come back left side first, so their indexes are sorted before comparing. The default
  // sort compares text, which suits indexes below 10.
  expect(labels.map(({ index }) => index).sort()).toEqual(expectedIndexes)

  for (const { index, left, top } of labels) {
    const { start = 0, end = 0 } = slices[index] ?? {}
    expect(end - start).toBeGreaterThanOrEqual(toRadians(2))
    const angle = (start + end) / 2
    // 55 is halfway between the radii 35 and 75, so the point lies in the middle of the ring.
    const point = { x: 55 * Math.sin(angle), y: -55 * Math.cos(angle) }
    expect(findSliceIndexAt(point, slices, pie.innerRadius, pie.radius)).toBe(index)

    expect(left).toBeGreaterThanOrEqual(0)
    expect(left + label.width).toBeLessThanOrEqual(pie.width)
    expect(top).toBeGreaterThanOrEqual(0)
    expect(top + label.height).toBeLessThanOrEqual(pie.height)
    const overlappingLabels = labels.filter(
      (other) =>
        other.index !== index &&
        Math.abs(other.left - left) < label.width &&
        Math.abs(other.top - top) < label.height,
    )
    expect(overlappingLabels).toEqual([])
  }
})
