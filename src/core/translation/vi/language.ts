/*
 * Vietnamese title and button for choosing the language of the app.
 */
import type { language as en } from '@/core/translation/en/language'

export const language: typeof en = {
  title: 'Ngôn ngữ',
  apply: 'Áp dụng',
}
