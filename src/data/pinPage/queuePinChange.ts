import { createTaskQueue } from '@/core/utils/createTaskQueue'

/**
 * Runs changes of the quick pins one after another. A profile can only have four, so the server often has to remove one
 * before it can add another. The editor also loads its lists through this queue, so that they include all earlier
 * changes.
 */
export const queuePinChange = createTaskQueue()
