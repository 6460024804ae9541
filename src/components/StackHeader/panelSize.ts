/** The size in pixels of the menu and profile panels on tablets. Callers must scale it with `normalize`. */
export const STACK_PROVIDER_WIDTH = 375
export const STACK_PROVIDER_HEIGHT = 648
