export { en } from '@/core/translation/en'
export { vi } from '@/core/translation/vi'
