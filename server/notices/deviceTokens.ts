import { defineCollection } from '../base/collection.ts'

/** A device that receives push messages. It belongs to the last account that signed in on it. */
interface DeviceToken {
  /** The token that identifies the device to the push service. */
  _id: string
  accountId: string
  platform: string
}

export const deviceTokens = defineCollection<DeviceToken, 'accountId'>({
  name: 'device_tokens',
  indexes: [['accountId']],
  audience: () => [],
})
