/*
 * Shows the selected profile with its currency and, if there are several profiles, opens a bottom
 * sheet to switch. The choice is not kept here: pressing an option dispatches the id to the store,
 * and the card renders again with what the selectors return. Other parts that read the selected
 * profile follow in the same way.
 */
import { StyleSheet } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { IconImage } from '@/components/IconImage/IconImage'
import { BottomSheetProviderService } from '@/components/overlays/references'
import type { PinOption } from '@/components/SheetPanels/PinOptions'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, CURRENCIES, normalize, SPACING } from '@/core/constants'
import { avatarList } from '@/core/constants/avatars'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import {
  getAccountProfiles,
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'

/** Whose ledger is open, and the choice of another one. */
export function ProfileCard() {
  const { t } = useTranslate()
  const dispatch = useAppDispatch()
  const profiles = useAppSelector(getAccountProfiles)
  const profile = useAppSelector(getSelectedAccountProfile)
  const code = useAppSelector(getDefaultCurrency)?.code
  // Needed only for the flag. If there is no default currency, or its code is not in the list, the
  // flag is left out and the rest of the card still appears.
  const currency = CURRENCIES.find((candidate) => candidate.code === code)
  // With one profile or none the card cannot be pressed and has no chevron, so the sheet never
  // opens without an alternative.
  const hasChoice = profiles.length > 1

  // Builds the options at the press, from the profiles of the latest render. A profile without an
  // avatar icon gets the first one of `avatarList`.
  const choose = () =>
    BottomSheetProviderService.show({
      type: 'pinOptions',
      labelHeader: t('menu.switchProfile'),
      rightIconName: 'close',
      params: profiles.map(
        ({ _id, name, avatarDefault }): PinOption => ({
          id: _id,
          label: name,
          icon: avatarDefault?.icon ?? avatarList[0],
          onPress() {
            // The sheet has to be closed here explicitly, as choosing an option otherwise only
            // changes the store.
            BottomSheetProviderService.close()
            dispatch(setSelectedAccountProfileId(_id))
          },
        }),
      ),
    })

  return (
    <Touchable disabled={!hasChoice} onPress={choose} style={styles.card}>
      {currency && <IconImage source={currency.flag} size={normalize(28)} />}
      <Text type="h5" numberOfLines={1} style={styles.name}>
        {profile?.name}
      </Text>
      <Text type="body1" color={COLORS.NEUTRAL60}>
        {code}
      </Text>
      {hasChoice && <Icon name="chevron_down" size={normalize(20)} color={COLORS.NEUTRAL60} />}
    </Touchable>
  )
}

/**
 * Only the name may shrink, so a long one is shortened while the flag, the code and the chevron
 * keep their size.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    maxWidth: '100%',
    marginVertical: SPACING.SPACING_8,
    padding: SPACING.SPACING_16,
    borderRadius: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL10,
  },
  name: { flexShrink: 1 },
})
