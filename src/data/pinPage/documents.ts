/*
 * Declares the GraphQL queries and mutations through which pins are read and changed on the
 * server. Two fragments set how much of a pin a query fetches: the full one serves code that opens
 * or compares pins, and the small one serves the editor's tiles. Each query lists its fragment in
 * the second argument of `graphql`, which gives the results their types.
 */
import { graphql } from '@/core/server/graphql'

/** The fields that the app needs to show and open a pin. */
const PIN_PAGE = graphql(`
  fragment pinPage on PinPage @_unmask {
    _id
    type
    title
    iconName
    color
    screen {
      name
      path
      params
    }
    filters {
      type
      codes
      from
      to
    }
    sort {
      type
      orderBy
      groupBy
    }
  }
`)

/** The fields that the app needs to list a pin in the editor. */
const PIN_CARD = graphql(`
  fragment pinCard on PinPage @_unmask {
    _id
    title
    iconName
    color
    type
    screen {
      name
    }
  }
`)

/**
 * Also used by `createServerPin` to look for a pin that an earlier attempt created, which needs
 * the screen, filters and sort order in full.
 */
export const GET_PIN_PAGES = graphql(
  `
    query getPinpages($accountProfileId: String) {
      getPinpages(accountProfileId: $accountProfileId) {
        ...pinPage
        userId
        createdAt
        modifiedAt
        isNew
      }
    }
  `,
  [PIN_PAGE],
)

/**
 * The types in `serverPin.ts` are derived from this result, so a field removed here also
 * disappears from `ServerPin`.
 */
export const DASHBOARD_QUICK_PINS = graphql(
  `
    query HomePagePinPages($accountProfileId: String!) {
      homePagePinPages(accountProfileId: $accountProfileId) {
        quickPins {
          ...pinPage
        }
      }
    }
  `,
  [PIN_PAGE],
)

/**
 * Has the same operation name as the query above but returns cards without filters, sort order or
 * screen parameters, so its pins cannot be opened or compared.
 */
export const DASHBOARD_EDIT_QUICK_PINS = graphql(
  `
    query HomePagePinPages($accountProfileId: String!) {
      homePagePinPages(accountProfileId: $accountProfileId) {
        additionalPins {
          ...pinCard
        }
        defaultPins {
          ...pinCard
        }
        quickPins {
          ...pinCard
        }
      }
    }
  `,
  [PIN_CARD],
)

/**
 * `createServerPin` takes the new pin's id from `_id`; `isSuccess` is not read there.
 */
export const CREATE_PIN_PAGE = graphql(`
  mutation createPinpage($pinpage: CreatePinpageInput) {
    createPinpage(pinpage: $pinpage) {
      _id
      isSuccess
    }
  }
`)

export const UPDATE_PIN_PAGE = graphql(`
  mutation updatePinpage($pinpage: UpdatePinpageInput) {
    updatePinpage(pinpage: $pinpage) {
      _id
      isSuccess
    }
  }
`)

export const REMOVE_PIN_PAGE = graphql(`
  mutation removePinpage($_id: String) {
    removePinpage(_id: $_id) {
      _id
      isSuccess
    }
  }
`)
