/** The value axis has this many levels, whatever the data: amounts come scaled to it. */
export const LEVELS = 5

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

/** Where a value stands on the axis. */
export const levelY = (value: number, { top, height }: Plot) => top + height * (1 - value / LEVELS)

/** Bars side by side over the whole width, each in the middle of its slot. */
export function layoutBars(amounts: number[], plot: Plot, widest: number): Bar[] {
  const slot = plot.width / amounts.length
  const width = Math.min(widest, slot * 0.6)

  return amounts.map((amount, index) => {
    const y = levelY(Math.min(Math.max(Number(amount) || 0, 0), LEVELS), plot)
    return {
      x: plot.left + slot * (index + 0.5) - width / 2,
      y,
      width,
      height: plot.top + plot.height - y,
    }
  })
}

/** 1 when all texts have room under their bars, 2 when every second has, and so on. */
export function tickStep(texts: string[], plotWidth: number, characterWidth: number) {
  const longest = Math.max(0, ...texts.map((text) => text.length))
  // One character's room between two texts.
  return Math.max(1, Math.ceil(((longest + 1) * characterWidth * texts.length) / plotWidth))
}

/** Round at the top, flat on the axis. */
export function barPath({ x, y, width, height }: Bar, radius = 4) {
  const corner = Math.min(width / 2, height, radius)
  return [
    `M${x} ${y + height}V${y + corner}`,
    `q0 ${-corner} ${corner} ${-corner}`,
    `h${width - 2 * corner}`,
    `q${corner} 0 ${corner} ${corner}`,
    `V${y + height}Z`,
  ].join('')
}
