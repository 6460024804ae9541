/**
 * Returns props that make screen readers announce the error of a field. On phones, the error is the field's
 * hint.
 */
export const getErrorProps = (_messageId: string, message: unknown) => ({
  accessibilityHint: typeof message === 'string' ? message : undefined,
})
