/*
 * Vietnamese texts for the budgets of the jars. In changedMeanwhile, {{jars}} names the jars whose
 * amounts changed before the user saved, which is why nothing was saved.
 */
import type { jarsBudgetManagement as en } from '@/core/translation/en/jarsBudgetManagement'

export const jarsBudgetManagement: typeof en = {
  title: 'Quản lý ngân sách',
  totalBudget: 'Tổng ngân sách',
  currentBudget: 'Ngân sách hiện tại',
  changedMeanwhile: 'Chưa lưu được vì số tiền trong hũ vừa thay đổi: {{jars}}',
  setup: 'Cài đặt',
  incomeAutoSplit: 'Tự động phân bổ thu nhập',
  lowBudgetWarning: 'Cảnh báo ngân sách thấp',
  noJars: 'Hồ sơ này không có hũ. Hãy chuyển sang hồ sơ khác để xem các hũ.',
  goToJarBudget: 'Xem ngân sách các hũ',
}
