/** Phones have no keyboard focus to move. */
export const moveFocusAfterRemoval = () => {}
