import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import type { OverlayHandle } from './overlayHandle'

/** In milliseconds. The overlay keeps its options until it has faded out. */
const RESET_DELAY = 150

/**
 * Holds the state of an app-wide overlay and registers it in `ref`. `defaults` must be the same object on
 * every render.
 */
export function useOverlay<Options extends object>(
  ref: Ref<OverlayHandle<Options>> | undefined,
  defaults: Options,
  resetDelay = RESET_DELAY,
) {
  const [isVisible, setIsVisible] = useState(false)
  const [options, setOptions] = useState(defaults)
  const [opening, setOpening] = useState(0)

  /** Changes the options without opening the overlay. */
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
    // Opening the overlay again cancels the reset, so that it keeps its options.
    const reset = setTimeout(() => setOptions(defaults), resetDelay)
    return () => clearTimeout(reset)
  }, [isVisible, defaults, resetDelay])

  return {
    isVisible,
    options,
    /** Changes with each opening. Use it as a key to reset the content. */
    opening,
    show,
    update,
    hide,
  }
}
