/** A phone has every file of its release. Only a browser can lose them. */
export const reloadIfReplaced = async (_save: () => Promise<unknown>): Promise<void> => undefined
