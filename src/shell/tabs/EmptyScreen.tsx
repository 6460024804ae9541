/** The tab in the middle has no screen, because the chat button takes its place. Users cannot select it. */
export const EmptyScreen = () => null
