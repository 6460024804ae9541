/** Separates a footer from the page that scrolls beneath it. */
export const FOOTER_SHADOW = { boxShadow: '0 -2px 4px rgba(31, 41, 51, 0.1)' }
