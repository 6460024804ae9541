export const AccountProfileQueryKeys = {
  /** The server returns the texts of the types in this language. */
  allAccountProfileTypes: (language: string) => ['allAccountProfileTypes', language] as const,
  getAccountProfileShared: (profileId: string) => ['getAccountProfileShared', profileId] as const,
}
