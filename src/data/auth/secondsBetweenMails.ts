/** For how long a person waits for a mail before another one can be asked for. */
export const SECONDS_BETWEEN_MAILS = 300
