/*
 * Takes the list of tutorials through one session against the server double: a failed load and its
 * retry, opening and closing groups, searches, and a press on a card. A collapsed group does not
 * render its cards, so the names found on the screen tell which groups are open.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { navigate } from '@/core/navigation/navigationRef'
import { client } from '@/core/server/client'
import TranslateService from '@/core/translation/TranslateService'
import { Providers } from '@/test/Providers'
import { startServer } from '@/test/serverDouble'
import { TutorialsScreen } from './TutorialsScreen'

jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

const FEATURES = ['Record by chat', 'Six jars', 'A budget for the family', 'Split a bill']
/**
 * Keeps the order of `FEATURES`, whatever the order on the screen.
 */
const visibleFeatures = () => FEATURES.filter((name) => screen.queryByText(name))
const search = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Search'), text)

test('opens only the first group, and all groups with results during a search', async () => {
  startServer()
  TranslateService.apply('en')
  const request = jest.spyOn(client, 'request')
  const failure = new Error('No connection')
  request.mockRejectedValueOnce(failure).mockRejectedValueOnce(failure)
  await render(<TutorialsScreen />, { wrapper: Providers })
  await fireEvent.press(await screen.findByText('Try again'))

  await screen.findByText('Record by chat')
  expect(visibleFeatures()).toEqual(['Record by chat'])
  // Opening a group leaves the others open, so the first group needs its own press to close.
  await fireEvent.press(screen.getByText('Group profile'))
  await fireEvent.press(screen.getByText('Common features'))
  expect(visibleFeatures()).toEqual(['Split a bill'])

  // `arrayContaining` leaves room for further fuzzy matches.
  await search('a b')
  expect(visibleFeatures()).toEqual(
    expect.arrayContaining(['A budget for the family', 'Split a bill']),
  )
  await search('777')
  expect(screen.getByText('Your search did not match any tutorials.')).toBeOnTheScreen()
  // Blanks count as no search, so only the first group is open again.
  await search(' ')
  expect(visibleFeatures()).toEqual(['Record by chat'])

  await fireEvent.press(screen.getByText('Record by chat'))
  expect(navigate).toHaveBeenCalledWith('TUTORIAL_DETAIL', {
    featureId: 'record-by-chat-en',
    featureName: 'Record by chat',
  })
})
