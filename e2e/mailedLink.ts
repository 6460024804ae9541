import { latestMails, type Mail } from '../server/mails/mails'

/** The link of the newest mail of a kind, which the app may still be asking for. */
export async function mailedLink(address: string, kind: Mail['kind']) {
  for (let attempt = 0; attempt < 600; attempt++) {
    const mail = latestMails().find((sent) => sent.address === address && sent.kind === kind)
    if (mail) return mail.link
    await new Promise((resolve) => setTimeout(resolve, 100))
  }
  throw new Error(`No mail came to ${address}`)
}
