import { sha256 as digest } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

/**
 * The SHA-256 digest of a text in UTF-8, as lower-case hexadecimal digits. It is worked out here
 * because a page served without encryption may not use the browser's cryptography.
 */
export const sha256 = (text: string): string => bytesToHex(digest(utf8ToBytes(text)))
