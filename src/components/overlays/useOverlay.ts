import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import type { OverlayHandle } from './overlayHandle'

/**
 * In milliseconds. The options are reset after this delay. Otherwise, the content would change while the
 * overlay closes.
 */
const RESET_DELAY = 150

/**
 * Holds the state of an overlay, and lets other modules open and close it through `ref`. Pass the same
 * `defaults` object on every render.
 */
export function useOverlay<Options extends object>(
  ref: Ref<OverlayHandle<Options>> | undefined,
  defaults: Options,
  resetDelay = RESET_DELAY,
) {
  const [isVisible, setIsVisible] = useState(false)
  const [options, setOptions] = useState(defaults)
  const [opening, setOpening] = useState(0)

  /** Changes the options of an open overlay. */
  const update = (newOptions?: Partial<Options>) =>
    setOptions((current) => ({ ...current, ...newOptions }))
  const show = (newOptions?: Partial<Options>) => {
    setIsVisible(true)
    setOpening((count) => count + 1)
    update(newOptions)
  }
  const hide = () => setIsVisible(false)

  useImperativeHandle(ref, () => ({ show, hide, isVisible }))

  useEffect(() => {
    if (isVisible) return
    // If the overlay opens again before the reset, it keeps its options.
    const reset = setTimeout(() => setOptions(defaults), resetDelay)
    return () => clearTimeout(reset)
  }, [isVisible, defaults, resetDelay])

  return {
    isVisible,
    options,
    /** Counts how often the overlay has opened. Use it as a key to reset the content each time. */
    opening,
    show,
    update,
    hide,
  }
}
