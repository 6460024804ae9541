import { createRef, type RefObject } from 'react'

/** The methods of a mounted overlay. `isVisible` is its state at the last render. */
export interface OverlayHandle<Options extends object> {
  /** Opens the overlay and merges the given options into its current ones. */
  show: (options?: Partial<Options>) => void
  hide: () => void
  readonly isVisible: boolean
}

/** Creates a reference, which is empty until the overlay is mounted. */
export const createOverlayRef = <Options extends object>() => createRef<OverlayHandle<Options>>()

/** Creates functions that open and close an overlay from anywhere. They do nothing until it is mounted. */
export const createOverlayService = <Options extends object>(
  ref: RefObject<OverlayHandle<Options> | null>,
) => ({
  show: (options?: Partial<Options>) => ref.current?.show(options),
  close: () => ref.current?.hide(),
})
