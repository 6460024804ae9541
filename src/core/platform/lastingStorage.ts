/** A phone keeps the app's files until the app is deleted. */
export function requestLastingStorage() {}
