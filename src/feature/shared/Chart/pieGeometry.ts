/** The start and end angles of a slice, in radians and clockwise from the top. */
export interface Slice {
  start: number
  end: number
}

const FULL_CIRCLE = 2 * Math.PI

export const toRadians = (degrees: number) => (degrees * FULL_CIRCLE) / 360

/** The minimum angle of a slice, which keeps tiny shares visible. */
const MIN_ANGLE = toRadians(2)

/** Returns the angles of the slices, with a gap between them. A share of 0 gets an empty slice. */
export function getSliceAngles(shares: readonly number[], gapAngle: number): Slice[] {
  const positiveShares = shares.map((share) => Math.max(share, 0))
  const total = positiveShares.reduce((sum, share) => sum + share, 0)
  const sliceCount = positiveShares.filter((share) => share > 0).length
  // A single slice fills the whole ring, without a gap.
  const totalAngle =
    sliceCount > 1 ? FULL_CIRCLE - sliceCount * (gapAngle + MIN_ANGLE) : FULL_CIRCLE
  let start = 0
  return positiveShares.map((share) => {
    const end =
      start + (share > 0 ? (share / total) * totalAngle + (sliceCount > 1 ? MIN_ANGLE : 0) : 0)
    const slice = { start, end }
    start = share > 0 && sliceCount > 1 ? end + gapAngle : end
    return slice
  })
}

export const getPointOnCircle = (radius: number, angle: number) => ({
  x: radius * Math.sin(angle),
  y: -radius * Math.cos(angle),
})

/** Formats a point for an SVG path. */
const point = (radius: number, angle: number) => {
  const { x, y } = getPointOnCircle(radius, angle)
  return `${x.toFixed(2)} ${y.toFixed(2)}`
}

/** Returns the SVG path of a slice with rounded corners. The centre of the ring is at 0, 0. */
export function createSlicePath(
  { start, end }: Slice,
  inner: number,
  outer: number,
  cornerRadius: number,
) {
  const angle = end - start
  if (angle <= 0) return ''
  if (angle >= FULL_CIRCLE - 1e-6) return createCirclePath(inner) + createCirclePath(outer)

  const corner = Math.min(cornerRadius, (outer - inner) / 2, (angle * inner) / 2)
  const [outerCorner, innerCorner] = [corner / outer, corner / inner]
  const largeArc = (cornerAngle: number) => (angle - 2 * cornerAngle > Math.PI ? 1 : 0)
  return [
    `M${point(inner + corner, start)}L${point(outer - corner, start)}`,
    `Q${point(outer, start)} ${point(outer, start + outerCorner)}`,
    `A${outer} ${outer} 0 ${largeArc(outerCorner)} 1 ${point(outer, end - outerCorner)}`,
    `Q${point(outer, end)} ${point(outer - corner, end)}`,
    `L${point(inner + corner, end)}`,
    `Q${point(inner, end)} ${point(inner, end - innerCorner)}`,
    `A${inner} ${inner} 0 ${largeArc(innerCorner)} 0 ${point(inner, start + innerCorner)}`,
    `Q${point(inner, start)} ${point(inner + corner, start)}Z`,
  ].join('')
}

/**
 * Returns the path of a full circle. It has two arcs, because a single arc cannot end where it
 * begins. Two such circles form a ring with the fill rule "evenodd".
 */
const createCirclePath = (radius: number) =>
  `M0 ${-radius}A${radius} ${radius} 0 1 1 0 ${radius}A${radius} ${radius} 0 1 1 0 ${-radius}Z`

/**
 * Returns the index of the slice at a point, or -1 if there is none. The centre of the ring is at
 * 0, 0.
 */
export function findSliceIndexAt(
  { x, y }: { x: number; y: number },
  slices: readonly Slice[],
  innerRadius: number,
  outerRadius: number,
) {
  const distance = Math.hypot(x, y)
  if (distance < innerRadius || distance > outerRadius) return -1
  const angle = (Math.atan2(x, -y) + FULL_CIRCLE) % FULL_CIRCLE
  return slices.findIndex(({ start, end }) => start < end && angle <= end)
}
