const TIMING = { duration: 250, easing: 'ease-in-out' }

/** The position of an element relative to its parent, without transforms and scrolling. */
interface Position {
  left: number
  top: number
  width: number
  height: number
  scrollTop: number
}

type Positions = Map<Node, Position>

/**
 * Returns the positions of all elements in or near the visible area. Measuring every item of a long list would
 * take longer than a frame.
 */
export function measureVisibleElements(): Positions {
  const positions: Positions = new Map()
  // Reading `innerHeight` is as slow as measuring an element, so do it only once.
  const { innerHeight } = window

  function measureChildren(root: Element, rootTop: number) {
    for (const element of root.children) {
      if (!(element instanceof HTMLElement)) continue
      const position = {
        left: element.offsetLeft,
        top: element.offsetTop,
        width: element.offsetWidth,
        height: element.offsetHeight,
        scrollTop: element.scrollTop,
      }
      const top = rootTop + position.top
      const isFar = top > innerHeight * 1.5 || top + position.height < innerHeight * -0.5
      if (position.height > 0 && isFar) continue
      positions.set(element, position)
      measureChildren(element, top - position.scrollTop)
    }
  }
  measureChildren(document.body, 0)
  return positions
}

/** Animates all elements that have been moved, resized, added or removed. Returns whether there were any. */
export function animateLayoutChange(oldPositions: Positions, domChanges: MutationRecord[]) {
  const isResized = animateSizes(oldPositions, domChanges)
  const isShifted = animateShifts(oldPositions)
  const isReplaced = animateReplacements(oldPositions, domChanges)
  return isResized || isShifted || isReplaced
}

/** Running animations of an element's size. Cancel them before measuring the element again. */
const sizeAnimations = new WeakMap<Node, Animation>()

/**
 * Animates the size of elements whose content or style has changed. Changes `width` and `height` instead of
 * scaling the element, so that surrounding elements move too.
 */
function animateSizes(oldPositions: Positions, domChanges: MutationRecord[]) {
  const changed = new Map<Node | null, boolean>()
  for (const { target, type } of domChanges) {
    const element = target instanceof Text ? target.parentNode : target
    changed.set(element, changed.get(element) || type === 'attributes')
  }
  let hasResized = false
  for (const [element, isRestyled] of changed) {
    const position = element && oldPositions.get(element)
    if (!position || !(element instanceof HTMLElement)) continue
    sizeAnimations.get(element)?.cancel()
    const { offsetWidth: width, offsetHeight: height } = element
    const isWidthNew = isRestyled && width !== position.width
    if (!(height && position.height) || !(isWidthNew || height !== position.height)) continue
    hasResized = true
    const animation = element.animate(
      {
        height: [`${position.height}px`, `${height}px`],
        // Animate the width only if it was set by a style. Otherwise text would wrap differently in every frame.
        ...(isWidthNew && { width: [`${position.width}px`, `${width}px`] }),
        overflowY: ['clip', 'clip'],
      },
      TIMING,
    )
    sizeAnimations.set(element, animation)
  }
  return hasResized
}

/** Moves elements from their old position to the new one. */
function animateShifts(oldPositions: Positions) {
  const shifts: [HTMLElement, number, number][] = []
  for (const [element, { left, top, width }] of oldPositions) {
    if (!width || !(element instanceof HTMLElement) || !element.offsetWidth) continue
    const x = left - element.offsetLeft
    const y = top - element.offsetTop
    // Ignore differences of 1, because positions are rounded.
    if (Math.abs(x) > 1 || Math.abs(y) > 1) shifts.push([element, x, y])
  }
  for (const [element, x, y] of shifts) {
    // The previous animation may still be running, so start from the current position.
    const [currentX, currentY] = getComputedStyle(element)
      .translate.split(' ')
      .map(Number.parseFloat)
    element.animate(
      { translate: [`${x + (currentX || 0)}px ${y + (currentY || 0)}px`, '0px 0px'] },
      TIMING,
    )
  }
  return shifts.length > 0
}

/** Elements that React has removed and that are still fading out. */
const fadingOut = new WeakSet<Node>()

/** Fades in new elements. Removed elements are put back at their old position and fade out there. */
function animateReplacements(oldPositions: Positions, domChanges: MutationRecord[]) {
  const added = domChanges.flatMap(({ addedNodes }) => [...addedNodes])
  const removed = domChanges.flatMap(({ target, removedNodes, nextSibling }) =>
    [...removedNodes]
      .filter((element) => !fadingOut.has(element))
      .map((element) => ({ element, parent: target, next: nextSibling })),
  )
  const parents = new Set(removed.map(({ parent }) => parent))
  const refilled = new Set<Node | null>(added.map((element) => element.parentNode))

  for (const element of added) {
    const isReplacement = element.parentNode && parents.has(element.parentNode)
    if (element instanceof HTMLElement && !oldPositions.has(element) && !isReplacement) {
      element.animate({ opacity: [0, 1] }, TIMING)
    }
  }
  for (const { element, parent, next } of removed) {
    const position = oldPositions.get(element)
    if (
      !position ||
      !(element instanceof HTMLElement) ||
      element.isConnected ||
      !parent.isConnected
    )
      continue
    fadingOut.add(element)
    pinElement(element, position)
    parent.insertBefore(element, next?.parentNode === parent ? next : null)
    for (const part of element.querySelectorAll<HTMLElement>('*')) {
      if (refilled.has(parent) && isNumber(part)) part.style.visibility = 'hidden'
      // Setting `scrollTop` forces a new layout, so skip elements that were not scrolled.
      const scrollTop = oldPositions.get(part)?.scrollTop
      if (scrollTop) part.scrollTop = scrollTop
    }
    element
      .animate({ opacity: 0 }, { ...TIMING, easing: 'ease-out' })
      .finished.finally(() => element.remove())
  }
  return added.length > 0 || removed.length > 0
}

/**
 * Whether an element shows a number. Old numbers disappear without fading, because two overlapping amounts look
 * like a different amount.
 */
const isNumber = ({ firstChild }: Element) =>
  firstChild instanceof Text && /\d/.test(firstChild.data)

/** Fixes a removed element at its old position, so that it does not affect the layout or react to touches. */
function pinElement(element: HTMLElement, { left, top, width, height }: Position) {
  element.inert = true
  Object.assign(element.style, {
    position: 'absolute',
    left: `${left}px`,
    top: `${top}px`,
    // Positions are rounded. Without the extra pixel, text could be cut off.
    width: `${width + 1}px`,
    height: `${height}px`,
    margin: 0,
  })
}
