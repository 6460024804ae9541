import { defineCollection } from '../base/collection.ts'

/** Where pushes for an account would go; a device belongs to whoever signed in on it last. */
interface DeviceToken {
  /** The push service's name for the device. */
  _id: string
  accountId: string
  platform: string
}

export const deviceTokens = defineCollection<DeviceToken, 'accountId'>({
  name: 'device_tokens',
  indexes: [['accountId']],
  audience: () => [],
})
