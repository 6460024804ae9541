import { compareVersions } from '../../src/core/utils/compareVersions.ts'
import { type Account, accounts, languageOf } from '../accounts/account.ts'
import { defineCollection } from '../base/collection.ts'
import { ASSISTANT, type Payload, storeRecord } from '../chat/records.ts'
import { FEATURES, type Feature } from '../pages/tutorials.ts'
import { settings } from '../settings.ts'
import { push } from './pushes.ts'
import { settingsOf } from './settings.ts'

/** What everybody has heard of: it is news only once. */
interface Known {
  _id: 'known'
  appVersion: string
  features: string[]
}

const knowledge = defineCollection<Known, never>({
  name: 'announced',
  indexes: [],
  audience: () => [],
})

function tellEverybody(write: (account: Account) => Payload | undefined): void {
  for (const account of accounts.find({})) {
    const payload = account.isWiped ? undefined : write(account)
    if (payload) {
      storeRecord({ userId: account._id, accountProfileId: null, senderId: ASSISTANT, payload })
    }
  }
}

export function announceFeature({ _id, language, featureName, description }: Feature): void {
  tellEverybody((account) => {
    if (languageOf(account) !== language) return undefined
    if (settingsOf(account).tutorialRemind) {
      const data = { type: 'tutorial', featureId: _id, featureName } as const
      push(account, { title: featureName, body: description, data })
    }
    return { payloadType: 'NEW_FEATURE_TUTORIAL_NOTIFICATION', tutorialNotification: { id: _id } }
  })
}

/** Tells every account what is new since the last start; at the very first start nothing is. */
export function announceNews(): void {
  const { appVersion } = settings
  const known = knowledge.get('known')
  const isUpgrade = compareVersions(appVersion, known?.appVersion ?? '') > 0
  const news = FEATURES.filter((feature) => !known?.features.includes(feature._id))
  knowledge.put({
    _id: 'known',
    appVersion: isUpgrade ? appVersion : (known?.appVersion ?? ''),
    features: [...(known?.features ?? []), ...news.map((feature) => feature._id)],
  })
  if (!known) return
  news.forEach(announceFeature)
  if (isUpgrade && known.appVersion) {
    tellEverybody(() => ({
      payloadType: 'APP_VERSION_UPGRADE_NOTIFICATION',
      appVersionNotification: { newVersion: appVersion },
    }))
  }
}
