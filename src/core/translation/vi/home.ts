/*
 * The Vietnamese search label, with its key checked against the English.
 */
import type { home as en } from '@/core/translation/en/home'

export const home: typeof en = {
  search: 'Tìm kiếm',
}
