/** Props for a mounted view that the user cannot see. Screen readers and the Tab key skip it. */
export const hiddenContentProps = { 'aria-hidden': true, inert: true }
