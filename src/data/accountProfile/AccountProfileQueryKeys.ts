export const AccountProfileQueryKeys = {
  /** The texts of the types come in the language that is asked for. */
  allAccountProfileTypes: (language: string) => ['allAccountProfileTypes', language] as const,
  getAccountProfileShared: (profileId: string) => ['getAccountProfileShared', profileId] as const,
}
