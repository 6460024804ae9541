import { getLatestMails, type Mail } from '../server/mails/mails'

/**
 * Returns the link in the latest mail of a kind. Waits until there is one, because the app may still be requesting it.
 */
export async function waitForMailedLink(address: string, kind: Mail['kind']) {
  for (let attempt = 0; attempt < 600; attempt++) {
    const mail = getLatestMails().find(
      (candidate) => candidate.address === address && candidate.kind === kind,
    )
    if (mail) return mail.link
    await new Promise((resolve) => setTimeout(resolve, 100))
  }
  throw new Error(`No mail came to ${address}`)
}
