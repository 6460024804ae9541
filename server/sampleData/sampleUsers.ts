/*
 * Defines the four people of the sample data and their shared password; `createAccounts` in the
 * seeding code turns each entry into a verified account.
 */
import type { Language } from '../../src/core/constants/languages.ts'

interface SampleUser {
  name: string
  address: string
  language: Language
}

/** The password of all sample users. */
export const SAMPLE_PASSWORD = 'Taviro-1'

export const SAMPLE_USERS = {
  an: { name: 'An Nguyen', address: 'an@example.com', language: 'en' },
  binh: { name: 'Bình Trần', address: 'binh@example.com', language: 'vi' },
  chi: { name: 'Chi Lê', address: 'chi@example.com', language: 'vi' },
  dung: { name: 'Dung Pham', address: 'dung@example.com', language: 'en' },
} as const satisfies Record<string, SampleUser>

/**
 * A new key also becomes required in `People`, so `createAccounts` must then create that account.
 */
export type SampleUserKey = keyof typeof SAMPLE_USERS
