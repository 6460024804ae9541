/*
 * Lists, creates, changes and removes the pins of the caller. Listing needs only a readable
 * profile, so former members still see their pins, while every change needs an active membership.
 * Pins leave through toPin, which settles the language of the title. Updates merge the changes
 * into the stored pin and write the whole record back.
 */
import { type Account, getLanguage } from '../accounts/account.ts'
import { createRecordOnce } from '../base/createRecordOnce.ts'
import type { Extensions } from '../base/extensions.ts'
import { markAsDeleted, pickLatestFields } from '../base/fieldTimes.ts'
import { refuse } from '../base/refusal.ts'
import type { Input, Output } from '../base/schemaTypes.ts'
import { now } from '../base/time.ts'
import { requireReadableProfile, requireWritableProfile } from '../profiles/access.ts'
import { type Pin, pins } from './pins.ts'

/**
 * Searches by user as well as profile, so members of a shared profile do not see each other's
 * pins.
 */
const findPins = (caller: Account, accountProfileId: string | null | undefined) => {
  const profile = requireReadableProfile(caller, accountProfileId)
  return pins.find({ userId: caller._id, accountProfileId: profile._id })
}

/**
 * Custom pins keep the title as it was typed. Default pins hold one title per language, so a
 * Vietnamese reader gets "Thêm chi tiêu" where an English one gets "Add Expense".
 */
const toPin = (pin: Pin, reader: Account) =>
  ({
    ...pin,
    title: typeof pin.title === 'string' ? pin.title : pin.title[getLanguage(reader)],
  }) satisfies Output<'PinPage'>

/**
 * Returns a pin. Refuses the request if the pin belongs to another user, or if the user has left the profile.
 */
function requireOwnPin(caller: Account, id: string | null | undefined): Pin {
  const pin = pins.get(id) ?? refuse('Not found')
  if (pin.userId !== caller._id) refuse('Not allowed')
  requireWritableProfile(caller, pin.accountProfileId)
  return pin
}

export const pinOperations = {
  getPinpages: ({ accountProfileId }: { accountProfileId?: string | null }, caller: Account) =>
    findPins(caller, accountProfileId).map((pin) => toPin(pin, caller)),

  // Splits the pins into groups that do not overlap: a quick pin appears only among the quick
  // pins, whatever its type. Quick pins come in the order in which they were marked.
  homePagePinPages({ accountProfileId }: { accountProfileId: string }, caller: Account) {
    const all = findPins(caller, accountProfileId)
    const others = all.filter((pin) => pin.quickSince === null)
    const toPins = (of: Pin[]) => of.map((pin) => toPin(pin, caller))
    return {
      quickPins: toPins(
        all
          .filter((pin) => pin.quickSince !== null)
          .sort((one, other) => Number(one.quickSince) - Number(other.quickSince)),
      ),
      defaultPins: toPins(others.filter((pin) => pin.type === 'DEFAULT')),
      additionalPins: toPins(others.filter((pin) => pin.type === 'CUSTOM')),
    }
  },

  createPinpage(
    { pinpage }: { pinpage?: Input<'CreatePinpageInput'> | null },
    caller: Account,
    extensions: Extensions = {},
  ) {
    const profile = requireWritableProfile(caller, pinpage?.accountProfileId)
    const { title, iconName, color, screen, filters, sort } = pinpage ?? {}
    if (!title || !screen?.name) refuse('Bad request')
    const createdAt = now()
    // The id comes from createRecordOnce, so this function must use the one it is given and return
    // the pin that it stored.
    const create = (_id: string) => {
      const pin: Pin = {
        _id,
        accountProfileId: profile._id,
        userId: caller._id,
        type: 'CUSTOM',
        title,
        iconName: iconName ?? '',
        color: color ?? '',
        screen: { name: screen.name ?? '', path: screen.path ?? '', params: screen.params ?? '{}' },
        filters: filters ?? [],
        sort: sort ?? null,
        isNew: true,
        quickSince: null,
        createdAt,
        modifiedAt: createdAt,
      }
      pins.put(pin)
      return pin
    }
    const { _id } = createRecordOnce(pins, caller._id, extensions, create)
    return { _id, isSuccess: true }
  },

  updatePinpage(
    { pinpage }: { pinpage?: Input<'UpdatePinpageInput'> | null },
    caller: Account,
    extensions: Extensions = {},
  ) {
    // isNew is taken out here, so it skips pickLatestFields and applies whenever it is sent.
    const { _id, isNew, ...changes } = pinpage ?? {}
    const pin = requireOwnPin(caller, _id)
    const { title, isQuickPin, ...latest } = pickLatestFields('pin', pin._id, changes, extensions)
    // Marking a quick pin again keeps its first time, so it does not move to the end. With 1000
    // stored, true keeps 1000 and false gives null. If the field is missing, the value computed
    // here is ignored below.
    const quickSince = isQuickPin ? (pin.quickSince ?? now()) : null
    // An empty title keeps the old one, but an empty colour or icon name is stored. A new title on
    // a default pin replaces its translations with a single text.
    pins.put({
      ...pin,
      title: title || pin.title,
      iconName: latest.iconName ?? pin.iconName,
      color: latest.color ?? pin.color,
      filters: latest.filters ?? pin.filters,
      sort: latest.sort ?? pin.sort,
      isNew: isNew ?? pin.isNew,
      quickSince: isQuickPin == null ? pin.quickSince : quickSince,
      modifiedAt: now(),
    })
    return { _id: pin._id, isSuccess: true }
  },

  removePinpage({ _id }: { _id?: string | null }, caller: Account, extensions: Extensions = {}) {
    // The pin may already be deleted by another device, or by an earlier attempt of this request.
    if (!pins.get(_id)) return { _id, isSuccess: true }
    const pin = requireOwnPin(caller, _id)
    // Default pins can be changed by updatePinpage, but not removed.
    if (pin.type === 'DEFAULT') refuse('Not allowed')
    markAsDeleted(pin._id, extensions)
    pins.remove(pin)
    return { _id: pin._id, isSuccess: true }
  },
}
