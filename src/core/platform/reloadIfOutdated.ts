/** Does nothing, because an installed app contains all of its files. */
export const reloadIfOutdated = async (_save: () => Promise<unknown>): Promise<void> => undefined
