import { sha256 } from '@/core/platform/digest'
import { signOutOfGoogle } from '@/core/platform/signIn/googleSignIn'
import { LoggerService } from '@/core/utils/logger'
import { DdpClient } from './ddp/DdpClient'
import { ServerError } from './ServerError'
import { type Login, readLogins, type SavedLogins, saveLogins } from './savedLogins'

/** A hashed password in the format that the server expects. */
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

/**
 * The result of signing in with Apple. `methodName` tells whether the user signed in natively or on a web
 * page.
 */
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

/** Whether the server has rejected a login. All other errors, such as a lost connection, are temporary. */
const isLoginRejected = (error: unknown) => error instanceof ServerError && error.code === 403

/** The live connection and its login. */
class MeteorCore {
  /** For hooks that read live records, such as `useLiveCollection`. */
  readonly client = new DdpClient(() => this.restoreLogin())

  private isRejected = false
  private onRejected = () => {}
  private logins: SavedLogins = { ended: [] }
  private loadingLogins: Promise<void> | undefined
  private pendingLogout = Promise.resolve()

  /** Connects to the URL, and reconnects until the returned function is called. */
  async connect(address: string): Promise<() => void> {
    await this.readSavedLogins()
    return this.client.connect(address)
  }

  /** Calls a method on the server. Rejects with a `ServerError` if the server returns an error. */
  call(method: string, ...params: unknown[]): Promise<unknown> {
    return this.client.call(method, ...params)
  }

  /**
   * Returns the id of the logged-in account. Also works offline, because the login is saved on the device.
   */
  async getUser(): Promise<string | undefined> {
    await this.readSavedLogins()
    return this.logins.current?.id
  }

  /**
   * Returns the login token of the live connection. After a guest has signed up, this is the new account's
   * token, while the rest of the app still uses the guest's token.
   */
  getAuthToken(): string | undefined {
    return this.logins.current?.token
  }

  /** Calls the listener when the server rejects the saved login, or immediately if it already has. */
  onLoginRejected(listener: () => void) {
    this.onRejected = listener
    if (this.isRejected) listener()
  }

  loginWithPassword(email: string, password: string): Promise<Login> {
    return this.logIn('login', { user: { email }, password: this.hashPassword(password) })
  }

  loginWithFacebook(record: FacebookLogin): Promise<Login> {
    return this.logIn('login', record)
  }

  /**
   * Logs in with a Google account. If the server rejects it, also signs out of Google, so that the user can
   * choose another account in the next attempt.
   */
  async loginWithGoogle(record: GoogleLogin): Promise<Login> {
    try {
      return await this.logIn('login', record)
    } catch (error) {
      await signOutOfGoogle().catch(({ message }) =>
        LoggerService({ funcName: 'meteorCore.loginWithGoogle', text: message }),
      )
      throw error
    }
  }

  loginWithApple(record: AppleLogin): Promise<Login> {
    return this.logIn('login', record)
  }

  signUpWithEmail(record: SignUp): Promise<Login> {
    return this.logIn('createUser', {
      ...record,
      password: this.hashPassword(record.password),
    })
  }

  /**
   * Logs out on this device immediately, and on the server after `stateSaved` resolves. The server then
   * rejects the login of the app's other tabs. They read the saved state to find out that the user has signed
   * out.
   */
  logout(stateSaved = Promise.resolve()) {
    const { current, ended } = this.logins
    if (!current) return
    this.updateLogins({ ended: [...ended, current.token] })
    this.pendingLogout = stateSaved.then(() => {
      this.call('logout').then(
        () => this.removeEndedToken(current.token),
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

  private async logIn(method: 'login' | 'createUser', record: object): Promise<Login> {
    // Wait for a pending logout. If it arrived later, it would end the new login.
    await this.pendingLogout
    const { id, token } = (await this.call(method, record)) as Login
    const current = { id, token }
    this.updateLogins({ ...this.logins, current })
    return current
  }

  /**
   * Logs in again on a new connection, before other calls and subscriptions are sent. If the server rejects
   * the login, it stays saved until the user signs out or in.
   */
  private restoreLogin() {
    const { current, ended } = this.logins
    for (const token of ended) this.endLogin(token)
    if (!current) return
    this.call('login', { resume: current.token }).catch((error) => {
      if (!isLoginRejected(error)) return
      this.isRejected = true
      this.onRejected()
    })
  }

  /**
   * Ends a login on the server after the user signed out offline. The server's `logout` method ends the login
   * of the current connection, so this method first logs in with the token.
   */
  private async endLogin(token: string) {
    try {
      await Promise.all([this.call('login', { resume: token }), this.call('logout')])
    } catch (error) {
      if (!isLoginRejected(error)) return
    }
    this.removeEndedToken(token)
  }

  private removeEndedToken(ended: string) {
    this.updateLogins({
      ...this.logins,
      ended: this.logins.ended.filter((token) => token !== ended),
    })
  }

  private updateLogins(logins: SavedLogins) {
    this.logins = logins
    saveLogins(logins)
  }

  private readSavedLogins(): Promise<void> {
    this.loadingLogins ??= readLogins().then((saved) => {
      this.logins = saved
    })
    return this.loadingLogins
  }
}

export const meteorCore = new MeteorCore()
