import type { en } from './en'
import type { vi } from './vi'

type Paths<Group> = {
  [Name in keyof Group & string]: Group[Name] extends string
    ? Name
    : `${Name}.${Paths<Group[Name]>}`
}[keyof Group & string]

/** The path of a text in the dictionaries, such as "toast.internal". */
export type TranslationKey = Paths<typeof en> | Paths<typeof vi>

/** A translation key, or an empty string if there is no label. */
export type LabelKey = TranslationKey | ''
