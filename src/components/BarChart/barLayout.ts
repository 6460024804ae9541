/** The top value of the axis. Amounts are scaled to a range from 0 to this value. */
export const AXIS_LEVELS = 5

interface Plot {
  left: number
  top: number
  width: number
  height: number
}

export interface Bar {
  x: number
  y: number
  width: number
  height: number
}

/** Returns the y coordinate of a value on the axis. */
export const getYCoordinate = (value: number, { top, height }: Plot) =>
  top + height * (1 - value / AXIS_LEVELS)

/** Returns the position and size of each bar. The bars are spread evenly over the width of the plot. */
export function calculateBarPositions(amounts: number[], plot: Plot, maxBarWidth: number): Bar[] {
  const slot = plot.width / amounts.length
  const width = Math.min(maxBarWidth, slot * 0.6)

  return amounts.map((amount, index) => {
    const y = getYCoordinate(Math.min(Math.max(Number(amount) || 0, 0), AXIS_LEVELS), plot)
    return {
      x: plot.left + slot * (index + 0.5) - width / 2,
      y,
      width,
      height: plot.top + plot.height - y,
    }
  })
}

/** Returns 1 if all labels fit below their bars, 2 if every second label fits, and so on. */
export function getLabelInterval(labels: string[], plotWidth: number, characterWidth: number) {
  const maxLength = Math.max(0, ...labels.map((label) => label.length))
  // Adds one character for the gap between two labels.
  return Math.max(1, Math.ceil(((maxLength + 1) * characterWidth * labels.length) / plotWidth))
}

/** Returns the SVG path of a bar with rounded top corners. */
export function createBarPath({ x, y, width, height }: Bar, radius = 4) {
  const corner = Math.min(width / 2, height, radius)
  return [
    `M${x} ${y + height}V${y + corner}`,
    `q0 ${-corner} ${corner} ${-corner}`,
    `h${width - 2 * corner}`,
    `q${corner} 0 ${corner} ${corner}`,
    `V${y + height}Z`,
  ].join('')
}
