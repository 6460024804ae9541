import { store } from '@/core/store/store'

/** What an account has changed on this device and the server does not have yet. */
export const unsentOf = (userId = '') => store.getState().user.unsent[userId]
