/*
 * Renders one total of a group as a header with a label and a coloured amount, and below it the
 * rows of the members who share the total. The given total first passes through `useNamesakes`,
 * and both the header and the rows read the result. Whether the rows show depends on local open
 * state, on `isInChat` and on the total not being 0. Presses on the amount and on a row go to the
 * parent's callbacks together with the total's type, so the parent decides what opens.
 */
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ButtonIcon } from '@/components/ButtonIcon/ButtonIcon'
import { LabelWithAmount } from '@/components/FittedText/LabelWithAmount'
import { Icon } from '@/components/Icon/Icon'
import { ModalProviderService } from '@/components/overlays/references'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useTranslate } from '@/core/translation/useTranslate'
import type { GroupReportType } from '@/core/types/report'
import type { FilterMember } from '@/core/types/transaction'
import { getColorByIcon } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { useNamesakes } from '@/core/utils/useNamesakes'
import type { GroupTotal } from '@/data/report/getGroupTotal'
import { GROUP_TOTAL_STYLES } from './groupTotalStyles'
import { MemberDetail } from './MemberDetail'

interface GroupReportProps {
  /**
   * Selects the texts and the colour, and is handed back in both callbacks, so one handler can
   * serve several totals.
   */
  type: GroupReportType
  /**
   * A `totalAmount` of 0 disables the amount and hides the rows, even if `members` has entries.
   */
  total: GroupTotal
  /**
   * Read only when the component mounts. A later change of this prop does not open or close the
   * rows.
   */
  isOpenAtFirst?: boolean
  /** Whether the report is in a chat card, which always shows all members. */
  isInChat?: boolean
  /**
   * When it is undefined, no line is rendered above the header.
   */
  periodLabelText?: string
  onPressTotal: (type: GroupReportType) => void
  /**
   * Gets the id and the name that `MemberDetail` builds from the row, not the whole member part
   * with its amount.
   */
  onPressMember: (type: GroupReportType, member: FilterMember) => void
  style?: StyleProp<ViewStyle>
}

/** A total of a group, such as all debts. Expands to show each member's share. */
export function GroupReport({
  type,
  total,
  isOpenAtFirst = false,
  isInChat = false,
  periodLabelText,
  onPressTotal,
  onPressMember,
  style,
}: GroupReportProps) {
  const { t } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  // Take both values from this result and not from `total`, so that the rows show the names that
  // the hook returns.
  const { totalAmount, members } = useNamesakes().addEmailsToNamesakes(total)
  const [isOpen, setIsOpen] = useState(isOpenAtFirst)
  // The table has an entry for each report type, so no fallback is needed. `description` is
  // undefined for totals whose label needs no note.
  const { label, description, color } = GROUP_TOTAL_STYLES[type]
  // The same string is shown on the button and read out in its accessibility label, so the two
  // cannot differ. In a chat card no pattern is passed, which leaves the format to the formatter's
  // default.
  const amount = formatCurrencyIncludeUnitAndSymbol({
    value: totalAmount,
    formatQuery: isInChat ? undefined : '0,0[.]00',
  })
  // Only an exact 0 counts as empty. A negative or a very small total can still be pressed.
  const isEmpty = totalAmount === 0
  // For example, three members with a total of 0 give false: the header then has no arrow and no
  // rows follow it.
  const hasMembers = members.length > 0 && !isEmpty

  // The animation is requested before the state changes, because it has to be ready for the layout
  // that this change causes.
  const toggle = () => {
    animateNextLayout()
    setIsOpen(!isOpen)
  }

  // Built once and placed in one of two wrappers below: a touchable with an arrow if the rows can
  // be toggled, otherwise a plain view.
  const title = (
    <View style={styles.name}>
      <View style={styles.title}>
        <Text type="h6">{t(label)}</Text>
        {type === 'TOTAL_EXPENSE' && <TotalExpenseInfo />}
      </View>
      {description && (
        <Text type="caption" color={COLORS.NEUTRAL60}>
          ({t(description)})
        </Text>
      )}
    </View>
  )

  // In a chat card `isInChat` overrides the open state: with `isOpen` false the rows still show,
  // and the header cannot be pressed to hide them. The amount stays a button of its own next to
  // the label, so pressing it does not toggle the rows.
  return (
    <View style={[styles.box, style]}>
      {periodLabelText && (
        <Text type="caption" color={COLORS.NEUTRAL60} style={styles.period}>
          {periodLabelText}
        </Text>
      )}
      <LabelWithAmount
        minLabelWidth={MIN_LABEL_WIDTH}
        amount={
          <Touchable
            accessibilityLabel={`${t(label)}: ${amount}`}
            disabled={isEmpty}
            onPress={() => onPressTotal(type)}
            style={[styles.total, { backgroundColor: getColorByIcon(color) }]}
          >
            <Text type="h5" color={color}>
              {amount}
            </Text>
          </Touchable>
        }
        style={styles.header}
      >
        {hasMembers && !isInChat ? (
          <Touchable
            accessibilityState={{ expanded: isOpen }}
            debounceTime={0}
            onPress={toggle}
            style={styles.label}
          >
            {title}
            <Icon
              name={isOpen ? 'chevron_up' : 'chevron_down'}
              size={normalize(20)}
              color={COLORS.NEUTRAL60}
            />
          </Touchable>
        ) : (
          <View style={styles.label}>{title}</View>
        )}
      </LabelWithAmount>
      {hasMembers && (isOpen || isInChat) && (
        <View style={styles.members}>
          {members.map((member) => (
            <MemberDetail
              key={member._id}
              member={member}
              isInChat={isInChat}
              onPress={(selectedMember) => onPressMember(type, selectedMember)}
            />
          ))}
        </View>
      )}
    </View>
  )
}

