interface Outline {
  width: number
  height: number
  top: number
  cornerRadius: number
  /**
   * The curve around the chat button is part of a circle. `ease` is the radius of the smaller curves at its
   * ends.
   */
  hump: { centerY: number; radius: number; ease: number }
}

/** Returns the SVG path of the tab bar: a rectangle with rounded upper corners and a hump in the middle. */
export function createTabBarOutline({ width, height, top, cornerRadius, hump }: Outline) {
  const { centerY, radius, ease } = hump
  const middle = width / 2
  // Finds the point where the smaller curve meets the circle.
  const rise = top - ease - centerY
  const reach = Math.sqrt((radius + ease) ** 2 - rise ** 2)
  const share = radius / (radius + ease)
  const touchY = centerY + rise * share
  const arc = (size: number, isOutward: boolean, x: number, y: number) =>
    `A${size} ${size} 0 0 ${isOutward ? 1 : 0} ${x} ${y}`

  return [
    `M0 ${height}V${top + cornerRadius}`,
    arc(cornerRadius, true, cornerRadius, top),
    `H${middle - reach}`,
    arc(ease, false, middle - reach * share, touchY),
    arc(radius, true, middle + reach * share, touchY),
    arc(ease, false, middle + reach, top),
    `H${width - cornerRadius}`,
    arc(cornerRadius, true, width, top + cornerRadius),
    `V${height}Z`,
  ].join('')
}
