import { Asset } from 'expo-asset'
import { File } from 'expo-file-system'

/** Returns a font file of the app as a data URL. */
export async function readFontAsDataUrl(font: number) {
  const { localUri, uri } = await Asset.fromModule(font).downloadAsync()
  return `data:font/ttf;base64,${await new File(localUri ?? uri).base64()}`
}
