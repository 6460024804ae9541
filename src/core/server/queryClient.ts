import { QueryClient } from '@tanstack/react-query'

/** What the server answered, for the whole life of the app. */
export const queryClient = new QueryClient()
