/*
 * Vietnamese texts for the warning when a jar falls below the level set.
 */
import type { lowBudgetWarning as en } from '@/core/translation/en/lowBudgetWarning'

export const lowBudgetWarning: typeof en = {
  title: 'Cảnh báo ngân sách thấp',
  instruction: 'Khi ngân sách của một hũ xuống dưới mức đã đặt, Tavi Ro sẽ báo cho bạn.',
  remindMe: 'Nhắc tôi',
}
