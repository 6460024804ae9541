import { graphql } from '@/core/server/graphql'

export const GET_PIN_PAGES = graphql(`
  query getPinpages($accountProfileId: String) {
    getPinpages(accountProfileId: $accountProfileId) {
      _id
      userId
      createdAt
      modifiedAt
      screen {
        name
        path
        params
      }
      type
      title
      iconName
      color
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
      isNew
    }
  }
`)

export const DASHBOARD_QUICK_PINS = graphql(`
  query HomePagePinPages($accountProfileId: String!) {
    homePagePinPages(accountProfileId: $accountProfileId) {
      quickPins {
        _id
        screen {
          name
          path
          params
        }
        title
        iconName
        color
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
        type
      }
    }
  }
`)

export const DASHBOARD_EDIT_QUICK_PINS = graphql(`
  query HomePagePinPages($accountProfileId: String!) {
    homePagePinPages(accountProfileId: $accountProfileId) {
      additionalPins {
        _id
        title
        iconName
        color
        type
        screen {
          name
        }
      }
      defaultPins {
        _id
        title
        iconName
        color
        type
        screen {
          name
        }
      }
      quickPins {
        _id
        title
        iconName
        color
        type
        screen {
          name
        }
      }
    }
  }
`)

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
