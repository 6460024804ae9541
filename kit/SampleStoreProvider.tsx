/*
 * Creates one Redux store while the module loads, fills it with a user and three profiles, and
 * passes it to the children. Sections that use this provider therefore share their state, and a
 * profile selected in one of them stays selected in the others.
 */
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { configureCustomStore } from '@/core/store/configureCustomStore'
import {
  setAccountProfiles,
  setSelectedAccountProfileId,
  updateUnreadCountProfiles,
} from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import type { AccountProfile } from '@/core/types/accountProfile'
import { createSampleProfile } from '@/test/samples'

/**
 * One default currency and five of type 'SUB', in a single array that all three profiles refer to.
 */
const CURRENCIES: AccountProfile['currencies'] = [
  { code: 'VND', type: 'DEFAULT' },
  ...['USD', 'EUR', 'JPY', 'AUD', 'GBP'].map((code) => ({ code, type: 'SUB' as const })),
]

/**
 * Kept outside the component, because a store created during rendering would lose its changes on
 * the next render.
 */
const store = configureCustomStore()
store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
store.dispatch(
  setAccountProfiles([
    createSampleProfile('family', { name: 'Gia đình nhỏ', currencies: CURRENCIES }),
    createSampleProfile('trip', { name: 'Đà Lạt', currencies: CURRENCIES }),
    createSampleProfile('work', { name: 'Work', currencies: CURRENCIES }),
  ]),
)
store.dispatch(setSelectedAccountProfileId('family'))
// Has an entry for 'family' only, the profile selected above.
store.dispatch(
  updateUnreadCountProfiles([{ _id: 'family', accountProfileId: 'family', userUnreadCount: 3 }]),
)

/** Provides a sample store: three family profiles in đồng, the first one with three unread messages. */
export function SampleStoreProvider({ children }: { children: ReactNode }) {
  return <Provider store={store}>{children}</Provider>
}
