// Generates the types of the server's schema, which give the app's GraphQL documents their types: `npm run
// schema`.
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { minifyIntrospection, outputIntrospectionFile } from '@gql.tada/internal'
import { buildSchema, introspectionFromSchema } from 'graphql'
import { root } from './run.mjs'

const schema = buildSchema(readFileSync(join(root, 'server', 'schema.graphql'), 'utf8'))
const types = outputIntrospectionFile(minifyIntrospection(introspectionFromSchema(schema)), {
  fileType: '.d.ts',
  shouldPreprocess: true,
})
writeFileSync(join(root, 'src', 'core', 'server', 'schema.d.ts'), types)
