/*
 * Renders the filter sheet with a real store and a mocked request, presses its controls by label
 * or text, and checks the options it reports. The store is filled once with a plain profile and a
 * group, and each test picks one of them through the open helper. The tests cover categories, tags
 * and reset in a report, the member groups, and the switches.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import type { FilterHandle } from '@/components/BottomSheetProvider/featurePanels'
import { TIME_OBJECT } from '@/core/constants'
import { client } from '@/core/server/client'
import {
  setAccountProfiles,
  setGroupMembers,
  setSelectedAccountProfileId,
} from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { FilterOptions } from '@/core/types/filterOptions'
import { DEFAULT_FILTERS } from '@/data/transaction/transactionView'
import { Providers } from '@/test/Providers'
import { createSampleProfile } from '@/test/samples'
import { Filter } from './Filter'

/**
 * The options from the latest onChangeOptions call. Filter reports once on mount as well, so each
 * call of open replaces the value from the previous test.
 */
let selectedOptions: FilterOptions

async function open(profileId: string, options: Partial<FilterOptions> = {}, isReport = false) {
  store.dispatch(setSelectedAccountProfileId(profileId))
  const ref = createRef<FilterHandle>()
  await render(
    <Filter
      ref={ref}
      filterOptions={{ ...DEFAULT_FILTERS, ...options, isReport }}
      onChangeOptions={(options) => {
        selectedOptions = options
      }}
      hide={() => {}}
    />,
    { wrapper: Providers },
  )
  // Waits until the sheet is on the screen before a test starts to press things.
  await screen.findByText('Apply')
  return ref
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByLabelText(name))

beforeAll(() => {
  TranslateService.apply('en')
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  store.dispatch(
    setAccountProfiles([
      createSampleProfile('family'),
      createSampleProfile('friends', { profileType: 'GROUP' }),
    ]),
  )
})
beforeEach(() => {
  // Seven tags are more than the five that a collapsed tag group shows, so the button for the rest
  // appears.
  const tags = ['1', '2', '3', '4', '5', '6', '7']
  const response = { getFilterTransactionTags: { tags, nextPage: null } }
  jest.spyOn(client, 'request').mockResolvedValue(response)
})

test('selects categories and tags one by one or all at once, and resets them', async () => {
  const ref = await open('family', { tags: ['2'], showDeletedTransactions: true }, true)
  // A report has no switches, although showDeletedTransactions is set here.
  expect(screen.queryByRole('switch')).toBeNull()
  await press('Play')
  expect(selectedOptions.expenseTypes).toEqual(['play'])
  await press('Select All: Expense types')
  expect(selectedOptions.expenseTypes).toHaveLength(6)
  await press('Deselect All: Expense types')
  expect(selectedOptions.expenseTypes).toEqual([])

  // Tag 7 is the seventh, so it is hidden until the group is expanded.
  expect(screen.queryByLabelText('7')).toBeNull()
  await fireEvent.press(screen.getByText('Show more'))
  await press('7')
  // A new key goes after the existing ones, so the initial tag 2 stays in front.
  expect(selectedOptions.tags).toEqual(['2', '7'])

  await act(() => ref.current?.onReset())
  // Reset also clears the tags and the deleted flag. The date range is this year because the sheet
  // was opened for a report.
  expect(selectedOptions).toEqual({ ...DEFAULT_FILTERS, dateRange: TIME_OBJECT['this-year'] })
})

test('lists current and former members of a group, with the user first', async () => {
  // Bình comes before An here, so that the test proves the reordering. Chi is pending and must not
  // appear.
  store.dispatch(
    setGroupMembers([
      { userId: 'binh', userProfileName: 'Bình', state: 'Leaved' },
      { userId: 'an', userProfileName: 'An' },
      { userId: 'chi', userProfileName: 'Chi', state: 'Pending' },
    ]),
  )
  await open('friends')
  // Six checkboxes make up the four groups: two each for paid by and paid for, then one each for
  // sent to and received from, which leave out the user.
  expect(
    screen
      .getAllByRole('checkbox')
      .slice(0, 6)
      .map((checkbox) => checkbox.props.accessibilityLabel),
  ).toEqual([...['An (you)', 'Bình'], ...['An (you)', 'Bình'], ...['Bình', 'Bình']])
  await press('Select All: Paid by')
  // The reported names do not contain the "(you)" note of the label.
  expect(selectedOptions.paidBy).toEqual([
    { userId: 'an', userName: 'An' },
    { userId: 'binh', userName: 'Bình' },
  ])
})

test('toggles a switch when its label is pressed', async () => {
  await open('family')
  await fireEvent.press(screen.getByText('Show Only Deleted Transactions'))
  expect(selectedOptions.showDeletedTransactions).toBe(true)
})
