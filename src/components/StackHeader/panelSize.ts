/** Design size of the panels that open beside a tablet's app bar, and of what looks like them. */
export const STACK_PROVIDER_WIDTH = 375
export const STACK_PROVIDER_HEIGHT = 648
