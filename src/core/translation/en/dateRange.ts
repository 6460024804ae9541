/*
 * Puts the shared period names beside `label`, directly under "dateRange".
 */
import { periods } from './periods'

export const dateRange = {
  label: 'Choose date to view',
  ...periods,
}
