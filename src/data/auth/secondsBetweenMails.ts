/** How long a user has to wait before requesting another email. */
export const SECONDS_BETWEEN_MAILS = 300
