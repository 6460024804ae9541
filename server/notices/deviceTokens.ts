import { defineCollection } from '../base/collection.ts'

/** A device that receives push messages. It belongs to the account that signed in on it last. */
interface DeviceToken {
  /** The token by which the push service identifies the device. */
  _id: string
  accountId: string
  platform: string
}

export const deviceTokens = defineCollection<DeviceToken, 'accountId'>({
  name: 'device_tokens',
  indexes: [['accountId']],
  audience: () => [],
})
