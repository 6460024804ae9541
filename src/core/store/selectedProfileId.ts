import { getSelectedAccountProfileId } from './selectors/accountProfile'
import { store } from './store'

/** As text; a profile has to be selected where this is asked. */
export const selectedProfileId = () => String(getSelectedAccountProfileId(store.getState()))
