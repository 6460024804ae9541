/** The design size of the panels next to the app bar on tablets, and of similar panels. */
export const STACK_PROVIDER_WIDTH = 375
export const STACK_PROVIDER_HEIGHT = 648
