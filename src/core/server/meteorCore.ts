import { sha256 } from '@/core/platform/digest'
import { signOutOfGoogle } from '@/core/platform/googleSignIn'
import { LoggerService } from '@/core/utils/logger'
import { DdpClient } from './ddp/DdpClient'
import { ServerError } from './ServerError'
import { type Login, readLogin, saveLogin } from './savedLogin'

/** The form in which a password travels. */
export interface PasswordDigest {
  digest: string
  algorithm: 'sha-256'
}

export interface FacebookLogin {
  facebookSignIn: true
  accessToken: string
  expirationTime: number
}

export interface GoogleLogin {
  googleSignIn: true
  idToken: string
  accessToken: string
}

/** All that the sign-in with Apple gave, and where it ran. */
export interface AppleLogin {
  methodName: 'native-apple' | 'web-apple'
  code: string | null
  [field: string]: unknown
}

export interface SignUp {
  email: string
  password: string
  profile: { name: string }
}

/** The live connection, and the account that is logged in on it. */
class MeteorCore {
  /** For the hooks that read live records. */
  readonly client = new DdpClient(() => this.resume())

  private login: Login | undefined
  private reading: Promise<void> | undefined

  async connect(address: string) {
    await this.readSavedLogin()
    this.client.connect(address)
  }

  /** Calls a method of the server. It refuses in its own words. */
  call(method: string, ...params: unknown[]): Promise<unknown> {
    return this.client.call(method, ...params)
  }

  /** The id of the account that is logged in, whether or not the server can be reached. */
  async getUser(): Promise<string | undefined> {
    await this.readSavedLogin()
    return this.login?.id
  }

  getAuthToken(): string | undefined {
    return this.login?.token
  }

  async loginWithPassword(email: string, password: string): Promise<Login> {
    return this.enter('login', { user: { email }, password: await this.hashPassword(password) })
  }

  loginWithFacebook(record: FacebookLogin): Promise<Login> {
    return this.enter('login', record)
  }

  /** After a refusal the device is signed out of Google too, or the next try takes the same account. */
  async loginWithGoogle(record: GoogleLogin): Promise<Login> {
    try {
      return await this.enter('login', record)
    } catch (error) {
      await signOutOfGoogle().catch(({ message }) =>
        LoggerService({ funcName: 'meteorCore.loginWithGoogle', text: message }),
      )
      throw error
    }
  }

  loginWithApple(record: AppleLogin): Promise<Login> {
    return this.enter('login', record)
  }

  /** Makes the account and leaves it logged in. */
  async signUpWithEmail(record: SignUp): Promise<Login> {
    return this.enter('createUser', {
      ...record,
      password: await this.hashPassword(record.password),
    })
  }

  /** The device forgets the login at once, whether or not the server hears of it. */
  logout() {
    if (!this.login) return
    this.remember(undefined)
    this.call('logout').catch(() => undefined)
  }

  async forgotPassword(email: string): Promise<void> {
    await this.call('forgotPassword', { email })
  }

  async changePassword(oldPassword: string, newPassword: string): Promise<void> {
    await this.call(
      'changePassword',
      await this.hashPassword(oldPassword),
      await this.hashPassword(newPassword),
    )
  }

  async hashPassword(password: string): Promise<PasswordDigest> {
    return { digest: await sha256(password), algorithm: 'sha-256' }
  }

  private async enter(method: 'login' | 'createUser', record: object): Promise<Login> {
    const { id, token } = (await this.call(method, record)) as Login
    const login = { id, token }
    this.remember(login)
    return login
  }

  /** Takes the login up again on a new connection. */
  private resume() {
    const { login } = this
    if (!login) return
    this.call('login', { resume: login.token }).catch((error) => {
      const isEnded = error instanceof ServerError && error.code === 403
      if (isEnded && this.login === login) this.remember(undefined)
    })
  }

  private remember(login: Login | undefined) {
    this.login = login
    saveLogin(login)
  }

  private readSavedLogin(): Promise<void> {
    this.reading ??= readLogin().then((saved) => {
      this.login ??= saved
    })
    return this.reading
  }
}

export const meteorCore = new MeteorCore()
