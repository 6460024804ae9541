/**
 * Entrance and exit of dialogs that zoom.
 * @toCome
 */
export const ANIMATION = {
  ZOOM_IN: 'zoomIn',
  ZOOM_OUT: 'zoomOut',
} as const
