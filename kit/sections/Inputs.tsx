/*
 * Shows text fields, picker fields, a password and a note with hashtags. Six of the text fields
 * share one name, so typing in one changes them all, and the same text can be compared with a
 * limit, disabled and with errors. The search, the password and the note each have their own
 * state. The first empty field and the picker fields have no handlers.
 */
import { useState } from 'react'
import { Input } from '@/components/Input/Input'
import { ParsedInput } from '@/components/ParsedInput/ParsedInput'
import { PasswordInput } from '@/components/PasswordInput/PasswordInput'
import { PickerField } from '@/components/PickerField/PickerField'
import { useTranslate } from '@/core/translation/useTranslate'
import { Specimen } from '../Specimen'

export default function Inputs() {
  const { t } = useTranslate()
  // Has 20 characters, which exactly fills the field with `maxLength={20}`: it is shown whole,
  // with no room for another letter.
  const [name, setName] = useState('Nguyễn Thị Minh Khai')
  const [password, setPassword] = useState('Secret12!')
  // Starts empty, so the placeholder is visible until something is typed.
  const [search, setSearch] = useState('')
  // Both hashtags contain an underscore and accented letters, so the example covers more than
  // plain ASCII tags.
  const [note, setNote] = useState('Ăn trưa với cả nhà #gia_đình và đi chợ #thực_phẩm')
  // The fields spread this last, so its keys win over props of the same name written before it.
  // Clearing one field empties all six.
  const text = { value: name, onChangeText: setName, clearValue: () => setName('') }

  // The errors are set by hand and do not depend on what is typed, which is why an email error can
  // stand under a name. `error` and `errorMessage` are separate props: the third field sets only
  // the first, for an error without a text. The long message joins two translations with a full
  // stop, and the first of them receives the limits 8 and 16.
  return (
    <>
      <Specimen name="text, with a maximum length, disabled">
        <Input label={t('error.name')} {...text} />
        <Input label={t('error.name')} maxLength={20} {...text} />
        <Input label={t('error.name')} disabled {...text} />
      </Specimen>
      <Specimen name="empty, search">
        <Input placeholder={t('menu.userName')} />
        <Input
          type="search"
          leftIcon="search"
          placeholder={t('control.search')}
          value={search}
          onChangeText={setSearch}
          clearValue={() => setSearch('')}
        />
      </Specimen>
      <Specimen name="errors: one line, two lines, no message">
        <Input label={t('error.email')} error errorMessage={t('error.emailInvalid')} {...text} />
        <Input
          label={t('error.password')}
          error
          errorMessage={`${t('error.passwordLength', { minLength: 8, maxLength: 16 })}. ${t('error.notVietnamese')}`}
          {...text}
        />
        <Input label={t('error.email')} error {...text} />
      </Specimen>
      <Specimen name="fields that open a picker: a date, no member selected">
        <PickerField
          label={t('transactionCRUD.dateTransaction')}
          value="01/01/2027"
          icon="calendar"
        />
        <PickerField
          isRequire
          isPlaceholder
          label={t('transactionCRUD.sendTo')}
          value={t('transactionCRUD.selectRecipient')}
          icon="chevron_down"
          errorMessage={t('transactionCRUD.requiredSelectRecipient')}
        />
      </Specimen>
      <Specimen name="password">
        <PasswordInput
          label={t('error.password')}
          value={password}
          onChangeText={setPassword}
          visibleButtonLabel={{
            show: t('authentication.common.show'),
            hide: t('authentication.common.hide'),
          }}
        />
      </Specimen>
      <Specimen name="note with hashtags">
        <ParsedInput
          type="textarea"
          autoCapitalize="sentences"
          maxLength={200}
          value={note}
          onChangeText={setNote}
          clearValue={() => setNote('')}
        />
      </Specimen>
    </>
  )
}
