/**
 * Builds the query keys for pins, separate for each view and each profile id.
 */
export const PinPageQueryKeys = {
  pinPagesByProfileId: (profileId: string) => ['pinPages', profileId] as const,
  getDashboardQuickPins: (profileId: string) => ['quickPins', profileId] as const,
  getEditQuickPins: (profileId: string) => ['editQuickPins', profileId] as const,
}
