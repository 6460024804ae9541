/*
 * Creates and fills a Redux store while the module loads, so the data is there when the children
 * first render.
 */
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { configureCustomStore } from '@/core/store/configureCustomStore'
import {
  setAccountProfiles,
  setSelectedAccountProfileId,
  updateUnreadCountProfiles,
} from '@/core/store/slices/accountProfile'
import { sampleProfile } from '@/test/samples'

/**
 * Lives outside the component, so all uses share it and changes outlast an unmount.
 */
const store = configureCustomStore()
// `as const` keeps 'SUB' from widening to string.
store.dispatch(
  setAccountProfiles([
    sampleProfile('family', {
      name: 'Gia đình nhỏ',
      currencies: [
        { code: 'VND', type: 'DEFAULT' },
        ...['USD', 'EUR', 'JPY', 'AUD', 'GBP'].map((code) => ({ code, type: 'SUB' as const })),
      ],
    }),
  ]),
)
// The same id ties together the profile, the selection and the unread count.
store.dispatch(setSelectedAccountProfileId('family'))
store.dispatch(
  updateUnreadCountProfiles([{ _id: 'family', accountProfileId: 'family', userUnreadCount: 3 }]),
)

/** Provides a sample store: a family profile in đồng with three unread messages. */
export function SampleSession({ children }: { children: ReactNode }) {
  return <Provider store={store}>{children}</Provider>
}
