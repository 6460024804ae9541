import { transaction } from '../base/database.ts'
import { readFields } from '../base/untyped.ts'
import type { Method } from '../ddp/session.ts'
import { storePicture } from './pictures.ts'

export const pictureMethods: Record<string, Method> = {
  /** Open to guests: their picture is kept here too. */
  awsUploadPhoto: (session, given) =>
    transaction(() => ({
      url: `${session.origin}/files/${storePicture(readFields(given).fileData)}`,
    })),
}
