import DeviceScale from '@/core/constants/deviceScale'
import { trialUserId } from '@/core/constants/guest'
import { getConfigValue } from '@/core/platform/buildConfig'
import { deviceInfo } from '@/core/platform/deviceInfo'
import { openLink } from '@/core/platform/links'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { TranslationKey } from '@/core/translation/keys'
import TranslateService from '@/core/translation/TranslateService'
import { LoggerService } from '@/core/utils/logger'

export type MailTopic = 'support' | 'bug' | 'improvement'

/** For each topic, its name in the subject, and the headings in the email under which the user describes the issue. */
const TOPICS: Record<MailTopic, { label: TranslationKey; opening: TranslationKey[] }> = {
  support: { label: 'helpFeedback.contact', opening: ['helpFeedback.getSupport'] },
  bug: {
    label: 'helpFeedback.bugReport',
    opening: [
      'helpFeedback.description',
      'helpFeedback.reproduceTheBug',
      'helpFeedback.attachmentFile',
    ],
  },
  improvement: {
    label: 'helpFeedback.suggestImprovements',
    opening: ['helpFeedback.description', 'helpFeedback.attachmentFile'],
  },
}

/** Before this iOS version, the mail app needs an empty HTML page after the text. */
const FIRST_IOS_WITHOUT_HTML = 15

/** Returns the user's email address, or the name of a guest, who has no address. */
function getSender() {
  const user = getUserInfo(store.getState())
  return (user?._id === trialUserId ? user.profile?.name : user?.emails?.[0]?.address) ?? ''
}

function createEmail(topic: MailTopic) {
  const t = TranslateService.translate
  const isiOS = DeviceScale.isiOS()
  const platform = isiOS ? 'IOS' : 'ANDROID'
  const appName = getConfigValue(isiOS ? 'IOS_APP_NAME' : 'ANDROID_APP_NAME')
  const { appVersion, model, deviceName, systemVersion } = deviceInfo
  const { label, opening } = TOPICS[topic]

  const lines = [
    ...opening.flatMap((key) => [t(key), '']),
    t('helpFeedback.information'),
    `• ${t('helpFeedback.userEmail')} ${getSender()}`,
    `• ${t('helpFeedback.appVersion')} ${appVersion}`,
    `• ${t('helpFeedback.devicesName')} ${isiOS ? model : deviceName}`,
    `• ${t('helpFeedback.devicesOS')} ${platform} ${systemVersion}`,
  ]
  if (isiOS && Number.parseInt(systemVersion, 10) < FIRST_IOS_WITHOUT_HTML)
    lines.push('<html></html>')

  return {
    subject: `[${platform}] ${appName} ${appVersion} - ${t(label)}`,
    body: lines.join('\n'),
  }
}

/** Opens the mail app with an email to the support team that already contains the details of the app and the device. */
export async function handleOpenEmail(topic: MailTopic) {
  const { subject, body } = createEmail(topic)
  const query = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`
  try {
    await openLink(`mailto:${getConfigValue('EMAIL_SUPPORT')}?${query}`)
  } catch (error) {
    LoggerService({ funcName: 'linkingEmailApp', text: error })
  }
}
