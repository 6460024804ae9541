import { getSelectedAccountProfileId } from './selectors/accountProfile'
import { store } from './store'

/** Returns the id of the selected profile as a string. Only call it while a profile is selected. */
export const getSelectedProfileId = () => String(getSelectedAccountProfileId(store.getState()))
