/** Reserves a tab for the chat button. The tab itself is never selected. */
export const EmptyScreen = () => null
