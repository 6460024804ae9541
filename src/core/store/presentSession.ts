import { getAccessToken } from './selectors/user'
import { store } from './store'

/** Names who is signed in. After a long wait for the server it may be somebody else. */
export const presentSession = () => getAccessToken(store.getState())
