// How long the local database takes in a browser: `npm run bench`.
import { mkdtemp, rm } from 'node:fs/promises'
import { availableParallelism, loadavg, tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'
import { chromium } from 'playwright-core'
import { findChromium } from './chromium.mjs'
import { installPackages } from './install.mjs'
import { runSteps } from './run.mjs'

const COUNTS = [1_000, 10_000, 100_000]
const STARTS = 9
const ROUNDS = 5

await installPackages()
const executablePath = await findChromium()
const folder = await mkdtemp(join(tmpdir(), 'tavi-ro-bench-'))
const bundle = join(folder, 'bench.js')
await runSteps([
  {
    title: 'Bundle',
    program: 'expo',
    args: [
      'export:embed',
      '--platform=web',
      '--dev=false',
      '--entry-file=bench/main.ts',
      `--bundle-output=${bundle}`,
    ],
    env: { CI: '1' },
  },
])

// A profile on the disk: a private one would keep the records in memory.
const browser = await chromium.launchPersistentContext(join(folder, 'profile'), {
  executablePath,
  args: ['--no-sandbox'],
})
await browser.route('**/*', (route) =>
  route.fulfill({ contentType: 'text/html', body: '<!doctype html>' }),
)

async function openPage() {
  const page = await browser.newPage()
  await page.goto('http://localhost/')
  await page.addScriptTag({ path: bundle })
  return page
}

/** Runs something in a page that has just been opened, as the app runs after a start. */
async function inNewPage(act, argument) {
  const page = await openPage()
  const result = await page.evaluate(act, argument)
  await page.close()
  return result
}

const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]

/** How long a page cannot answer a touch while it deals with all records. */
async function measureBlocks(count) {
  await inNewPage((count) => bench.fill(count), count)
  await wait(3_000)
  const [page, otherTab] = [await openPage(), await openPage()]
  const opening = await page.evaluate(() => blocks.open())
  await otherTab.evaluate(() => blocks.open())
  const hearing = otherTab.evaluate(() => blocks.hearOfHandOver())
  const handingOver = await page.evaluate(() => blocks.handOver())
  const times = { opening, handingOver, hearing: await hearing }
  await page.evaluate(() => blocks.changeAll())
  await Promise.all([page.close(), otherTab.close()])
  return {
    ...times,
    summingUp: await inNewPage(async () => {
      await blocks.open()
      return blocks.sumUp()
    }),
  }
}

const medianOf = (results) => (name) =>
  Number(median(results.map((times) => times[name])).toFixed(1))

const table = {}
const blockTable = {}
const scrollTable = {}
for (const count of COUNTS) {
  await inNewPage((count) => bench.fill(count), count)
  // The browser goes on tidying what it has written; a person's next start comes later.
  await wait(3_000)
  const starts = []
  for (let start = 0; start < STARTS; start++) starts.push(await inNewPage(() => bench.measure()))
  const of = medianOf(starts)
  table[count.toLocaleString('en')] = {
    open: of('open'),
    'history with sums': of('history'),
    'other filter': of('filter'),
    search: of('search'),
    'month by category': of('month'),
    'report of all time': of('report'),
    'report of another period': of('period'),
    'commit one': of('commit'),
    'add one, history again': of('refresh'),
  }

  const scrolls = []
  for (let round = 0; round < ROUNDS; round++) scrolls.push(await inNewPage(() => scrollHistory()))
  const scrollOf = medianOf(scrolls)
  scrollTable[count.toLocaleString('en')] = {
    'with a finger': scrollOf('slow'),
    'through all of them': scrollOf('fast'),
  }

  const rounds = []
  for (let round = 0; round < ROUNDS; round++) rounds.push(await measureBlocks(count))
  const blockOf = medianOf(rounds)
  blockTable[count.toLocaleString('en')] = {
    opening: blockOf('opening'),
    "handing a guest's records over": blockOf('handingOver'),
    'another tab does': blockOf('hearing'),
    'summing the log up': blockOf('summingUp'),
  }
}

const CHAT_LENGTH = 10_000
await inNewPage((messages) => chat.fill(messages), CHAT_LENGTH)
await wait(3_000)
const chats = []
for (let start = 0; start < STARTS; start++) chats.push(await inNewPage(() => chat.measure()))
const chatOf = medianOf(chats)

await browser.close()
await rm(folder, { recursive: true })

console.log(`\nMilliseconds by number of transactions, medians of ${STARTS} starts`)
console.table(table)
console.log(`\nLongest time without an answer to a touch, medians of ${ROUNDS} rounds`)
console.table(blockTable)
console.log(`\nThe same with a chat of ${CHAT_LENGTH.toLocaleString('en')} messages`)
console.table({
  'opening the app': chatOf('opening'),
  'recording by message': chatOf('recording'),
  'saving that': chatOf('saving'),
})
console.log(`\nLongest of 100 frames while the history scrolls, medians of ${ROUNDS} rounds`)
console.table(scrollTable)
const [load] = loadavg()
if (load > availableParallelism() / 2) {
  console.log(
    `Other programs kept the machine busy (load ${load.toFixed(0)}): alone it is quicker.`,
  )
}
