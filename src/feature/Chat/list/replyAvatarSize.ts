import { MESSAGE } from './messageSizes'

/** The size of the assistant's picture beside its replies in a thread. */
export const REPLY_AVATAR_SIZE = MESSAGE.THREAD_AVATAR + 8
