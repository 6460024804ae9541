/*
 * Checks the support emails by catching the mailto link and parsing it back into recipient,
 * subject and body. Each test sets the platform, system version and stored user first, because the
 * email is built from them at the time of the call.
 */
import DeviceScale from '@/core/constants/deviceScale'
import { trialUserId } from '@/core/constants/guest'
import { deviceInfo } from '@/core/platform/deviceInfo'
import { openLink } from '@/core/platform/links'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { handleOpenEmail, type MailTopic } from './handleOpenEmail'

jest.mock('@/core/platform/links')
// Returns the key as its own value, so the expected texts contain names such as EMAIL_SUPPORT.
jest.mock('@/core/platform/buildConfig', () => ({ getConfigValue: (key: string) => key }))
// An empty object that the tests fill before each email is built.
jest.mock('@/core/platform/deviceInfo', () => ({ deviceInfo: {} }))

/** Opens an email and returns its parts as a mail app reads them from the link. */
async function openEmail(topic: MailTopic) {
  await handleOpenEmail(topic)
  const { pathname, searchParams } = new URL(jest.mocked(openLink).mock.lastCall?.[0] ?? '')
  return { to: pathname, subject: searchParams.get('subject'), body: searchParams.get('body') }
}

beforeEach(() => {
  TranslateService.apply('en')
  // Without encoding, the `&` in the device name would end the body parameter, and the `#` would
  // end the whole query.
  Object.assign(deviceInfo, { appVersion: '1.1.0', model: 'Phone 9', deviceName: 'An & #1?' })
})

test('includes everything that support needs in a bug report, without changing any character', async () => {
  jest.spyOn(DeviceScale, 'isiOS').mockReturnValue(false)
  Object.assign(deviceInfo, { systemVersion: '14' })
  // An unencoded plus sign would be read back as a space.
  const emails = [{ address: 'an+1@example.com', verified: true }]
  store.dispatch(updateUserInfo({ _id: 'an', emails }))

  expect(await openEmail('bug')).toEqual({
    to: 'EMAIL_SUPPORT',
    subject: '[ANDROID] ANDROID_APP_NAME 1.1.0 - Bug report',
    body: [
      'Description:',
      '',
      'Reproduce the bug:',
      '',
      'Attachment file:',
      '',
      'Information:',
      '• User email: an+1@example.com',
      '• App version: 1.1.0',
      '• Devices name: An & #1?',
      '• Devices OS: ANDROID 14',
    ].join('\n'),
  })
})

// The major version is compared as a number: 9.3 becomes 9, which is below 15, whereas a text
// comparison would place "9.3" after "15".
test.each([
  ['9.3', true],
  ['14.8', true],
  ['15.0', false],
])(
  "includes a guest's name on iOS %s, and adds an empty HTML page: %s",
  async (systemVersion, hasPage) => {
    jest.spyOn(DeviceScale, 'isiOS').mockReturnValue(true)
    Object.assign(deviceInfo, { systemVersion })
    store.dispatch(updateUserInfo({ _id: trialUserId, profile: { name: 'Trial User' } }))

    const { subject, body } = await openEmail('support')
    expect(subject).toBe('[IOS] IOS_APP_NAME 1.1.0 - Contact')
    expect(body).toContain('• User email: Trial User\n')
    expect(body).toContain('• Devices name: Phone 9\n')
    expect(body?.endsWith('\n<html></html>')).toBe(hasPage)
  },
)
