import { sha256 } from '@/core/platform/digest'
import { signOutOfGoogle } from '@/core/platform/signIn/googleSignIn'
import { LoggerService } from '@/core/utils/logger'
import { DdpClient } from './ddp/DdpClient'
import { ServerError } from './ServerError'
import { type Login, readLogins, type SavedLogins, saveLogins } from './savedLogins'

/** A hashed password, as the server expects it. */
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

/** The result of signing in with Apple. `methodName` says whether it ran natively or on a web page. */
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

/** Whether the server has rejected a login. Other errors are temporary, such as a lost connection. */
const isLoginRejected = (error: unknown) => error instanceof ServerError && error.code === 403

/** The live connection and its login. */
class MeteorCore {
  /** Used by the hooks that read live records. */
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

  /** Returns the id of the logged-in account, also without a connection. */
  async getUser(): Promise<string | undefined> {
    await this.readSavedLogins()
    return this.logins.current?.id
  }

  /**
   * Returns the login token. After a guest has signed up, this is the new account's token, while the app still
   * uses the guest's.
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
   * If the server rejects the login, also signs out of Google. Otherwise the next attempt would use the same
   * account.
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

  /** Creates an account and logs in with it. */
  signUpWithEmail(record: SignUp): Promise<Login> {
    return this.logIn('createUser', {
      ...record,
      password: this.hashPassword(record.password),
    })
  }

  /**
   * Removes the login immediately, and ends it on the server after `stateSaved` resolves. The server then
   * rejects the app's other tabs, which read the saved state to find out that the user has signed out.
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
    // A logout that arrives later would end the new login.
    await this.pendingLogout
    const { id, token } = (await this.call(method, record)) as Login
    const current = { id, token }
    this.updateLogins({ ...this.logins, current })
    return current
  }

  /**
   * Logs in on a new connection, before other calls and subscriptions are sent. A rejected login is kept until
   * the user signs out or in.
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
   * Ends a login on the server after the user signed out offline. `logout` applies to the connection's login,
   * so log in first.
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
