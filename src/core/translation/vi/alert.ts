/*
 * Vietnamese alerts; err and userCancel are left to the English dictionary.
 */
import type { alert as en } from '@/core/translation/en/alert'

export const alert: Omit<typeof en, 'err' | 'userCancel'> = {
  success: 'Thành công',
  invalidOTP: 'OTP không hợp lệ',
}
