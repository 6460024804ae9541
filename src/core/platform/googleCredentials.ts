export interface GoogleCredentials {
  idToken: string
  /** The access token. */
  socialToken: string
  serverAuthCode: string
}
