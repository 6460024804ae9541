import { createRef, type RefObject } from 'react'

/**
 * Opens and closes an overlay from anywhere in the app. Overlays are dialogs, sheets and panels above the
 * screens.
 */
export interface OverlayHandle<Options extends object> {
  /** Opens the overlay. Options that are not given keep their current values. */
  show: (options?: Partial<Options>) => void
  hide: () => void
  readonly isVisible: boolean
}

/**
 * Creates the reference through which other modules reach an overlay. It is empty until the overlay is
 * mounted.
 */
export const createOverlayRef = <Options extends object>() => createRef<OverlayHandle<Options>>()

/** Creates functions that open and close an overlay. They do nothing if it is not mounted. */
export const createOverlayService = <Options extends object>(
  ref: RefObject<OverlayHandle<Options> | null>,
) => ({
  show: (options?: Partial<Options>) => ref.current?.show(options),
  close: () => ref.current?.hide(),
})
