/*
 * Wraps the scrolling fields and the fixed footer in one form element, so that both belong to the
 * same form.
 */
import { createElement, type FormEvent } from 'react'
import { ScrollView, View } from 'react-native'
import type { FormProps } from './Form'
import { FormFooter } from './FormFooter'
import { formStyles } from './formStyles'
import './hideAutofillColor.web'

/**
 * By default, a browser loads the page again when a form is submitted.
 */
const preventReload = (event: FormEvent) => event.preventDefault()

/** Renders a `<form>` element. Password managers need it to recognise which fields belong together. */
export function Form({ children, footer, style, onScroll }: FormProps) {
  // With `display: contents`, the element has no box of its own, so the screen still fills the
  // form's parent.
  return createElement(
    'form',
    { noValidate: true, onSubmit: preventReload, style: { display: 'contents' } },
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
