/** Does nothing, because pictures are part of the app on phones. */
export function preloadPictures() {}
