/**
 * Labels for the tutorials, including the message for a search without a match.
 */
export const tutorial = {
  tutorials: 'Tutorials',
  tutorial: 'Tutorial',
  steps: 'Steps',
  message: 'Your search did not match any tutorials.',
  common: 'Common features',
  personal: 'Personal profile',
  family: 'Family profile',
  group: 'Group profile',
}
