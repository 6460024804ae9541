/** Not needed on phones, where the navigation handles the back button. */
export function useBrowserBackButton() {}
