import { MESSAGE } from './messageSizes'

/** The size of the assistant's picture beside what it says in a thread. */
export const ANSWER_AVATAR = MESSAGE.THREAD_AVATAR + 8
