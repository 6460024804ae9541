/**
 * Labels for the other profiles and for threads in the chat.
 */
export const chatProvider = {
  otherProfiles: 'Other profiles',
  thread: 'Thread',
}
