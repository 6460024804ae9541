import { openStorePage } from './openStorePage'

/** Opens the app's page in the store of the platform, where the user can write a review. */
export const openRatingInStore = () => openStorePage('openRatingInStore', '?action=write-review')
