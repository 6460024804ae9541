export const AccountProfileQueryKeys = {
  /** Contains the language, because the server translates the names of the profile types. */
  allAccountProfileTypes: (language: string) => ['allAccountProfileTypes', language] as const,
  getAccountProfileShared: (profileId: string) => ['getAccountProfileShared', profileId] as const,
}
