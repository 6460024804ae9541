interface WindowSize {
  width: number
  height: number
}

/** The window sizes of the phone and tablet designs. In other windows, the designs are scaled. */
const PHONE = { width: 390, height: 844 }
const TABLET = { shorterSide: 768 }

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max)

/** Whether the tablet layout fits into the window. A phone in landscape is wide enough, but too low. */
const hasTabletRoom = ({ width, height }: WindowSize) =>
  Math.min(width, height) >= 600 || (width >= 960 && height >= 480)

/**
 * Returns the vertical scale of the tablet layout. It has no minimum, because panels with a fixed height must
 * fit into low windows too.
 */
export const getTabletHeightScale = ({ height }: WindowSize) =>
  Math.min(height / TABLET.shorterSide, 1.1)

/**
 * Returns the factors by which sizes from the design are multiplied in a window. The factors have a maximum, so
 * that a large window shows more content instead of larger content. Widths never shrink: zooming in makes a
 * browser window narrower, and smaller text would undo the zoom.
 */
export function getWindowScale(window: WindowSize) {
  if (hasTabletRoom(window)) {
    const shorterSide = Math.min(window.width, window.height)
    return {
      ...window,
      isTablet: true,
      widthScale: clamp(shorterSide / TABLET.shorterSide, 1, 1.1),
      heightScale: getTabletHeightScale(window),
      // Some screens use 150% of this width, which must still fit into the window.
      percentBase: Math.min(480, window.width / 1.5),
    }
  }
  // Phones always use the portrait layout, even if they are held in landscape at startup.
  const width = Math.min(window.width, window.height)
  const height = Math.max(window.width, window.height)
  return {
    width,
    height,
    isTablet: false,
    widthScale: clamp(width / PHONE.width, 1, 1.15),
    heightScale: clamp(height / PHONE.height, 0.8, 1.15),
    percentBase: width,
  }
}
