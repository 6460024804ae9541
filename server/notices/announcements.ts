/*
 * Tells users about new tutorials and app versions by writing to their chats. One stored record
 * remembers what has been announced; announceUpdates compares it with the current settings and
 * tutorials, updates it, and then sends what is new through notifyEveryone.
 */
import { compareVersions } from '../../src/core/utils/compareVersions.ts'
import { type Account, accounts, getLanguage } from '../accounts/account.ts'
import { defineCollection } from '../base/collection.ts'
import { ASSISTANT_ID, type MessagePayload, storeChatRecord } from '../chat/records.ts'
import { ALL_TUTORIALS, type Feature } from '../pages/tutorials.ts'
import { settings } from '../settings.ts'
import { getNotificationSettings } from './notificationSettings.ts'
import { sendPushMessage } from './sendPushMessage.ts'

/** The app version and the tutorials that users have already been notified about. */
interface Announced {
  _id: 'known'
  appVersion: string
  features: string[]
}

const announcements = defineCollection<Announced, never>({
  name: 'announced',
  indexes: [],
  audience: () => [],
})

/**
 * The callback decides per account: returning undefined skips that user. Wiped accounts are
 * skipped before it is called.
 */
function notifyEveryone(write: (account: Account) => MessagePayload | undefined): void {
  for (const account of accounts.find({})) {
    const payload = account.isWiped ? undefined : write(account)
    if (payload) {
      storeChatRecord({
        userId: account._id,
        accountProfileId: null,
        senderId: ASSISTANT_ID,
        payload,
      })
    }
  }
}

/** Announces a tutorial to all users who use the app in its language. */
export function announceTutorial({ _id, language, featureName, description }: Feature): void {
  notifyEveryone((account) => {
    if (getLanguage(account) !== language) return undefined
    // This setting governs only the push message. The chat notice below is written either way.
    if (getNotificationSettings(account).tutorialRemind) {
      const data = { type: 'tutorial', featureId: _id, featureName } as const
      sendPushMessage(account, { title: featureName, body: description, data })
    }
    return { payloadType: 'NEW_FEATURE_TUTORIAL_NOTIFICATION', tutorialNotification: { id: _id } }
  })
}

/**
 * Notifies all users of a new app version and new tutorials. Does nothing when the server starts for the first time.
 */
export function announceUpdates(): void {
  const { appVersion } = settings
  const announced = announcements.get('known')
  const isUpgrade = compareVersions(appVersion, announced?.appVersion ?? '') > 0
  // Without a stored record every tutorial counts as new, which puts them all into the first
  // record.
  const newFeatures = ALL_TUTORIALS.filter((feature) => !announced?.features.includes(feature._id))
  // The version never goes down: with 1.10.0 stored, a start as 1.2.0 keeps 1.10.0. Feature ids
  // are only added, so a tutorial that disappears and returns is not announced twice.
  announcements.put({
    _id: 'known',
    appVersion: isUpgrade ? appVersion : (announced?.appVersion ?? ''),
    features: [...(announced?.features ?? []), ...newFeatures.map((feature) => feature._id)],
  })
  if (!announced) return
  newFeatures.forEach(announceTutorial)
  // An empty stored version gives nothing to upgrade from, so the current one is recorded without
  // a notice.
  if (isUpgrade && announced.appVersion) {
    notifyEveryone(() => ({
      payloadType: 'APP_VERSION_UPGRADE_NOTIFICATION',
      appVersionNotification: { newVersion: appVersion },
    }))
  }
}
