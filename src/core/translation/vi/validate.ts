/*
 * Vietnamese texts for the characters that an input must contain.
 */
import type { validate as en } from '@/core/translation/en/validate'

/**
 * If `{{field}}` is 8, `length` reads "Ít nhất 8 kí tự", which means at least 8 characters.
 */
export const validate: typeof en = {
  length: 'Ít nhất {{field}} kí tự',
  number: '{{field}} Số',
  uppercase: '{{field}} chữ viết hoa',
  symbol: '{{field}} kí tự đặt biệt',
}
