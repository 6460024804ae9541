import { runInTransaction } from '../base/database.ts'
import { parseFields } from '../base/parseUnknown.ts'
import type { Method } from '../ddp/session.ts'
import { storePicture } from './pictures.ts'

export const pictureMethods: Record<string, Method> = {
  /** Works without an account, because guests can have a profile picture, too. */
  awsUploadPhoto: (session, input) =>
    runInTransaction(() => ({
      url: `${session.origin}/files/${storePicture(parseFields(input).fileData)}`,
    })),
}
