/** Does nothing, because in browsers the query cache watches the network itself. */
export function useOnlineManager() {}
