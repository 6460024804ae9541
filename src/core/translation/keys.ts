import type { en } from './en'
import type { vi } from './vi'

type Paths<Group> = {
  [Name in keyof Group & string]: Group[Name] extends string
    ? Name
    : `${Name}.${Paths<Group[Name]>}`
}[keyof Group & string]

/** Every text of the dictionaries by its dotted path, such as "toast.internal". */
export type TranslationKey = Paths<typeof en> | Paths<typeof vi>

/** What describes a code: the key of its name, or nothing for a code that has none. */
export type LabelKey = TranslationKey | ''
