/*
 * Renders the cards for changed jar budgets and changed low budget warnings, and compares their
 * texts with exact lists in screen order. The store supplies the profile and its currency, so both
 * are set before each render. Each test first waits for a text of the card, then reads the last
 * texts on the screen, which leaves out whatever stands above them.
 */
import { render, screen } from '@testing-library/react-native'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { BudgetJar } from '@/core/types/jar'
import { cardThread as thread } from '@/test/cardThread'
import { Providers } from '@/test/Providers'
import { createSampleMessage, createSampleProfile } from '@/test/samples'
import { ChangeJBMFamilyProfileMemo } from './ChangeJBMFamilyProfileMemo'
import { ChangeLBWFamilyProfileMemo } from './ChangeLBWFamilyProfileMemo'

jest.mock('@/core/navigation/navigationRef')

/**
 * The type doubles as `_id`, so a jar in the old list matches the jar of the same type in the new
 * list, whatever their order. The warning threshold equals the budget.
 */
const createJar = (type: BudgetJar['type'], amount: number, isReminded = false): BudgetJar => ({
  _id: type,
  type,
  amount,
  currency: 'USD',
  incomeAutoSplitPercent: 50,
  lowBudgetThreshold: { amount, isReminded },
})

beforeEach(() => {
  TranslateService.apply('en')
  const currencies = [{ code: 'USD', type: 'DEFAULT' } as const]
  store.dispatch(setAccountProfiles([createSampleProfile('home', { currencies })]))
  store.dispatch(setSelectedAccountProfileId('home'))
})

/** Returns all visible texts from top to bottom. */
const getTexts = () => screen.getAllByText(/\S/).map((text) => text.props.children)

// Play is missing from the new list, so its new amount is 0. Education is unchanged and shows one
// amount instead of two. Both totals are 5.30: 0.1 + 0.2 + 5 before and 5 + 0.3 after, where plain
// floating-point addition of 0.1 and 0.2 would leave a stray fraction.
test('shows the old and new amounts of each jar, and the totals', async () => {
  const message = {
    ...createSampleMessage('1'),
    senderInfo: { senderProfileName: 'profileSharing.you' },
    type: 'CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE' as const,
    payload: {
      oldValue: [createJar('play', 0.1), createJar('give', 0.2), createJar('education', 5)],
      newValue: [createJar('education', 5), createJar('give', 0.3)],
    },
  }
  await render(<ChangeJBMFamilyProfileMemo message={message} thread={thread} />, {
    wrapper: Providers,
  })
  await screen.findByText('You changed Jar Budget Management')
  expect(getTexts().slice(-13)).toEqual([
    ...['Jar budgets', 'Total budget', '5.30 $', '5.30 $'],
    ...['Play', '0 $', '0.10 $', 'Give', '0.30 $', '0.20 $', 'Education', '5 $', 'Edit'],
  ])
})

test('shows a jar whose warning was switched on', async () => {
  const message = {
    ...createSampleMessage('1'),
    type: 'CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE' as const,
    payload: { oldValue: [createJar('play', 5)], newValue: [createJar('play', 5, true)] },
  }
  await render(<ChangeLBWFamilyProfileMemo message={message} thread={thread} />, {
    wrapper: Providers,
  })
  await screen.findByText('ON')
  expect(getTexts().slice(-4)).toEqual(['Play', '5 $', 'ON', 'Edit'])
})
