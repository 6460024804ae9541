/*
 * Connects a form with two fields to the login logic in `useLogin`. Field values come from
 * `useTextField` and decide whether the form is complete; only then do the Enter keys receive
 * `submit`. The button and both Enter keys run the same handler, which validates through
 * `handleSubmit` and then calls `onLogin`. A failed login comes back as `isError`, which marks
 * both fields until one of them gets the focus.
 */
import { useForm } from 'react-hook-form'
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Background } from '@/components/Background/Background'
import { Button } from '@/components/Button/Button'
import { Form } from '@/components/Form/Form'
import { getEnterKeyProps } from '@/components/Form/getEnterKeyProps'
import { useSubmitHandler } from '@/components/Form/useSubmitHandler'
import { useTextField } from '@/components/Form/useTextField'
import { Greeting } from '@/components/Greeting/Greeting'
import { Input } from '@/components/Input/Input'
import { PasswordInput } from '@/components/PasswordInput/PasswordInput'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { DeviceScale, normalize, RESOURCES, SPACING } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getLoadingRoot } from '@/core/store/selectors/loading'
import { useTranslate } from '@/core/translation/useTranslate'
import { AlternativeSignIn } from '@/feature/shared/signIn/AlternativeSignIn'
import { ForgotPasswordLink } from '@/feature/shared/signIn/ForgotPasswordLink'
import { SwitchFormLink } from '@/feature/shared/signIn/SwitchFormLink'
import { useLogin } from './useLogin'

const isTablet = DeviceScale.isTablet()
const { BACKGROUND, ICON } = RESOURCES

/** Start screen for users who are not signed in. */
export function SignInScreen() {
  const { t } = useTranslate()
  // The form keeps at least SPACING_8 below it, even where the bottom inset is 0; a larger inset
  // replaces that value and is not added to it.
  const { top, bottom } = useSafeAreaInsets()
  // On a phone with a window lower than MIN_HEIGHT_WITH_MASCOT, the picture is made taller than
  // the window. If `normalize` left sizes unchanged, a height of 700 would give a picture height
  // of 840, while 750 would give undefined.
  const { height } = useWindowDimensions()
  const { initialValues, onLogin, isError, setIsError, goToResetPassword, onSignUp } = useLogin()
  // The field names used below must be keys of `initialValues`. Reading `isSubmitting` from
  // `formState` while rendering is what subscribes the screen to its changes.
  const { control, handleSubmit, setFocus, formState } = useForm({ defaultValues: initialValues })
  // The `input` props are spread first on the field, so props written after them, such as `error`
  // and `onFocus`, take precedence.
  const email = useTextField(control, 'email')
  const password = useTextField(control, 'password')

  // Share this one handler among all ways to submit. A separate one for the keyboard could send a
  // second request while the first is pending.
  const submit = useSubmitHandler(handleSubmit, onLogin)
  // The untouched form has two empty strings, so it starts with a disabled button. Until both
  // fields are filled, the Enter key props get `false` in place of the handler; the email field
  // also passes a callback that moves the focus to the password.
  const isComplete = email.value !== '' && password.value !== ''
  // One flag covers both fields, because the login result does not tell which was wrong. Only the
  // password field carries the message text, so it appears once.
  const clearError = () => setIsError(false)
  // Prevents two loading signs at a time: during a request the button shows its own only while the
  // overlay is hidden.
  const isOverlayShown = useAppSelector(getLoadingRoot)

  return (
    <SafeAreaViewProvider>
      <Background
        source={
          isTablet
            ? BACKGROUND.AUTHENTICATION_BACKGROUND_TABLET
            : BACKGROUND.AUTHENTICATION_BACKGROUND
        }
        pictureHeight={
          isTablet || height >= MIN_HEIGHT_WITH_MASCOT ? undefined : height + MASCOT_HEIGHT
        }
        style={styles.background}
      >
        <Form
          style={[
            styles.column,
            { paddingTop: top, paddingBottom: Math.max(bottom, SPACING.SPACING_8) },
          ]}
        >
          <View>
            <Greeting
              heading={t('authentication.signIn.letSignIn')}
              description={t('authentication.signIn.welcomeBack')}
            />
            {isTablet && <Image source={ICON.TAVI_RO_LOGO_TABLET} style={styles.logo} />}
          </View>
          <Input
            {...email.input}
            {...getEnterKeyProps(isComplete && submit, () => setFocus('password'))}
            label={t('authentication.common.email')}
            placeholder={t('authentication.common.placeholderEmail')}
            keyboardType="email-address"
            autoComplete="username"
            textContentType="username"
            autoCorrect={false}
            error={isError}
            onFocus={clearError}
          />
          <PasswordInput
            {...password.input}
            {...getEnterKeyProps(isComplete && submit)}
            label={t('authentication.common.password')}
            placeholder={t('authentication.common.placeholderPassword')}
            visibleButtonLabel={{
              show: t('authentication.common.show'),
              hide: t('authentication.common.hide'),
            }}
            autoComplete="current-password"
            textContentType="password"
            error={isError}
            errorMessage={t('error.wrongAuth')}
            onFocus={clearError}
          />
          <ForgotPasswordLink onPress={goToResetPassword} />
          <Button
            type={isComplete ? 'default' : 'disabled'}
            label={t('authentication.common.signIn')}
            // The loading overlay closes after a while. The button then shows that the request is
            // pending.
            loading={formState.isSubmitting && !isOverlayShown}
            onPress={submit}
          />
          <AlternativeSignIn leadIn="authentication.signIn.byLoginWay" />
          <SwitchFormLink
            question="authentication.signIn.doNotHaveAccount"
            answer="authentication.common.signUp"
            onPress={onSignUp}
          />
        </Form>
      </Background>
    </SafeAreaViewProvider>
  )
}

/** Minimum window height at which the form does not cover the mascot in the background. */
const MIN_HEIGHT_WITH_MASCOT = normalize(750)
/**
 * Extra picture height in a low phone window, added to the height of the window itself.
 */
const MASCOT_HEIGHT = normalize(140)

/**
 * The logo is positioned absolutely within the view around the greeting, so it takes no space and
 * the form stays the same height with or without it.
 */
const styles = StyleSheet.create({
  background: { flex: 1 },
  column: { justifyContent: 'center' },
  logo: {
    position: 'absolute',
    top: SPACING.SPACING_16,
    right: 0,
    width: normalize(72),
    height: normalize(72),
  },
})
