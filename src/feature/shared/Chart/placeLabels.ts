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

export interface PieLabel {
  /** Of its slice. */
  index: number
  /** Of the pie. */
  isRight: boolean
  left: number
  top: number
  /** From the slice to the label. */
  line: readonly { x: number; y: number }[]
}

/** Between a label and its neighbours. */
const GAP = 4
/** Around the slices. */
const RIM = 11

/**
 * Where the labels of the slices stand, each on the side of its slice and clear of the others, with
 * the line that leads to it.
 */
export function placeLabels(slices: readonly Slice[], pie: Pie): PieLabel[] {
  const { innerRadius, radius, width, height, label } = pie
  const middleRadius = (innerRadius + radius) / 2
  const inPie = (distance: number, angle: number) => {
    const { x, y } = pointAt(distance, angle)
    return { x: width / 2 + x, y: height / 2 + y }
  }
  const wanted = slices.flatMap(({ start, end }, index) => {
    const angle = (start + end) / 2
    return start < end ? { index, angle, anchor: inPie(2 * radius - middleRadius, angle) } : []
  })

  const placeSide = (side: 'left' | 'right') => {
    const isRight = side === 'right'
    const column = wanted
      .filter(({ anchor }) => anchor.x > width / 2 + 1e-6 === isRight)
      .sort((one, other) => one.anchor.y - other.anchor.y)
    const wantedTops = column.map(({ anchor }) => anchor.y - label.height / 2)
    const tops = spreadLabels(wantedTops, label.height + GAP, height - label.height)

    return column.map(({ index, angle, anchor }, place): PieLabel => {
      const top = tops[place] ?? 0
      const isMoved = top !== wantedTops[place]
      const middle = top + label.height / 2
      // What was moved down or up keeps clear of the pie.
      const nearest = Math.max(Math.abs(middle - height / 2) - label.height / 2, 0)
      const clear = Math.sqrt(Math.max((radius + RIM) ** 2 - nearest ** 2, 0))
      const away = Math.max(Math.abs(anchor.x - width / 2) + 10, clear)
      const edge = width / 2 + Math.min(away, width / 2 - label.width) * (isRight ? 1 : -1)
      return {
        index,
        isRight,
        left: isRight ? edge : edge - label.width,
        top,
        line: [
          inPie(middleRadius, angle),
          isMoved ? inPie(radius + RIM, angle) : anchor,
          { x: edge, y: middle },
        ],
      }
    })
  }
  return [...placeSide('left'), ...placeSide('right')]
}
