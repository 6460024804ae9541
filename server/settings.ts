/** What differs between one start and another; each has an environment variable of its name. */
export interface Settings {
  port: number
  /** The address to listen on; anything but this machine's own lets others in. */
  host: string
  /** The database file, or ':memory:'. Servers on different ports have nothing in common. */
  data: string
  /** Where the app runs in a browser: the links in mails begin with it. */
  appUrl: string
  /** What every GraphQL request has to bring in its header `appSecret`. */
  appSecret: string
  /** A newer one than at the last start is announced to everybody. */
  appVersion: string
  /** Lets anyone sign in as any address through a made-up provider token. */
  devProviderLogin: boolean
  /** Fills an empty database with the sample world. */
  withWorld: boolean
}

const port = Number(process.env.PORT ?? 4321)

export const settings: Settings = {
  port,
  host: process.env.HOST ?? '127.0.0.1',
  data: process.env.DATA ?? `.cache/server/${port}.v4.sqlite`,
  appUrl: process.env.APP_URL ?? 'http://localhost:8081',
  appSecret: process.env.API_APP_SECRET ?? '',
  appVersion: process.env.APP_VERSION ?? process.env.npm_package_version ?? '',
  devProviderLogin: process.env.DEV_PROVIDER_LOGIN === '1',
  withWorld: true,
}
