/** Does nothing, because the query cache watches the network itself in browsers. */
export function useOnlineManager() {}