/**
 * An info button that opens an explanation in the app's modal. It passes no body text, only a
 * title and the `isGroupExpenseDesc` flag. The title has the same translation key as the button's
 * accessibility label.
 */
function TotalExpenseInfo() {
  const { t } = useTranslate()
  const showExplanation = () =>
    ModalProviderService.show({
      title: t('report.whatTotalExpense'),
      iconName: 'info',
      iconProps: { color: COLORS.INFO50 },
      isGroupExpenseDesc: true,
      labelButtonYes: t('button.gotIt'),
    })
  return (
    <ButtonIcon
      name="info"
      size={normalize(18)}
      color={COLORS.NEUTRAL60}
      accessibilityLabel={t('report.whatTotalExpense')}
      onPress={showExplanation}
    />
  )
}

/** The minimum width of the total's name, with the arrow and the margin. */
const MIN_LABEL_WIDTH = normalize(136)

/**
 * Like `MIN_LABEL_WIDTH`, this constant may stand below the components because they read it only
 * when they render, after the module has loaded. Reading it earlier, at the top level of the
 * module, would throw.
 */
const styles = StyleSheet.create({
  box: { backgroundColor: COLORS.NEUTRAL0 },
  header: { minHeight: normalize(64), paddingRight: SPACING.SPACING_16 },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    paddingVertical: SPACING.SPACING_12,
    paddingLeft: SPACING.SPACING_16,
    // Draw the focus outline inside the header, because the card clips its content.
    outlineOffset: -2,
  },
  name: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_8 },
  total: {
    // Keeps the amount away from the card's edge when it wraps below the name.
    marginVertical: SPACING.SPACING_8,
    paddingVertical: SPACING.SPACING_6,
    paddingHorizontal: SPACING.SPACING_12,
    borderRadius: SPACING.SPACING_8,
  },
  period: { paddingTop: SPACING.SPACING_12, paddingHorizontal: SPACING.SPACING_16 },
  members: { borderTopWidth: 1, borderTopColor: COLORS.NEUTRAL20 },
})
