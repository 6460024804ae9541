/** A phone has its pictures from the start. */
export function preloadPictures() {}
