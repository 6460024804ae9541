/** Whether stored data is still available at the next start. Always true on phones. */
export const canStoreData = async () => true

/** Does nothing, because phones keep the app's files until the app is deleted. */
export async function requestPersistentStorage() {}
