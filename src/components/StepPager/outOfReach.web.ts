/** The browser's form: the Tab key passes over it as well. */
export const outOfReach = { 'aria-hidden': true, inert: true }
