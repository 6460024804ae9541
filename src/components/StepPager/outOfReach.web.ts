/** Props for content that is mounted but not visible. `inert` also excludes it from the tab order. */
export const outOfReach = { 'aria-hidden': true, inert: true }
