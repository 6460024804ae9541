/** Entrance and exit of dialogs that zoom. */
export const ANIMATION = {
  ZOOM_IN: 'zoomIn',
  ZOOM_OUT: 'zoomOut',
} as const
