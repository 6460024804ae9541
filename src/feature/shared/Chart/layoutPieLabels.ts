import { moveOverlappingLabels } from './moveOverlappingLabels'
import { getPointOnCircle, type Slice } from './pieGeometry'

interface Size {
  width: number
  height: number
}

interface PieSize extends Size {
  innerRadius: number
  radius: number
  label: Size
}

export interface PieLabel {
  /** The index of the slice. */
  index: number
  isRight: boolean
  left: number
  top: number
  /** The line that connects the slice and the label. */
  line: readonly { x: number; y: number }[]
}

/** The minimum space between two labels. */
const LABEL_GAP = 4
/** The minimum distance between the pie and a label that was moved to avoid an overlap. */
const PIE_MARGIN = 11

/**
 * Places the label of each slice next to the slice, and moves labels that would overlap. Also
 * returns the lines that connect the labels to their slices.
 */
export function layoutPieLabels(slices: readonly Slice[], pie: PieSize): PieLabel[] {
  const { innerRadius, radius, width, height, label } = pie
  const middleRadius = (innerRadius + radius) / 2
  const getPointInChart = (distance: number, angle: number) => {
    const { x, y } = getPointOnCircle(distance, angle)
    return { x: width / 2 + x, y: height / 2 + y }
  }
  const anchoredLabels = slices.flatMap(({ start, end }, index) => {
    const angle = (start + end) / 2
    return start < end
      ? { index, angle, anchor: getPointInChart(2 * radius - middleRadius, angle) }
      : []
  })

  const placeLabelsOnSide = (side: 'left' | 'right') => {
    const isRight = side === 'right'
    const column = anchoredLabels
      .filter(({ anchor }) => anchor.x > width / 2 + 1e-6 === isRight)
      .sort((first, second) => first.anchor.y - second.anchor.y)
    const preferredTops = column.map(({ anchor }) => anchor.y - label.height / 2)
    const tops = moveOverlappingLabels(
      preferredTops,
      label.height + LABEL_GAP,
      height - label.height,
    )

    return column.map(({ index, angle, anchor }, position): PieLabel => {
      const top = tops[position] ?? 0
      const isMoved = top !== preferredTops[position]
      const labelCenter = top + label.height / 2
      // Keep a moved label outside the pie.
      const verticalDistance = Math.max(Math.abs(labelCenter - height / 2) - label.height / 2, 0)
      const minDistance = Math.sqrt(Math.max((radius + PIE_MARGIN) ** 2 - verticalDistance ** 2, 0))
      const distance = Math.max(Math.abs(anchor.x - width / 2) + 10, minDistance)
      const edge = width / 2 + Math.min(distance, width / 2 - label.width) * (isRight ? 1 : -1)
      return {
        index,
        isRight,
        left: isRight ? edge : edge - label.width,
        top,
        line: [
          getPointInChart(middleRadius, angle),
          isMoved ? getPointInChart(radius + PIE_MARGIN, angle) : anchor,
          { x: edge, y: labelCenter },
        ],
      }
    })
  }
  return [...placeLabelsOnSide('left'), ...placeLabelsOnSide('right')]
}
