import { createElement, type FormEvent } from 'react'
import { ScrollView, View } from 'react-native'
import type { FormProps } from './Form'
import { FormFooter } from './FormFooter'
import { formStyles } from './formStyles'
import './autofillLook.web'

const stay = (event: FormEvent) => event.preventDefault()

/**
 * A real form, by which a password manager knows which fields belong together. The browser itself
 * keeps the focused one in sight.
 */
export function Form({ children, footer, style, onScroll }: FormProps) {
  return createElement(
    'form',
    { noValidate: true, onSubmit: stay, style: { display: 'contents' } },
    <View style={formStyles.screen}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={formStyles.content}
      >
        <View style={[formStyles.column, style]}>{children}</View>
      </ScrollView>
      {footer && <FormFooter>{footer}</FormFooter>}
    </View>,
  )
}
