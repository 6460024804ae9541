/*
 * Vietnamese texts for dividing income among the 6 jars, with a warning when the shares do not
 * total 100%.
 */
import type { incomeAutoSplit as en } from '@/core/translation/en/incomeAutoSplit'

export const incomeAutoSplit: typeof en = {
  title: 'Tự động phân bổ thu nhập',
  instruction: 'Mỗi khoản thu nhập được ghi lại sẽ tự động chia vào 6 hũ theo tỷ lệ dưới đây',
  total: 'Tổng',
  warning: 'Tổng tỷ lệ phải bằng 100%',
  successMessage: 'Cài đặt tự động phân bổ thu nhập thành công',
}
