import { MESSAGE } from './messageSizes'

/** The size of the assistant's picture beside its replies in a thread. */
export const ANSWER_AVATAR = MESSAGE.THREAD_AVATAR + 8
