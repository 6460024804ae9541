/**
 * Animation names for dialogs that zoom in and out.
 * @toCome
 */
export const ANIMATION = {
  ZOOM_IN: 'zoomIn',
  ZOOM_OUT: 'zoomOut',
} as const
