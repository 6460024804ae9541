import { meteorCore } from './meteorCore'

type PhotoCategory = 'USER_PICTURE' | 'ACCOUNT_PROFILE_PICTURE'

/** Uploads a photo and returns its URL. */
export async function uploadPhoto(base64: string, photoCategory: PhotoCategory): Promise<string> {
  // The live connection transfers binary data as base64, so the photo needs no conversion.
  const fileData = { $binary: base64 }
  const { url } = (await meteorCore.call('awsUploadPhoto', { photoCategory, fileData })) as {
    url: string
  }
  return url
}

/** @toCome */
export const useAwsUtils = () => ({ uploadPhoto })
