/** Returns props that make screen readers announce the error of a field. */
export const getErrorProps = (messageId: string, message: unknown) => ({
  'aria-invalid': true,
  'aria-describedby': message == null ? undefined : messageId,
})
