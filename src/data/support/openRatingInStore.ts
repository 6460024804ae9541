import { openStorePage } from './openStorePage'

/** Opens the place in the store where the app is reviewed. */
export const openRatingInStore = () => openStorePage('openRatingInStore', '?action=write-review')
