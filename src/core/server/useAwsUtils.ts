import { meteorCore } from './meteorCore'

type PhotoCategory = 'USER_PICTURE' | 'ACCOUNT_PROFILE_PICTURE'

/** Answers with the address under which the server keeps the picture. */
export async function uploadPhoto(base64: string, photoCategory: PhotoCategory): Promise<string> {
  // The protocol writes bytes in base64, which is how the picture comes.
  const fileData = { $binary: base64 }
  const { url } = (await meteorCore.call('awsUploadPhoto', { photoCategory, fileData })) as {
    url: string
  }
  return url
}

/** @toCome */
export const useAwsUtils = () => ({ uploadPhoto })
