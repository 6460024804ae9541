/** Phone browsers use this width for pages that do not specify one. */
export const DEFAULT_PAGE_WIDTH = 980
