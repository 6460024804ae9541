import { sha256 } from '@/core/platform/digest'
import { signOutOfGoogle } from '@/core/platform/signIn/googleSignIn'
import { LoggerService } from '@/core/utils/logger'
import { DdpClient } from './ddp/DdpClient'
import { ServerError } from './ServerError'
import { type Login, readLogins, type SavedLogins, saveLogins } from './savedLogins'

/** The form in which a password travels. */
interface PasswordDigest {
  digest: string
  algorithm: 'sha-256'
}

interface FacebookLogin {
  facebookSignIn: true
  accessToken: string
  expirationTime: number
}

interface GoogleLogin {
  googleSignIn: true
  idToken: string
  accessToken: string
}

/** All that the sign-in with Apple gave, and where it ran. */
interface AppleLogin {
  methodName: 'native-apple' | 'web-apple'
  code: string | null
  [field: string]: unknown
}

interface SignUp {
  email: string
  password: string
  profile: { name: string }
}

/** Any other failure of a login is a passing one. */
const isRefusal = (error: unknown) => error instanceof ServerError && error.code === 403

/** The live connection, and the account that is logged in on it. */
class MeteorCore {
  /** For the hooks that read live records. */
  readonly client = new DdpClient(() => this.greet())

  private isRefused = false
  private onRefusal = () => {}
  private logins: SavedLogins = { ended: [] }
  private reading: Promise<void> | undefined
  private leaving = Promise.resolve()

  /** Stays connected to the address from now on; call the answer to stop. */
  async connect(address: string): Promise<() => void> {
    await this.readSavedLogins()
    return this.client.connect(address)
  }

  /** Calls a method of the server. It refuses in its own words. */
  call(method: string, ...params: unknown[]): Promise<unknown> {
    return this.client.call(method, ...params)
  }

  /** The id of the account that is logged in, whether or not the server can be reached. */
  async getUser(): Promise<string | undefined> {
    await this.readSavedLogins()
    return this.logins.current?.id
  }

  /** The login token of that account; a guest who has signed up goes on beside it. */
  getAuthToken(): string | undefined {
    return this.logins.current?.token
  }

  /** The listener hears that the server does not take the login up again, also when that was before. */
  listenRefusal(listener: () => void) {
    this.onRefusal = listener
    if (this.isRefused) listener()
  }

  loginWithPassword(email: string, password: string): Promise<Login> {
    return this.enter('login', { user: { email }, password: this.hashPassword(password) })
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
  signUpWithEmail(record: SignUp): Promise<Login> {
    return this.enter('createUser', {
      ...record,
      password: this.hashPassword(record.password),
    })
  }

  /**
   * The connection forgets the login at once. The server hears of it when the device has forgotten it, too:
   * it refuses the app's other tabs from then on, and they look there for the reason.
   */
  logout(forgotten = Promise.resolve()) {
    const { current, ended } = this.logins
    if (!current) return
    this.remember({ ended: [...ended, current.token] })
    this.leaving = forgotten.then(() => {
      this.call('logout').then(
        () => this.forget(current.token),
        () => undefined,
      )
    })
  }

  async forgotPassword(email: string): Promise<void> {
    await this.call('forgotPassword', { email })
  }

  async changePassword(oldPassword: string, newPassword: string): Promise<void> {
    await this.call(
      'changePassword',
      this.hashPassword(oldPassword),
      this.hashPassword(newPassword),
    )
  }

  hashPassword(password: string): PasswordDigest {
    return { digest: sha256(password), algorithm: 'sha-256' }
  }

  private async enter(method: 'login' | 'createUser', record: object): Promise<Login> {
    // A logout that comes after it would end the new login.
    await this.leaving
    const { id, token } = (await this.call(method, record)) as Login
    const current = { id, token }
    this.remember({ ...this.logins, current })
    return current
  }

  /**
   * Speaks first on a new connection, before anybody else's calls and subscriptions. A refused login
   * stays the device's until the user signs out or in.
   */
  private greet() {
    const { current, ended } = this.logins
    for (const token of ended) this.end(token)
    if (!current) return
    this.call('login', { resume: current.token }).catch((error) => {
      if (!isRefusal(error)) return
      this.isRefused = true
      this.onRefusal()
    })
  }

  /** Catches up on a sign-out that the server has not heard of. It ends the login that is in use. */
  private async end(token: string) {
    try {
      await Promise.all([this.call('login', { resume: token }), this.call('logout')])
    } catch (error) {
      if (!isRefusal(error)) return
    }
    this.forget(token)
  }

  private forget(ended: string) {
    this.remember({ ...this.logins, ended: this.logins.ended.filter((token) => token !== ended) })
  }

  private remember(logins: SavedLogins) {
    this.logins = logins
    saveLogins(logins)
  }

  private readSavedLogins(): Promise<void> {
    this.reading ??= readLogins().then((saved) => {
      this.logins = saved
    })
    return this.reading
  }
}

export const meteorCore = new MeteorCore()
