/** Whether anything that is written here is still there at the next start. */
export const keepsData = async () => true

/** A phone keeps the app's files until the app is deleted. */
export async function requestLastingStorage() {}
