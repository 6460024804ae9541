/** Design width of the panels that open beside a tablet's app bar. */
export const STACK_PROVIDER_WIDTH = 375
