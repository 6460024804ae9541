/** Does nothing, because the navigation handles the back button on phones. */
export function useBrowserBackButton() {}
