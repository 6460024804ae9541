/*
 * Defines the exchange rate query, whose currency code is optional.
 */
import { graphql } from '@/core/server/graphql'

export const GET_EXCHANGE_RATE_LIST = graphql(`
  query getCurrencies($code: String) {
    getCurrencies(code: $code) {
      code
      value
    }
  }
`)
