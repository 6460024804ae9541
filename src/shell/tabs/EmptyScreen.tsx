/** The tab bar draws the chat button in this tab's place; nothing ever focuses it. */
export const EmptyScreen = () => null
