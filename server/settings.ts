/** The server's configuration. Environment variables set it, and tests override it. */
export interface Settings {
  port: number
  /** The address to listen on. With "0.0.0.0", other devices in the network can connect. */
  host: string
  /** The path of the database file, or ":memory:". By default, each port has its own file. */
  databasePath: string
  /** The URL at which the app runs in a browser. The links in mails begin with it. */
  appUrl: string
  /** GraphQL requests must send this value in the header `appSecret`. */
  appSecret: string
  /** If this is newer than at the last start, all users are notified. */
  appVersion: string
  /** Accepts the provider token "dev:<address>", which signs in as that address without any proof. */
  devProviderLogin: boolean
  /** Creates sample data if the database is empty. */
  withSampleData: boolean
}

const port = Number(process.env.PORT ?? 4321)

export const settings: Settings = {
  port,
  host: process.env.HOST ?? '127.0.0.1',
  databasePath: process.env.DATA ?? `.cache/server/${port}.v4.sqlite`,
  appUrl: process.env.APP_URL ?? 'http://localhost:8081',
  appSecret: process.env.API_APP_SECRET ?? '',
  appVersion: process.env.APP_VERSION ?? process.env.npm_package_version ?? '',
  devProviderLogin: process.env.DEV_PROVIDER_LOGIN === '1',
  withSampleData: true,
}
