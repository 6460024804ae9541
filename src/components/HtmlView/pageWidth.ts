/** What phones take for a page that does not say how wide it is. */
export const USUAL_PAGE_WIDTH = 980
