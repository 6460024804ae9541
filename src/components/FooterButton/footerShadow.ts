/** A shadow that separates a footer from the content that scrolls behind it. */
export const FOOTER_SHADOW = { boxShadow: '0 -2px 4px rgba(31, 41, 51, 0.1)' }
