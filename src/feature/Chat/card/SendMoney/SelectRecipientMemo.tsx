import { StyleSheet, View } from 'react-native'
import { MemberAvatar } from '@/components/Avatar/MemberAvatar'
import { Button } from '@/components/Button/Button'
import { Radio } from '@/components/Radio/Radio'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { CardHeading } from '@/feature/Chat/card/CardHeading'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { PaymentCardLayout } from '@/feature/Chat/card/Payment/PaymentCardLayout'
import { useMemberLookup } from '@/feature/shared/Members/useMemberLookup'
import { useSelectRecipientCard } from './useSelectRecipientCard'

/** Asks the user who received the money that the user's message mentions. */
export function SelectRecipientMemo(props: CardProps<'selectRecipient'>) {
  const { t } = useTranslate()
  const { isFormer } = useMemberLookup()
  const { amount, currency, candidates, canChoose, ...step } = useSelectRecipientCard(props)

  return (
    <View>
      <CardHeading text={t('messagesReply.addSendMoneyAmountSuccess')} />
      <PaymentCardLayout
        amount={amount}
        currency={currency}
        onCancel={step.canCancel ? step.cancel : undefined}
      >
        <RadioGroup label={t('transactionCRUD.selectRecipient')}>
          {candidates.map((member) => {
            const isChosen = step.isChosen(member)
            const note = isFormer(member.userId) ? ` (${t('transactionDetail.deactivated')})` : ''
            const label = `${member.userProfileName ?? ''}${note}`
            return (
              <Touchable
                key={member.userId}
                accessibilityRole="radio"
                accessibilityLabel={label}
                accessibilityState={{ checked: isChosen, disabled: !canChoose }}
                disabled={!canChoose}
                onPress={() => step.choose(member)}
                style={styles.member}
              >
                <Radio checked={isChosen} />
                <MemberAvatar uri={member.userProfileAvatar} size={PICTURE_SIZE} />
                <Text type="body2" style={styles.name}>
                  {label}
                </Text>
              </Touchable>
            )
          })}
        </RadioGroup>
        <Button
          type={step.canConfirm ? 'default' : 'disabled'}
          textType="h6"
          label={t('transactionCRUD.selectRecipient')}
          onPress={step.confirm}
        />
      </PaymentCardLayout>
    </View>
  )
}

const PICTURE_SIZE = normalize(24)

const styles = StyleSheet.create({
  member: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    minHeight: normalize(48),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
    outlineOffset: -2,
  },
  name: { flex: 1 },
})
