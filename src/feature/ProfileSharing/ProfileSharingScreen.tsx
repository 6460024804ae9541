/*
 * Shows the members of the selected profile in sections, with an invite button that overlays the
 * end of the list. All data and actions come from a single call of useProfileSharing. The screen
 * itself only chooses between loading, failure, empty and filled views, and passes the row actions
 * down.
 */
import { StyleSheet, View } from 'react-native'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { SectionList } from '@/components/SectionList/SectionList'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Text } from '@/components/Text/Text'
import { COLORS, COLUMN, DeviceScale, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { getRelationShip } from '@/core/utils/labels'
import { useProfileSharing } from './useProfileSharing'
import { EmptyBox } from './widget/EmptyBox'
import { SharedProfileItemMemo } from './widget/SharedProfileItemMemo'
import { SharePartner } from './widget/SharePartner'

/** Lists the members of the selected profile, and lets the user invite a partner. */
export function ProfileSharingScreen() {
  // Shared by the list and the button, so that both work from the same members and refresh state.
  const sharing = useProfileSharing()

  return (
    <View style={styles.screen}>
      <MemberList sharing={sharing} />
      <SharePartner
        disabled={sharing.isFullMember}
        goToAddPartnerScreen={sharing.goToAddPartnerScreen}
      />
    </View>
  )
}

/**
 * The order of the checks matters. A failed load also has no members, so the failure has to be
 * tested before the empty box, which would otherwise hide the retry button.
 */
function MemberList({ sharing }: { sharing: ReturnType<typeof useProfileSharing> }) {
  const { t } = useTranslate()
  const { memberProfiles, isRefreshing, handleRefresh } = sharing

  // On a tablet a refresh replaces the list with the skeleton, while a phone keeps the list and
  // shows the refresh indicator in it.
  if (sharing.isLoading || (isTablet && isRefreshing)) return <Skeleton.ProfileSharing />
  if (sharing.hasFailed) return <LoadFailure onRetry={handleRefresh} />
  // Counts sections, not members. Empty groups are omitted, so zero sections means that there is
  // nobody to list.
  if (memberProfiles.length === 0) return <EmptyBox />
  // Keys use the user id and fall back to the email address for a member without one. The index
  // restarts in each section, so in a section of three members the row with index 2 is the last.
  return (
    <SectionList
      sections={memberProfiles}
      keyExtractor={({ userId, emailAddress }) => userId ?? emailAddress ?? ''}
      renderSectionHeader={({ section }) => (
        <Text
          type="label"
          accessibilityRole="header"
          aria-level={2}
          color={COLORS.NEUTRAL60}
          style={styles.label}
        >
          {t(getRelationShip(section.relationShip))}
        </Text>
      )}
      renderItem={({ item, index, section }) => (
        <SharedProfileItemMemo
          member={item}
          index={index}
          isLast={index === section.data.length - 1}
          isShowMoreAction={sharing.isShowMoreAction(item)}
          onOpenShareOption={sharing.openShareOption}
        />
      )}
      stickySectionHeadersEnabled={false}
      refreshing={isRefreshing}
      onRefresh={handleRefresh}
      ListFooterComponent={undefined}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  )
}

/**
 * Read once when the module loads, before the component first renders.
 */
const isTablet = DeviceScale.isTablet()

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  list: {
    ...COLUMN.PAGE,
    paddingHorizontal: SPACING.SPACING_16,
    // Keeps the last member above the button, which overlays the list.
    paddingBottom: normalize(96),
  },
  label: { marginTop: SPACING.SPACING_16, marginBottom: SPACING.SPACING_8 },
})
