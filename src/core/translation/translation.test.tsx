/*
 * Tests how texts are found and filled in, how the language is chosen at the start, and how a
 * component follows a change of language. The service holds one current language for all the
 * tests, and the key-value store outlives a single test, so both are reset before each one.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SAVED_LANGUAGE } from '@/core/constants/languages'
import { getDeviceLocale } from '@/core/platform/deviceLocale'
import { getItem, removeItem, setItem } from '@/core/platform/keyValueStore'
import type { TranslationKey } from './keys'
import { changeLocalLang, getLang } from './language'
import TranslateService from './TranslateService'
import { useTranslate } from './useTranslate'

jest.mock('@/core/platform/deviceLocale')

/**
 * Taken off the service, these functions are called without it, so they must not rely on "this".
 */
const { translate, translateText } = TranslateService

beforeEach(async () => {
  TranslateService.apply('en')
  await removeItem(SAVED_LANGUAGE)
})

// "chart.unit" has no Vietnamese text, so the English one is used. The lng option applies to a
// single call, and "fr" has no dictionary at all.
it('finds a text in the current language, or else in English', () => {
  TranslateService.apply('vi')
  expect(translate('today')).toBe('Hôm nay')
  expect(translate('chart.unit')).toBe('Unit')
  expect(translate('today', { lng: 'en' })).toBe('Today')
  TranslateService.apply('fr')
  expect(translate('today')).toBe('Today')
})

// These texts could be mistaken for paths. "constructor" exists on objects only by inheritance,
// "today.length" goes on past a text, and "report" is the name of a group.
it.each([
  'All',
  'report',
  'Lunch: 5.50',
  'constructor',
  'toast.constructor',
  'today.length',
  '__proto__',
  '{{x}}',
  'a.{{x}}',
  '.',
  '',
])('returns the user text %j unchanged', (text) => {
  expect(translateText(text, { x: 'filled' })).toBe(text)
})

// Names of groups are not of type TranslationKey, hence the detour through string[].
it('returns an error sentence for the name of a group', () => {
  const names = ['toast', 'setting'] as string[] as TranslationKey[]
  for (const name of names) {
    expect(translate(name)).toContain('returned an object instead of string')
  }
})

// The value would change if "$&" were read as a replacement pattern or if its own {{email}} were
// filled in again.
it('inserts values unchanged', () => {
  const email = '$& <b> {{email}}'
  const text = translate('toast.resetPassLinkHasSent', { email })
  expect(text).toContain(email)
  expect(text.replace(email, '')).not.toContain('{{')
  // Zero is a real value and must not vanish like a missing one.
  expect(translate('authentication.verifyStatus.goToSync', { remainTime: 0 })).toContain('0')
})

// A saved language wins over the device. Otherwise the part before "-" or "_" counts: "vi_VN"
// gives "vi", while "fr" is not supported and gives the default.
it.each([
  ['vi', 'en-US', 'vi'],
  ['', 'vi-VN', 'vi'],
  [null, 'vi_VN', 'vi'],
  [null, 'en', 'en'],
  [null, 'fr_FR', 'en'],
])('with %j saved and the device in %s, uses %s', async (saved, device, expected) => {
  if (saved !== null) await setItem(SAVED_LANGUAGE, saved)
  jest.mocked(getDeviceLocale).mockReturnValue(device)
  expect(await getLang('en')).toBe(expected)
})

it('saves a chosen language, but not the language of the device', async () => {
  jest.mocked(getDeviceLocale).mockReturnValue('vi-VN')
  await changeLocalLang()
  expect(TranslateService.language()).toBe('vi')
  expect(await getItem(SAVED_LANGUAGE)).toBeNull()
  await TranslateService.set('')
  expect(TranslateService.language()).toBe('en')
  expect(await getItem(SAVED_LANGUAGE)).toBe('en')
})

/**
 * Months count from 0, so this is 5 March. Day and month differ, which makes their order visible.
 */
const date = new Date(2026, 2, 5)

function Screen() {
  const { t, dateFormatter } = useTranslate()
  return (
    <Text>
      {t('today')} {dateFormatter(date, 'date')}
    </Text>
  )
}

it('renders texts and dates again when the language changes', async () => {
  await render(<Screen />)
  expect(screen.getByText('Today 03/05/2026')).toBeTruthy()
  // act lets React finish rendering before the next line looks at the screen.
  await act(() => TranslateService.apply('vi'))
  expect(screen.getByText('Hôm nay 05/03/2026')).toBeTruthy()
})
