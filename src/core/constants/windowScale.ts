interface WindowSize {
  width: number
  height: number
}

/** The windows that the phone and the tablet layout were drawn for: in them a design size is one unit. */
const PHONE = { width: 390, height: 844 }
const TABLET = { shorterSide: 768 }

const clamp = (value: number, least: number, greatest: number) =>
  Math.min(Math.max(value, least), greatest)

/** A low but wide browser window still has the room of a tablet; a phone on its side has not. */
const hasTabletRoom = ({ width, height }: WindowSize) =>
  Math.min(width, height) >= 600 || (width >= 960 && height >= 480)

/** A tablet's factor along the height. Panels of up to 735 design sizes must fit: it has no least value. */
export const scaleDown = ({ height }: WindowSize) => Math.min(height / TABLET.shorterSide, 1.1)

/**
 * What a window makes of design sizes. Growth is capped, so that a wide desktop window shows more
 * room and not a blown-up phone. Nothing shrinks in a narrow one: who enlarges the page in a browser
 * makes the window narrower, and wants the text larger.
 */
export function windowScale(window: WindowSize) {
  if (hasTabletRoom(window)) {
    const shorterSide = Math.min(window.width, window.height)
    return {
      ...window,
      isTablet: true,
      along: clamp(shorterSide / TABLET.shorterSide, 1, 1.1),
      down: scaleDown(window),
      // Screens ask for up to 150 per cent of this base and expect it to fit.
      percentBase: Math.min(480, window.width / 1.5),
    }
  }
  // A phone is laid out upright, also when it lies on its side while the app starts.
  const width = Math.min(window.width, window.height)
  const height = Math.max(window.width, window.height)
  return {
    width,
    height,
    isTablet: false,
    along: clamp(width / PHONE.width, 1, 1.15),
    down: clamp(height / PHONE.height, 0.8, 1.15),
    percentBase: width,
  }
}
