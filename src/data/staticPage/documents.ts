/*
 * Defines the query that fetches the contents of one legal page.
 */
import { graphql } from '@/core/server/graphql'

export const GET_STATIC_PAGE = graphql(`
  query getStaticPageByName($params: GetStaticPageInput!) {
    getStaticPageByName(params: $params) {
      contents
    }
  }
`)
