import { openStorePage } from './openStorePage'

/** Opens the page of the store on which users review the app. */
export const openRatingInStore = () => openStorePage('openRatingInStore', '?action=write-review')
