/*
 * Vietnamese texts that ask the user to allow access to the camera or gallery.
 */
import type { permissions as en } from '@/core/translation/en/permissions'

/**
 * Keep `{{appName}}` untranslated, because the placeholder is filled in by its name.
 */
export const permissions: typeof en = {
  cancel: 'Huỷ',
  yes: 'Có',
  camera: 'Mở cài đặt để cho phép {{appName}} truy cập máy ảnh của bạn',
  photo: 'Mở cài đặt để cho phép {{appName}} truy cập bộ sưu tập của bạn',
  openSettings: 'Mở cài đặt',
}
