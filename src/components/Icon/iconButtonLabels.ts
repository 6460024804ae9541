import type { IconName } from '@/core/constants/iconNames'
import type { TranslationKey } from '@/core/translation/keys'

/** Screen readers announce a button without text by the label of its icon. */
export const ICON_BUTTON_LABELS: Partial<Record<IconName, TranslationKey>> = {
  add: 'control.add',
  'add-pin': 'control.pin',
  arrow_left: 'control.back',
  arrow_right: 'control.next',
  'arrow-up-down': 'control.sort',
  calendar: 'control.calendar',
  chevron_left: 'control.previous',
  chevron_right: 'control.next',
  close: 'control.close',
  copy: 'control.copy',
  delete: 'control.delete',
  edit: 'control.edit',
  filter: 'control.filter',
  'go-back': 'control.back',
  info: 'control.info',
  menu: 'control.menu',
  microphone: 'control.microphone',
  more: 'control.more',
  more_horizontal: 'control.more',
  more_vertical: 'control.more',
  pin: 'control.pin',
  'pin-line': 'control.pin',
  restart: 'control.restart',
  search: 'control.search',
  send: 'control.send',
  share: 'control.share',
  share_line: 'control.share',
  unpin: 'control.unpin',
}
