/** In a browser the query cache watches the network by itself. */
export function useOnlineManager() {}
