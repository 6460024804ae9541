/** Props for content that is mounted but not visible. `inert` also excludes it from the tab order. */
export const hiddenContentProps = { 'aria-hidden': true, inert: true }
