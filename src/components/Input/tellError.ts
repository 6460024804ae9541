/** What a field says of its error to who hears the screen. A phone reads the text itself after the field. */
export const tellError = (_messageId: string, message: unknown) => ({
  accessibilityHint: typeof message === 'string' ? message : undefined,
})
