/*
 * The Vietnamese title that congratulates the user, typed after the English.
 */
import type { congratulation as en } from '@/core/translation/en/congratulation'

export const congratulation: typeof en = {
  title: 'Chúc mừng bạn!',
}
