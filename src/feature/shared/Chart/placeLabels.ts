import { pointAt, type Slice } from './pieGeometry'
import { spreadLabels } from './spreadLabels'

interface Box {
  width: number
  height: number
}

interface Pie extends Box {
  innerRadius: number
  radius: number
  label: Box
}

/** Between a label and its neighbours. */
const GAP = 4

/**
 * Where the labels of the slices stand, each on the side of its slice and clear of the others, with
 * the line that leads to it.
 */
export function placeLabels(slices: readonly Slice[], pie: Pie) {
  const { innerRadius, radius, width, height, label } = pie
  const center = { x: width / 2, y: height / 2 }
  const middleRadius = (innerRadius + radius) / 2
  const inPie = (distance: number, angle: number) => {
    const { x, y } = pointAt(distance, angle)
    return { x: center.x + x, y: center.y + y }
  }
  const wanted = slices.flatMap(({ start, end }, index) => {
    if (end <= start) return []
    const angle = (start + end) / 2
    return {
      index,
      from: inPie(middleRadius, angle),
      anchor: inPie(2 * radius - middleRadius, angle),
    }
  })

  const side = (isRight: boolean) => {
    const column = wanted
      .filter(({ anchor }) => anchor.x > center.x + 1e-6 === isRight)
      .sort((one, other) => one.anchor.y - other.anchor.y)
    const tops = spreadLabels(
      column.map(({ anchor }) => anchor.y - label.height / 2),
      label.height + GAP,
      height - label.height,
    )
    return column.map(({ index, from, anchor }, place) => {
      const top = tops[place] ?? 0
      // What was moved down or up keeps clear of the pie.
      const away = Math.max(Math.abs(top + label.height / 2 - center.y) - label.height / 2, 0)
      const clear = Math.sqrt(Math.max((radius + 12) ** 2 - away ** 2, 0))
      const reach = Math.min(
        Math.max(Math.abs(anchor.x - center.x) + 10, clear),
        center.x - label.width,
      )
      const left = isRight ? center.x + reach : center.x - reach - label.width
      const end = { x: isRight ? left : left + label.width, y: top + label.height / 2 }
      return { index, left, top, line: [from, anchor, end] }
    })
  }
  return [...side(false), ...side(true)]
}
