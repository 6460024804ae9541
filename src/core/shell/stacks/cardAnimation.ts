/**
 * Leaves the movement of cards to the navigator's own default.
 */
export const cardAnimation = 'default'
