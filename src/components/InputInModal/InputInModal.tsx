import { yupResolver } from '@hookform/resolvers/yup'
import { type Ref, useImperativeHandle } from 'react'
import { useController, useForm } from 'react-hook-form'
import { object } from 'yup'
import { Input } from '@/components/Input/Input'
import { ValidationSchemas } from '@/components/validation/ValidationSchemas'
import { useTranslate } from '@/core/translation/useTranslate'

export interface InputInModalHandle {
  /** Validates the text. If it is valid, calls `onValue` and then `onDone`. Otherwise, shows the error. */
  handleSubmit: (onValue: (value: string) => void, onDone: () => void) => void
}

interface InputInModalProps {
  inputValue: string
  placeholderText?: string
  /** Called when the user presses Enter. */
  onSubmitEditing?: () => void
  ref?: Ref<InputInModalHandle>
}

const resolver = yupResolver(object({ inputValue: ValidationSchemas.name() }))

/** A text field inside a dialog. The dialog calls `handleSubmit` through `ref` when the user confirms. */
export function InputInModal({
  inputValue,
  placeholderText,
  onSubmitEditing,
  ref,
}: InputInModalProps) {
  const { t } = useTranslate()
  const { control, handleSubmit, setValue } = useForm({
    defaultValues: { inputValue },
    mode: 'onChange',
    resolver,
  })
  const { field, fieldState, formState } = useController({ control, name: 'inputValue' })
  const isErrorShown = fieldState.invalid && (fieldState.isTouched || formState.isSubmitted)

  useImperativeHandle(ref, () => ({
    handleSubmit: (onValue, onDone) => {
      handleSubmit((values) => {
        onValue(values.inputValue)
        onDone()
      })()
    },
  }))

  return (
    <Input
      value={field.value}
      maxLength={100}
      placeholder={placeholderText ?? t('menu.userName')}
      error={isErrorShown}
      errorMessage={isErrorShown ? fieldState.error?.message : ''}
      clearValue={() => setValue('inputValue', '', { shouldValidate: true })}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
      onSubmitEditing={onSubmitEditing}
    />
  )
}
