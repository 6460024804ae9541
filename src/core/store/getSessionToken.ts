import { getAccessToken } from './selectors/user'
import { store } from './store'

/**
 * Returns the current access token. Compare it before and after a request to notice that another user has
 * signed in.
 */
export const getSessionToken = () => getAccessToken(store.getState())
