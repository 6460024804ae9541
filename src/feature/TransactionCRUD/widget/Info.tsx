/*
 * Renders the first form step, where the amount, recipient, note and date are entered. The values
 * and their setters come from the parent through props, and the only state kept here is whether
 * the date wheel is open. The keypad, the system keyboard and the date wheel compete for the same
 * space, so each handler that opens one closes others first. The recipient is chosen in a bottom
 * sheet, which hands the chosen member back through a callback. Opening or closing the wheel also
 * tells the parent to hide or show its buttons.
 */
import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { CalculatorInput } from '@/components/CalculatorInput/CalculatorInput'
import { DatePickerModal } from '@/components/DatePickerModal/DatePickerModal'
import { Form } from '@/components/Form/Form'
import { BottomSheetProviderService } from '@/components/overlays/references'
import { SCALEWIDTH, SPACING } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useBackPress } from '@/core/platform/useBackPress'
import { useEscapeKey } from '@/core/platform/useEscapeKey'
import { useTranslate } from '@/core/translation/useTranslate'
import type { SharedMember } from '@/core/types/accountProfile'
import type { DateInput } from '@/core/utils/formatDate'
import { NoteField } from '@/feature/shared/NoteField/NoteField'
import { DatePicker } from './DatePicker'
import { MemberSelect } from './MemberSelect'

export interface InfoProps {
  /** The text as typed, such as "12+3". */
  amount: string
  currencyCode: string
  onSelectedCurrency: (code: string) => void
  errorAmount: string
  isVisibleCalc: boolean
  onShowCalc: () => void
  onHideCalc: () => void

  /** Whether the selected profile is a group. Money can be sent to its members. */
  isGroup: boolean
  /**
   * Hides the recipient field even when `isGroup` is true.
   */
  isExpenseGroup: boolean
  members: readonly SharedMember[]
  /**
   * While this is null or undefined, the field shows a placeholder instead of a name.
   */
  memberSendTo?: SharedMember | null
  setMemberSendTo: (member: SharedMember) => void
  errorMemberSelected: string
  /**
   * The parameter type admits only the empty text, so this step can clear the error but not set
   * one.
   */
  setErrorMemberSelected: (error: '') => void

  note: string
  onChangeNote: (note: string) => void

  createdAt: DateInput
  onSelectDate: (date: Date) => void
  /** Hides the buttons of the form while the date wheel takes their place. */
  setFooterButtonStatus: (status: 'SHOW' | 'HIDE') => void
}

/** First step of the form: amount, recipient, note and date. */
export function Info({
  amount,
  currencyCode,
  onSelectedCurrency,
  errorAmount,
  isVisibleCalc,
  onShowCalc,
  onHideCalc,
  isGroup,
  isExpenseGroup,
  members,
  memberSendTo,
  setMemberSendTo,
  errorMemberSelected,
  setErrorMemberSelected,
  note,
  onChangeNote,
  createdAt,
  onSelectDate,
  setFooterButtonStatus,
}: InfoProps) {
  const { t } = useTranslate()
  const [isDateOpen, setIsDateOpen] = useState(false)

  // Changes the wheel and the parent's buttons in one place, so that the two stay opposite: an
  // open wheel means 'HIDE', a closed one 'SHOW'.
  const toggleDate = (isOpen: boolean) => {
    // Focusing the note or pressing the amount asks for a close even when the wheel is already
    // closed. Stopping here avoids a needless layout animation and a stray 'SHOW'.
    if (isOpen === isDateOpen) return
    animateNextLayout()
    setIsDateOpen(isOpen)
    setFooterButtonStatus(isOpen ? 'HIDE' : 'SHOW')
  }
  const openDate = () => {
    Keyboard.dismiss()
    onHideCalc()
    toggleDate(true)
  }
  const closeDate = () => toggleDate(false)
  /** Closes the date wheel and the keypad, which would cover the next field. */
  const closePanels = () => {
    closeDate()
    onHideCalc()
  }
  useBackPress(isDateOpen, closeDate)
  useEscapeKey(isDateOpen)

  const openRecipients = () => {
    closePanels()
    setErrorMemberSelected('')
    // With members a and b, a selected b gives 1. With nobody selected the search finds no match
    // and gives -1.
    const index = members.findIndex(({ userId }) => userId === memberSendTo?.userId)
    BottomSheetProviderService.show({
      type: 'selectMember',
      labelHeader: t('transactionCRUD.selectRecipient'),
      rightIconName: 'close',
      params: { members, indexMemberSelected: index },
      // The sheet returns the member together with its list index. The index is taken out so that
      // it doesn't end up in the form's recipient.
      onChangeOptions: ({ indexMemberSelected, ...member }) => setMemberSendTo(member),
    })
  }

  return (
    <View style={styles.step}>
      <Form style={styles.fields}>
        <CalculatorInput
          isRequire
          label={t('transactionCRUD.amount')}
          value={amount}
          currencyCode={currencyCode}
          onSelected={onSelectedCurrency}
          errorMessage={errorAmount}
          isVisibleCalc={isVisibleCalc}
          onPress={() => {
            // `closePanels` isn't used here because it would also hide the keypad that this press
            // is about to show.
            closeDate()
            onShowCalc()
          }}
        />
        {isGroup && !isExpenseGroup && (
          <MemberSelect
            isRequire
            label={t('transactionCRUD.sendTo')}
            memberName={memberSendTo?.userProfileName ?? t('transactionCRUD.selectRecipient')}
            userProfileAvatar={memberSendTo?.userProfileAvatar}
            isSelected={!!memberSendTo}
            errorMessage={errorMemberSelected}
            onPress={openRecipients}
          />
        )}
        <NoteField
          note={note}
          onChangeNote={onChangeNote}
          onFocus={closePanels}
          style={styles.note}
        />
        <DatePicker
          label={t('transactionCRUD.dateTransaction')}
          date={createdAt}
          isOpen={isDateOpen}
          onPress={openDate}
        />
      </Form>
      <DatePickerModal
        isVisible={isDateOpen}
        date={createdAt}
        onClose={closeDate}
        onDone={(date) => {
          // Only this path stores a date. `onClose` just closes the wheel and leaves `createdAt`
          // as it was.
          onSelectDate(date)
          closeDate()
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  fields: { paddingVertical: SPACING.SPACING_16 },
  note: { height: SCALEWIDTH(30) },
})
