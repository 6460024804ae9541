/** The size of the menu and profile panels on tablets, before scaling. */
export const STACK_PROVIDER_WIDTH = 375
export const STACK_PROVIDER_HEIGHT = 648
