/**
 * Tells former members of a profile what they can still see.
 */
export const profileOverview = {
  descriptionRemovedLeavedProfile:
    'You can still view the past activities as well as any update related to you. However, you cannot make any changes nor view future ones.',
}
