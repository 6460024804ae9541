/**
 * Holds the heading of the congratulation, found as "congratulation.title".
 */
export const congratulation = {
  title: 'Congratulations!',
}
