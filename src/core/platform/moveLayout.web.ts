const TIMING = { duration: 250, easing: 'ease-in-out' }

/** A box within the one around it, whatever moves or scrolls them. */
interface Place {
  left: number
  top: number
  width: number
  height: number
  scrolled: number
}

type Places = Map<Node, Place>

/**
 * Where everything stands that is in sight or may come there: asking for the whole of a long list would
 * take longer than a frame lasts.
 */
export function placesNow(): Places {
  const places: Places = new Map()
  // Read once: each time costs as much as the place of a box.
  const { innerHeight } = window

  function note(root: Element, rootTop: number) {
    for (const box of root.children) {
      if (!(box instanceof HTMLElement)) continue
      const place = {
        left: box.offsetLeft,
        top: box.offsetTop,
        width: box.offsetWidth,
        height: box.offsetHeight,
        scrolled: box.scrollTop,
      }
      const top = rootTop + place.top
      const isFar = top > innerHeight * 1.5 || top + place.height < innerHeight * -0.5
      if (place.height > 0 && isFar) continue
      places.set(box, place)
      note(box, top - place.scrolled)
    }
  }
  note(document.body, 0)
  return places
}

/** Starts from the places before a change what the change has moved. Answers whether it moved anything. */
export function moveLayout(before: Places, changes: MutationRecord[]) {
  const isResized = resize(before, changes)
  const isShifted = shift(before)
  const isReplaced = replace(before, changes)
  return isResized || isShifted || isReplaced
}

/** What still changes the size of a box, and hides its real one. */
const resizing = new WeakMap<Node, Animation>()

/**
 * A box whose content or style changed grows or shrinks in the page's real layout: what stands around
 * it follows by itself, in a sheet at the lower edge as well as in a list.
 */
function resize(before: Places, changes: MutationRecord[]) {
  const changed = new Map<Node | null, boolean>()
  for (const { target, type } of changes) {
    const box = target instanceof Text ? target.parentNode : target
    changed.set(box, changed.get(box) || type === 'attributes')
  }
  let isAny = false
  for (const [box, isRestyled] of changed) {
    const place = box && before.get(box)
    if (!place || !(box instanceof HTMLElement)) continue
    resizing.get(box)?.cancel()
    const { offsetWidth: width, offsetHeight: height } = box
    const isWidthNew = isRestyled && width !== place.width
    if (!(height && place.height) || !(isWidthNew || height !== place.height)) continue
    isAny = true
    const animation = box.animate(
      {
        height: [`${place.height}px`, `${height}px`],
        // In a changing width a new text would break its lines anew all the time.
        ...(isWidthNew && { width: [`${place.width}px`, `${width}px`] }),
        overflowY: ['clip', 'clip'],
      },
      TIMING,
    )
    resizing.set(box, animation)
  }
  return isAny
}

/** What was pushed aside glides from where it stood. */
function shift(before: Places) {
  const shifts: [HTMLElement, number, number][] = []
  for (const [box, { left, top, width }] of before) {
    if (!width || !(box instanceof HTMLElement) || !box.offsetWidth) continue
    const x = left - box.offsetLeft
    const y = top - box.offsetTop
    // Places are rounded.
    if (Math.abs(x) > 1 || Math.abs(y) > 1) shifts.push([box, x, y])
  }
  for (const [box, x, y] of shifts) {
    // It may still be on its way from the last change.
    const [restX, restY] = getComputedStyle(box).translate.split(' ').map(Number.parseFloat)
    box.animate({ translate: [`${x + (restX || 0)}px ${y + (restY || 0)}px`, '0px 0px'] }, TIMING)
  }
  return shifts.length > 0
}

/** Boxes that are gone for the app and still fade out. */
const leaving = new WeakSet<Node>()

/** What is new fades in. What went fades out where it stood, over what has taken its place. */
function replace(before: Places, changes: MutationRecord[]) {
  const added = changes.flatMap(({ addedNodes }) => [...addedNodes])
  const removed = changes.flatMap(({ target, removedNodes, nextSibling }) =>
    [...removedNodes]
      .filter((box) => !leaving.has(box))
      .map((box) => ({ box, parent: target, next: nextSibling })),
  )
  const parents = new Set(removed.map(({ parent }) => parent))
  const refilled = new Set<Node | null>(added.map((box) => box.parentNode))

  for (const box of added) {
    const isReplacement = box.parentNode && parents.has(box.parentNode)
    if (box instanceof HTMLElement && !before.has(box) && !isReplacement) {
      box.animate({ opacity: [0, 1] }, TIMING)
    }
  }
  for (const { box, parent, next } of removed) {
    const place = before.get(box)
    if (!place || !(box instanceof HTMLElement) || box.isConnected || !parent.isConnected) continue
    leaving.add(box)
    pin(box, place)
    parent.insertBefore(box, next?.parentNode === parent ? next : null)
    for (const part of box.querySelectorAll<HTMLElement>('*')) {
      if (refilled.has(parent) && isFigure(part)) part.style.visibility = 'hidden'
      // Asked only of the few that are not at their top anyway: each time costs a layout.
      const scrolled = before.get(part)?.scrolled
      if (scrolled) part.scrollTop = scrolled
    }
    box
      .animate({ opacity: 0 }, { ...TIMING, easing: 'ease-out' })
      .finished.finally(() => box.remove())
  }
  return added.length > 0 || removed.length > 0
}

/** Two amounts that shine through each other read as a third one: the old one does not fade. */
const isFigure = ({ firstChild }: Element) =>
  firstChild instanceof Text && /\d/.test(firstChild.data)

/** Takes a box out of the layout and out of reach, and leaves it where it is. */
function pin(box: HTMLElement, { left, top, width, height }: Place) {
  box.inert = true
  Object.assign(box.style, {
    position: 'absolute',
    left: `${left}px`,
    top: `${top}px`,
    // Places are rounded, and a text that misses part of a pixel is cut.
    width: `${width + 1}px`,
    height: `${height}px`,
    margin: 0,
  })
}
