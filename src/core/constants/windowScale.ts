interface WindowSize {
  width: number
  height: number
}

/** The windows that the phone and tablet designs were made for. Sizes are not scaled in them. */
const PHONE = { width: 390, height: 844 }
const TABLET = { shorterSide: 768 }

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max)

/**
 * Whether the tablet layout fits. It does in a wide browser window, even a low one, but not on a phone in
 * landscape.
 */
const hasTabletRoom = ({ width, height }: WindowSize) =>
  Math.min(width, height) >= 600 || (width >= 960 && height >= 480)

/**
 * Returns the vertical scale of the tablet layout. It has no minimum, because panels with a design height
 * of up to 735 must fit into any window.
 */
export const getTabletHeightScale = ({ height }: WindowSize) =>
  Math.min(height / TABLET.shorterSide, 1.1)

/**
 * Computes how sizes from the design are scaled to a window. The scale has a maximum, so that a wide desktop window
 * shows more content instead of larger content. Widths are never scaled down: zooming in narrows a browser window,
 * and shrinking the text would undo the zoom.
 */
export function getWindowScale(window: WindowSize) {
  if (hasTabletRoom(window)) {
    const shorterSide = Math.min(window.width, window.height)
    return {
      ...window,
      isTablet: true,
      widthScale: clamp(shorterSide / TABLET.shorterSide, 1, 1.1),
      heightScale: getTabletHeightScale(window),
      // Screens use up to 150% of this width, which must fit into the window.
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
