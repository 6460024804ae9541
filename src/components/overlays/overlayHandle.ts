import { createRef, type RefObject } from 'react'

/** What a mounted overlay offers. `isVisible` is as of its last drawing. */
export interface OverlayHandle<Options extends object> {
  /** Opens the overlay, with the given options laid over its current ones. */
  show: (options?: Partial<Options>) => void
  hide: () => void
  readonly isVisible: boolean
}

/** Empty until the overlay's host is mounted. */
export const createOverlayRef = <Options extends object>() => createRef<OverlayHandle<Options>>()

/** Opens and closes an overlay from anywhere; does nothing while its host is not mounted. */
export const overlayService = <Options extends object>(
  ref: RefObject<OverlayHandle<Options> | null>,
) => ({
  show: (options?: Partial<Options>) => ref.current?.show(options),
  close: () => ref.current?.hide(),
})
