import { sha256 as digest } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

/**
 * Returns the SHA-256 digest of a text in hexadecimal. Does not use the Web Crypto API, which is only available
 * on pages that are served over HTTPS.
 */
export const sha256 = (text: string): string => bytesToHex(digest(utf8ToBytes(text)))
