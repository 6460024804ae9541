/*
 * Collects the pictures and animations of the app in a single object, so that screens refer to
 * them by key instead of by path. Pictures pass through `defineImages`, while the animations are
 * imported modules and are passed on unchanged. Some backgrounds are chosen for a phone or a
 * tablet when the module loads; other pictures have separate keys for the two, and the choice is
 * left to the caller.
 */
import { bouncingCoins } from '@/core/assets/animations/bouncingCoins'
import { savingCoin } from '@/core/assets/animations/savingCoin'
import { soundWave } from '@/core/assets/animations/soundWave'
import { defineImages } from './defineImages'
import DeviceScale from './deviceScale'
import { COUNTRY } from './flags'

/**
 * Read once at load, because the tables below are built only once. Resizing the window later does
 * not change the backgrounds that were picked with it.
 */
const isTablet = DeviceScale.isTablet()

/**
 * Each path is written out in its own `require`, because the bundler finds pictures by reading the
 * source and cannot follow a path that is put together at run time. The test of the resources
 * fails if a file is missing or has a single colour.
 */
const ICON = defineImages({
  GOOGLE: require('@/core/assets/images/google.webp'),
  FACEBOOK: require('@/core/assets/images/facebook.webp'),
  APPLE: require('@/core/assets/images/apple.webp'),
  TAVI_RO: require('@/core/assets/images/logo_tr.webp'),
  TAVI_RO_LOGO_TABLET: require('@/core/assets/images/tr_logo_tablet.webp'),
  FINANCE: require('@/core/assets/images/logo_finance.webp'),
  FINANCE_IPAD: require('@/core/assets/images/logo_finance_ipad.webp'),
  AVATAR: require('@/core/assets/images/avatar.webp'),
  AVATAR_IPAD: require('@/core/assets/images/avatar_ipad.webp'),
  GOOGLE_MIC: require('@/core/assets/images/google_mic.webp'),
  GOOGLE_MIC_GRAY: require('@/core/assets/images/google_mic_gray.webp'),
  STAR_LINE: require('@/core/assets/images/star_line.webp'),
  STAR_FULL: require('@/core/assets/images/star_full.webp'),
  EMPTY_BOX: require('@/core/assets/images/empty_box.webp'),
  EMPTY_MESSAGES: require('@/core/assets/images/empty_messages.webp'),
  EMPTY_STATE: require('@/core/assets/images/empty_state.webp'),
  MAINTENANCE: require('@/core/assets/images/maintenance.webp'),
  CONGRATULATION_LOGO: require('@/core/assets/images/congratulation_logo.webp'),
  EXPENSE: require('@/core/assets/images/expense.webp'),
  INCOME: require('@/core/assets/images/income.webp'),
  PERSONAL_FREE: require('@/core/assets/images/personal_free.webp'),
  PREMIUM: require('@/core/assets/images/premium.webp'),
  FAMILY: require('@/core/assets/images/family.webp'),
  GROUP: require('@/core/assets/images/group.webp'),
})

/**
 * Where `isTablet` picks the file, callers use one key on both layouts. Both files are bundled in
 * any case, because the bundler collects each `require` without evaluating the condition.
 */
const BACKGROUND = defineImages({
  AUTHENTICATION_BACKGROUND: require('@/core/assets/images/authentication_background.webp'),
  AUTHENTICATION_BACKGROUND_TABLET: require('@/core/assets/images/authentication_background_tablet.webp'),
  AUTHENTICATION_HEADER_BACKGROUND: isTablet
    ? require('@/core/assets/images/authentication_header_background_tablet.webp')
    : require('@/core/assets/images/authentication_header_background.webp'),
  AUTHENTICATION_HEADER_BACKGROUND_TABLET: require('@/core/assets/images/authentication_header_background.webp'),
  HOME_BACKGROUND: isTablet
    ? require('@/core/assets/images/home_bg_tablet.webp')
    : require('@/core/assets/images/home_bg.webp'),
  OVERVIEW_BACKGROUND: require('@/core/assets/images/overview_background.webp'),
  OVERVIEW_BACKGROUND_GROUP: require('@/core/assets/images/overview_background_group.webp'),
  HEADER_BACKGROUND_PURPLE: isTablet
    ? require('@/core/assets/images/header_background_purple_tablet.webp')
    : require('@/core/assets/images/header_background_purple.webp'),
  HEADER_BACKGROUND_GREEN: isTablet
    ? require('@/core/assets/images/header_background_green_tablet.webp')
    : require('@/core/assets/images/header_background_green.webp'),
  HEADER_BACKGROUND_PINK: isTablet
    ? require('@/core/assets/images/header_background_pink_tablet.webp')
    : require('@/core/assets/images/header_background_pink.webp'),
  HEADER_BACKGROUND_BLUE: isTablet
    ? require('@/core/assets/images/header_background_blue_tablet.webp')
    : require('@/core/assets/images/header_background_blue.webp'),
  CONGRATULATION_BACKGROUND: require('@/core/assets/images/congratulation_background.webp'),
  CONGRATULATION_BACKGROUND_TABLET: require('@/core/assets/images/congratulation_background_tablet.webp'),
  UPDATE_MOBILE: require('@/core/assets/images/update_bg.webp'),
  UPDATE_IPAD: require('@/core/assets/images/update_bg_ipad.webp'),
  SHARING_PROFILE: require('@/core/assets/images/sharing_profile.webp'),
  RATING_APP: require('@/core/assets/images/rating_app.webp'),
  APPSTORE: require('@/core/assets/images/appstore.webp'),
  CHPLAY_STORE: require('@/core/assets/images/chplaystore.webp'),
})

/**
 * The key of each group is part of the interface: the test looks up `ICON`, `BACKGROUND` and
 * `COUNTRY` by name and goes through all their entries.
 */
export const RESOURCES = {
  ICON,
  JSON: {
    LOADING_V3: savingCoin,
    LOADING_V2: bouncingCoins,
    WAVE: soundWave,
  },
  BACKGROUND,
  COUNTRY,
} as const
