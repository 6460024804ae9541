/** Returns props that mark a field as invalid and refer screen readers to the error message. */
export const getErrorProps = (messageId: string, message: unknown) => ({
  'aria-invalid': true,
  'aria-describedby': message == null ? undefined : messageId,
})
