/** The width that phone browsers assume if a page does not specify one. */
export const DEFAULT_PAGE_WIDTH = 980
