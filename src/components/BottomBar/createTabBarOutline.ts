interface Outline {
  width: number
  height: number
  /** The y coordinate of the band's upper edge, and the radius of its corners. */
  top: number
  corner: number
  /** The circle that the hump follows. `ease` is the radius of the curves that join it to the edge. */
  hump: { centerY: number; radius: number; ease: number }
}

/** Returns the SVG path of a band with rounded upper corners and a hump in the middle. */
export function createTabBarOutline({ width, height, top, corner, hump }: Outline) {
  const { centerY, radius, ease } = hump
  const middle = width / 2
  // Calculates where the joining curve touches the hump's circle.
  const rise = top - ease - centerY
  const reach = Math.sqrt((radius + ease) ** 2 - rise ** 2)
  const share = radius / (radius + ease)
  const touchY = centerY + rise * share
  const arc = (size: number, isOutward: boolean, x: number, y: number) =>
    `A${size} ${size} 0 0 ${isOutward ? 1 : 0} ${x} ${y}`

  return [
    `M0 ${height}V${top + corner}`,
    arc(corner, true, corner, top),
    `H${middle - reach}`,
    arc(ease, false, middle - reach * share, touchY),
    arc(radius, true, middle + reach * share, touchY),
    arc(ease, false, middle + reach, top),
    `H${width - corner}`,
    arc(corner, true, width, top + corner),
    `V${height}Z`,
  ].join('')
}
