/*
 * Connects a form with one email field to `useAddPartner`, which supplies the validation schema,
 * the submit handler and the message for a duplicate address. The form finds malformed addresses
 * while the user types, whereas a duplicate is found only on submitting. Both kinds of error
 * appear below the same field.
 */
import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { StyleSheet } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Form } from '@/components/Form/Form'
import { getEnterKeyProps } from '@/components/Form/getEnterKeyProps'
import { useSubmitHandler } from '@/components/Form/useSubmitHandler'
import { useTextField } from '@/components/Form/useTextField'
import { Input } from '@/components/Input/Input'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { MAX_MEMBER_SHARING } from '@/core/constants/memberStates'
import { useTranslate } from '@/core/translation/useTranslate'
import { useAddPartner } from './useAddPartner'

/** Invites a partner to the selected profile by email. */
export function AddPartnerScreen() {
  const { t } = useTranslate()
  const partner = useAddPartner()
  // `onChange` validates at each change, so `isValid` and the error are up to date while the user
  // types. The resolver also passes the trimmed, lower-case address to the submit handler.
  const { control, handleSubmit, formState } = useForm({
    defaultValues: partner.initialValues,
    mode: 'onChange',
    resolver: yupResolver(partner.validationSchema),
  })
  const email = useTextField(control, 'email')
  const share = useSubmitHandler(handleSubmit, partner.onShareEmail)
  // Controls both the button and the Enter key, so that neither submits a blank or invalid
  // address.
  const isComplete = email.value.trim() !== '' && formState.isValid
  // The duplicate message comes first, because a duplicate is a valid address and has no form
  // error. An empty field gives an empty string, so the untouched form shows no error.
  const error = partner.errorMessage || (email.value && email.error)

  return (
    <SafeAreaViewProvider>
      <Form
        style={styles.column}
        footer={
          <Button
            type={isComplete ? 'default' : 'disabled'}
            label={t('button.share')}
            onPress={share}
          />
        }
      >
        <Text type="body1" color={COLORS.NEUTRAL60}>
          {t('profileSharing.addPartnerInstruction')}
          <Text type="h4">
            {MAX_MEMBER_SHARING} {t('profileSharing.people')}
          </Text>
        </Text>
        <Input
          {...email.input}
          {...getEnterKeyProps(isComplete && share)}
          placeholder={t('profileSharing.emailAddress')}
          accessibilityLabel={t('profileSharing.emailAddress')}
          keyboardType="email-address"
          autoCorrect={false}
          error={error !== ''}
          errorMessage={error}
          onBlur={() => {
            // The form's own handler must still run, because this `onBlur` replaces the one spread
            // from `email.input`.
            email.input.onBlur()
            partner.onLeaveField(email.value)
          }}
          clearValue={() => {
            email.input.clearValue()
            // Passes an empty string, because `email.value` still holds the old text in this
            // render and would keep the duplicate message.
            partner.onLeaveField('')
          }}
        />
      </Form>
    </SafeAreaViewProvider>
  )
}

const styles = StyleSheet.create({
  column: { gap: SPACING.SPACING_16, paddingTop: SPACING.SPACING_16 },
})
