import { getAccessToken } from './selectors/user'
import { store } from './store'

/** Returns the current access token. If the token changes during a request, another user has signed in. */
export const getSessionToken = () => getAccessToken(store.getState())
