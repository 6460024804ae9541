/*
 * Builds the rows of the menu and passes on what the profile header needs. The rows come in three
 * sections: settings, help, and the two dangerous actions. Link rows carry a route, while the
 * sign-out and wipe rows carry the callbacks of `useSignOutAndWipe`, which open a confirmation
 * dialog. After mounting, the hook also fetches the profile of a user who is not a guest again.
 */
import { useEffect, useEffectEvent } from 'react'
import type { MenuRow, MenuSection } from '@/components/NavigatorButtons/menuRow'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import { runAfterInteractions } from '@/core/utils/runAfterInteractions'
import { useGetAppRatingsByUserId } from '@/data/rating/useGetAppRatingsByUserId'
import { useUserByDDP } from '@/data/user/useUserByDDP'
import { useSignOutAndWipe } from './useSignOutAndWipe'

const {
  ACCOUNT_SETTINGS,
  NOTIFICATION,
  LANGUAGE,
  RATING_APP,
  HELP_AND_FEEDBACK,
  LEGAL_POLICIES,
  INFO,
} = MAIN_BOTTOM_TAB_ROUTE

type LinkRow = Pick<MenuRow, 'leftIcon' | 'leftLabel' | 'routes' | 'rightLabel'>

/**
 * `LinkRow` has no `isShow` or `rightIcon`, so a row is not meant to replace these defaults. A
 * caller that needs another value sets it after spreading the result.
 */
const toLinkRow = (row: LinkRow): MenuRow => ({ isShow: true, rightIcon: 'chevron_right', ...row })

const toDangerRow = (row: Pick<MenuRow, 'leftIcon' | 'leftLabel' | 'onPress'>): MenuRow => ({
  isShow: true,
  isDanger: true,
  ...row,
})

export function useMenu() {
  const { t } = useTranslate()
  const userInfo = useAppSelector(getUserInfo)
  const isGuest = useRole().role().isTrial
  const { getUserProfile } = useUserByDDP()
  const { navigateToTrialSignUp, onPressSignOut, onPressWipeAccount } = useSignOutAndWipe()

  // Preloads the user's latest rating for the rating screen.
  useGetAppRatingsByUserId()

  /** Reloads the name and the picture, which may have changed on another device. */
  const refreshUser = useEffectEvent(() => {
    // Checked when the callback runs, with the latest `isGuest` and not the one from the first
    // render.
    if (!isGuest) getUserProfile()
  })
  // Starts once per mount. `refreshUser` is an effect event, so it stays out of the dependencies.
  // React takes the return value of `runAfterInteractions` as the cleanup.
  useEffect(() => runAfterInteractions(() => refreshUser()), [])

  // Rebuilt on each render, so the labels follow the language and the account row follows
  // `isGuest`. In that row `isShow` must stay below the spread, or the `true` from `toLinkRow`
  // would win.
  const navigatorButtons: MenuSection[] = [
    {
      data: [
        {
          ...toLinkRow({
            leftIcon: 'account',
            leftLabel: t('menu.accountSettings'),
            routes: ACCOUNT_SETTINGS,
          }),
          isShow: !isGuest,
        },
        toLinkRow({
          leftIcon: 'notification',
          leftLabel: t('menu.notification'),
          routes: NOTIFICATION,
        }),
        toLinkRow({
          leftIcon: 'language',
          leftLabel: t('menu.language'),
          rightLabel: t('currentLanguage'),
          routes: LANGUAGE,
        }),
      ],
    },
    {
      data: [
        toLinkRow({ leftIcon: 'star_fill', leftLabel: t('menu.ratingApp'), routes: RATING_APP }),
        toLinkRow({
          leftIcon: 'question',
          leftLabel: t('menu.helpAndFeedback'),
          routes: HELP_AND_FEEDBACK,
        }),
        toLinkRow({
          leftIcon: 'terms',
          leftLabel: t('menu.legalAndPolicies'),
          routes: LEGAL_POLICIES,
        }),
        toLinkRow({ leftIcon: 'info', leftLabel: t('menu.about'), routes: INFO }),
      ],
    },
    {
      data: [
        toDangerRow({ leftIcon: 'logout', leftLabel: t('menu.signOut'), onPress: onPressSignOut }),
        toDangerRow({
          leftIcon: 'delete',
          leftLabel: t('menu.wipeAccount'),
          onPress: onPressWipeAccount,
        }),
      ],
    },
  ]

  return { userInfo, isGuest, navigatorButtons, navigateToTrialSignUp }
}
