/** Returns props that make screen readers announce a field's error. On phones, they read the hint. */
export const getErrorProps = (_messageId: string, message: unknown) => ({
  accessibilityHint: typeof message === 'string' ? message : undefined,
})
