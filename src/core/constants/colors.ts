/** The palette. Pinned pages and default avatars store these keys, so a key must never be renamed. */
export const COLORS = {
  PRIMARY10: '#F9FFE0',
  PRIMARY20: '#F4FFBB',
  PRIMARY25: '#EAF99F',
  PRIMARY30: '#EDFF8C',
  PRIMARY40: '#E5FF5D',
  PRIMARY50: '#CFEE2B',
  PRIMARY60: '#BCDD0E',
  PRIMARY70: '#A3C200',
  PRIMARY80: '#89A300',
  NEUTRAL0: '#FFFFFF',
  NEUTRAL10: '#F5F7FA',
  NEUTRAL20: '#E4E7EA',
  NEUTRAL30: '#CBD2D9',
  NEUTRAL40: '#9AA5B0',
  NEUTRAL50: '#7B8793',
  NEUTRAL60: '#616E7B',
  NEUTRAL90: '#323F4A',
  NEUTRAL100: '#1F2933',
  INFO10: '#EEF4FF',
  INFO50: '#447AE3',
  INFO60: '#3061C1',
  DANGER10: '#FFECEE',
  DANGER20: '#FEBDC5',
  DANGER50: '#FE3F56',
  DANGER70: '#BA1B2E',
  WARNING10: '#FFF3EC',
  WARNING20: '#FFD9C1',
  WARNING50: '#FF8A41',
  WARNING60: '#E3732D',
  SUCCESS10: '#E5FFE7',
  SUCCESS20: '#C5E9C9',
  SUCCESS50: '#50B957',
  SUCCESS60: '#46A34D',
  ACCENT1: '#23D4C8',
  ACCENT2: '#812BEE',
  ACCENT3: '#FED030',
  ACCENT4: '#FF60E6',
  ACCENT5: '#D8880F',
  ACCENT6: '#0C97AA',
  ACCENT_BLUE1_10: '#E9FBFA',
  ACCENT_BLUE2_10: '#E7FBFD',
  ACCENT_PURPLE_10: '#F1E7FD',
  ACCENT_YELLOW_10: '#FFF9E6',
  ACCENT_PINK_10: '#FFE5FB',
  ACCENT_BROWN_10: '#FDF4E7',
  DARK_BLACK: '#000000',
  TRANSPARENT: '#ffffff00',
  HEADER: '#EAF99F',
  BACK_DROP: 'rgba(0,0,0,0.3)',
} as const

export type ColorKey = keyof typeof COLORS

/** White text is unreadable on these backgrounds. */
const LIGHT_BACKGROUNDS: readonly string[] = [COLORS.ACCENT1, COLORS.ACCENT3]

/** Returns the text colour, dark or white, that is readable on a background. */
export const getReadableTextColor = (background: string) =>
  LIGHT_BACKGROUNDS.includes(background) ? COLORS.NEUTRAL100 : COLORS.NEUTRAL0
