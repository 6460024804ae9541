import { openStorePage } from './openStorePage'

/** Opens the app's page in the store of the platform. */
export const openAppInStore = () => openStorePage('openAppInStore')
