/*
 * Vietnamese words for shortening large amounts.
 */
import type { unit as en } from '@/core/translation/en/unit'

/**
 * `trillion` is built from two of the other words: a thousand (`nghìn`) times a billion (`tỷ`) is
 * 10^12.
 */
export const unit: typeof en = {
  thousand: 'nghìn',
  million: 'triệu',
  billion: 'tỷ',
  trillion: 'nghìn tỷ',
}
