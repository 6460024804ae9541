/*
 * Connects each language with its dictionary; a language without one does not compile.
 */
import type { Language } from '@/core/constants/languages'
import { en } from './en'
import type { Dictionary } from './lookUpText'
import { vi } from './vi'

export const LOCALES: Record<Language, Dictionary> = { en, vi }
