import { createTaskQueue } from '@/core/utils/createTaskQueue'

/**
 * Runs changes of the quick pins one after another. There can only be four, so one often has to be removed before
 * another can be added. The editor also loads its lists through this queue, so that they include the changes made
 * before.
 */
export const queuePinChange = createTaskQueue()
