/** Angles in radians, clockwise from the top. */
export interface Slice {
  start: number
  end: number
}

const FULL = 2 * Math.PI

export const radians = (degrees: number) => (degrees * FULL) / 360

/** However small its share, a slice can still be seen. */
const LEAST = radians(2)

/** Slices with a gap between each two; whatever has no share has no room. */
export function layoutSlices(shares: readonly number[], gap: number): Slice[] {
  const parts = shares.map((share) => Math.max(share, 0))
  const total = parts.reduce((sum, part) => sum + part, 0)
  const count = parts.filter((part) => part > 0).length
  // One alone closes the ring.
  const room = count > 1 ? FULL - count * (gap + LEAST) : FULL
  let start = 0
  return parts.map((part) => {
    const end = start + (part > 0 ? (part / total) * room + (count > 1 ? LEAST : 0) : 0)
    const slice = { start, end }
    start = part > 0 && count > 1 ? end + gap : end
    return slice
  })
}

export const pointAt = (radius: number, angle: number) => ({
  x: radius * Math.sin(angle),
  y: -radius * Math.cos(angle),
})

const at = (radius: number, angle: number) => {
  const { x, y } = pointAt(radius, angle)
  return `${x.toFixed(2)} ${y.toFixed(2)}`
}

/** A part of a ring around the origin, with rounded corners. */
export function slicePath({ start, end }: Slice, inner: number, outer: number, radius: number) {
  const angle = end - start
  if (angle <= 0) return ''
  if (angle >= FULL - 1e-6) return ringPath(inner) + ringPath(outer)

  const corner = Math.min(radius, (outer - inner) / 2, (angle * inner) / 2)
  const [outside, inside] = [corner / outer, corner / inner]
  const isLarge = (cut: number) => (angle - 2 * cut > Math.PI ? 1 : 0)
  return [
    `M${at(inner + corner, start)}L${at(outer - corner, start)}`,
    `Q${at(outer, start)} ${at(outer, start + outside)}`,
    `A${outer} ${outer} 0 ${isLarge(outside)} 1 ${at(outer, end - outside)}`,
    `Q${at(outer, end)} ${at(outer - corner, end)}`,
    `L${at(inner + corner, end)}`,
    `Q${at(inner, end)} ${at(inner, end - inside)}`,
    `A${inner} ${inner} 0 ${isLarge(inside)} 0 ${at(inner, start + inside)}`,
    `Q${at(inner, start)} ${at(inner + corner, start)}Z`,
  ].join('')
}

/** Two halves: an arc cannot end where it begins. To be filled by the even-odd rule. */
const ringPath = (radius: number) =>
  `M0 ${-radius}A${radius} ${radius} 0 1 1 0 ${radius}A${radius} ${radius} 0 1 1 0 ${-radius}Z`

/** The slice at a point, which is given from the middle; -1 beside the ring. */
export function sliceAt(
  { x, y }: { x: number; y: number },
  slices: readonly Slice[],
  inner: number,
  outer: number,
) {
  const distance = Math.hypot(x, y)
  if (distance < inner || distance > outer) return -1
  const angle = (Math.atan2(x, -y) + FULL) % FULL
  return slices.findIndex(({ start, end }) => start < end && angle <= end)
}
