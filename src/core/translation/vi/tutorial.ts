/*
 * Vietnamese texts for the tutorials, with names for the general features and for personal, family
 * and group profiles.
 */
import type { tutorial as en } from '@/core/translation/en/tutorial'

export const tutorial: typeof en = {
  tutorials: 'Hướng dẫn',
  tutorial: 'Hướng dẫn',
  steps: 'bước',
  message: 'Không tìm thấy hướng dẫn phù hợp.',
  common: 'Tính năng chung',
  personal: 'Hồ sơ cá nhân',
  family: 'Hồ sơ gia đình',
  group: 'Hồ sơ nhóm',
}
