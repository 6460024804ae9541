import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { configureCustomStore } from '@/core/store/configureCustomStore'
import { updateUnreadCountProfiles } from '@/core/store/slices/accountProfile'

const store = configureCustomStore()
store.dispatch(
  updateUnreadCountProfiles([{ _id: 'family', accountProfileId: 'family', userUnreadCount: 3 }]),
)

/** For components that read the store: somebody with three unread messages. */
export function SampleSession({ children }: { children: ReactNode }) {
  return <Provider store={store}>{children}</Provider>
}
