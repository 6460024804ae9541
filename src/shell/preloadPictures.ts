/** Not needed on phones, where the pictures are part of the installed app. */
export function preloadPictures() {}
