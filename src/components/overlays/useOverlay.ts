import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import type { OverlayHandle } from './overlayHandle'

/** An overlay shows its last content while it fades out: the defaults return after that. */
const RESET_DELAY = 150

/**
 * The state of an app-wide overlay, bound to its reference. The defaults are a constant of the
 * overlay's module.
 */
export function useOverlay<Options extends object>(
  ref: Ref<OverlayHandle<Options>> | undefined,
  defaults: Options,
  resetDelay = RESET_DELAY,
) {
  const [isVisible, setIsVisible] = useState(false)
  const [options, setOptions] = useState(defaults)
  const [opening, setOpening] = useState(0)

  /** Changes what is shown, whether or not it is. */
  const update = (given?: Partial<Options>) => setOptions((current) => ({ ...current, ...given }))
  const show = (given?: Partial<Options>) => {
    setIsVisible(true)
    setOpening((count) => count + 1)
    update(given)
  }
  const hide = () => setIsVisible(false)

  useImperativeHandle(ref, () => ({ show, hide, isVisible }))

  useEffect(() => {
    if (isVisible) return
    // Showing the overlay again cancels the reset, so that it keeps the options it was given.
    const reset = setTimeout(() => setOptions(defaults), resetDelay)
    return () => clearTimeout(reset)
  }, [isVisible, defaults, resetDelay])

  return {
    isVisible,
    options,
    /** Tells one opening from the next: a key for content that starts anew. */
    opening,
    show,
    update,
    hide,
  }
}
