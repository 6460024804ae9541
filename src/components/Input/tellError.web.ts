/** A browser reads the message by its place on the page, whoever drew it. */
export const tellError = (messageId: string, message: unknown) => ({
  'aria-invalid': true,
  'aria-describedby': message == null ? undefined : messageId,
})
