export const PinPageQueryKeys = {
  pinPagesByProfileId: (profileId: string) => ['pinPages', profileId] as const,
}
