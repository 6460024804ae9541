import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto'

/** The SHA-256 digest of a text in UTF-8, as lower-case hexadecimal digits. */
export function sha256(text: string): Promise<string> {
  return digestStringAsync(CryptoDigestAlgorithm.SHA256, text)
}
