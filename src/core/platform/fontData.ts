import { Asset } from 'expo-asset'
import { File } from 'expo-file-system'

/** A font file of the app as an address that holds the file itself. */
export async function fontData(font: number) {
  const { localUri, uri } = await Asset.fromModule(font).downloadAsync()
  return `data:font/ttf;base64,${await new File(localUri ?? uri).base64()}`
}
