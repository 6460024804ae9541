/** The server's configuration. Environment variables set it, and tests override it. */
export interface Settings {
  port: number
  /** The address to listen on. With "0.0.0.0", other devices in the network can connect. */
  host: string
  /** The path of the database file, or ":memory:". By default, each port has its own file. */
  databasePath: string
  /** The URL of the web version of the app. Links in mails start with it. */
  appUrl: string
  /** GraphQL requests must send this value in the header `appSecret`. */
  appSecret: string
  /** The latest version of the app. If it is newer than at the last start, the server notifies all users. */
  appVersion: string
  /** Lets developers sign in with a token such as "dev:an@example.com", without a real sign-in provider. */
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
