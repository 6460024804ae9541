import type { en } from './en'
import type { vi } from './vi'

type Paths<Group> = {
  [Name in keyof Group & string]: Group[Name] extends string
    ? Name
    : `${Name}.${Paths<Group[Name]>}`
}[keyof Group & string]

/** The path of a text in the dictionaries, such as "toast.internal". */
export type TranslationKey = Paths<typeof en> | Paths<typeof vi>

/** The key of a label, or an empty text for a code that has none. */
export type LabelKey = TranslationKey | ''
