/** The back button of a phone reaches the navigation without help. */
export function useBrowserBack() {}
