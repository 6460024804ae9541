/*
 * Renders the tutorial screen with fixed route params and a server double, makes the next two
 * requests fail, and presses the retry button. The steps that appear afterwards prove the
 * recovery, and a press on the pin button must then navigate with the screen's name, params and
 * path.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceScale } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { client } from '@/core/server/client'
import { Providers } from '@/test/Providers'
import { setUpFamily } from '@/test/setUpFamily'
import { TutorialDetailScreen } from './TutorialDetailScreen'

/**
 * Jest hoists the `jest.mock` calls above this line and lets their factories refer to it because
 * its name starts with `mock`. It is read when `useRoute` is called, after it has been set.
 */
const mockParams = { featureId: 'budget-jars-en', featureName: 'New Tutorial' }

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
  useRoute: () => ({ name: 'TUTORIAL_DETAIL', params: mockParams }),
}))
jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

test('loads the steps again after a failure, and pins the tutorial', async () => {
  jest.spyOn(DeviceScale, 'isTablet').mockReturnValue(false)
  await setUpFamily()
  const failure = new Error('No connection')
  // Once both rejections are used up, the spy falls through to the double, so a later request can
  // succeed.
  jest.spyOn(client, 'request').mockRejectedValueOnce(failure).mockRejectedValueOnce(failure)
  await render(<TutorialDetailScreen />, { wrapper: Providers })
  await fireEvent.press(await screen.findByText('Try again'))

  expect(await screen.findByText('Record your income')).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Step 2 of 2: Watch the jars' })).toBeOnTheScreen()

  await fireEvent.press(screen.getByRole('button', { name: 'Pin' }))
  const params = expect.objectContaining(mockParams)
  const path = '/tutorial-detail-pin?id=budget-jars-en'
  expect(navigate).toHaveBeenCalledWith(
    'PIN_PAGE',
    expect.objectContaining({ screen: { name: 'TUTORIAL_DETAIL', params, path } }),
  )
})
