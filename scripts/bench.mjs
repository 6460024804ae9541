// Measures the local database and the chat in a browser: `npm run bench`.
import { mkdtemp, rm } from 'node:fs/promises'
import { availableParallelism, loadavg, tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'
import { chromium } from 'playwright-core'
import { findChromium } from './chromium.mjs'
import { installPackages } from './install.mjs'
import { runSteps } from './run.mjs'

/**
 * Each size is ten times the one before, which shows whether a time grows with the number of
 * records.
 */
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

// Use a profile on disk. A private window would keep the records in memory.
const browser = await chromium.launchPersistentContext(join(folder, 'profile'), {
  executablePath,
  args: ['--no-sandbox'],
})
// Answers each request with an empty page, so no web server is needed. The address still matters:
// pages of the same origin share their stored data, which lets one page fill the database and the
// next one measure it.
await browser.route('**/*', (route) =>
  route.fulfill({ contentType: 'text/html', body: '<!doctype html>' }),
)

async function openPage() {
  const page = await browser.newPage()
  await page.goto('http://localhost/')
  await page.addScriptTag({ path: bundle })
  return page
}

/** Runs a function in a new page, as if the app had just started. */
async function runInNewPage(action, argument) {
  const page = await openPage()
  const result = await page.evaluate(action, argument)
  await page.close()
  return result
}

/**
 * Sorts in place, which is harmless for the new array that createMedianReader passes. The index
 * suits odd counts: 9 values give index 4 and 5 give index 2. An even count would give the upper
 * of the two middle values.
 */
const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]

/** Measures how long the page cannot respond to a touch while it processes all records. */
async function measureBlocks(count) {
  await runInNewPage((count) => bench.fill(count), count)
  await wait(3_000)
  // Two tabs are open at the same time because a hand-over in one has to be noticed by the other.
  const [page, otherTab] = [await openPage(), await openPage()]
  const opening = await page.evaluate(() => blockingTimes.open())
  await otherTab.evaluate(() => blockingTimes.open())
  // Not awaited here: the other tab must already be listening when the hand-over starts. Awaiting
  // it at this point would hold up the very call that it waits for.
  const receiving = otherTab.evaluate(() => blockingTimes.receiveHandOver())
  const handingOver = await page.evaluate(() => blockingTimes.handOverGuest())
  const times = { opening, handingOver, receiving: await receiving }
  // Prepares the log for the compaction below. Both tabs are closed before that, so it is measured
  // with a single page open.
  await page.evaluate(() => blockingTimes.lengthenLog())
  await Promise.all([page.close(), otherTab.close()])
  return {
    ...times,
    compacting: await runInNewPage(async () => {
      // A new page starts without any state in memory, so the data must be opened before the log
      // can be compacted. This opening is not part of the returned time.
      await blockingTimes.open()
      return blockingTimes.compactLog()
    }),
  }
}

/**
 * Takes the results of several runs and returns a function that gives the median of one property.
 * Runs with an `open` of 12.34, 15 and 11 give 12.3. toFixed returns a string, and Number turns it
 * back so that the table shows a number. A name that the results lack makes toFixed throw.
 */
const createMedianReader = (results) => (name) =>
  Number(median(results.map((times) => times[name])).toFixed(1))

const table = {}
const blockTable = {}
const scrollTable = {}
for (const count of COUNTS) {
  await runInNewPage((count) => bench.fill(count), count)
  // The browser still writes data in the background, which would slow down the measurement.
  await wait(3_000)
  const starts = []
  // Runs follow one another instead of overlapping, as parallel pages would compete for the
  // processor and lengthen each other's times.
  for (let start = 0; start < STARTS; start++)
    starts.push(await runInNewPage(() => bench.measure()))
  const getStartMedian = createMedianReader(starts)
  // The row label is formatted, as in "10,000". The names passed to the reader must match the
  // properties that bench.measure returns.
  table[count.toLocaleString('en')] = {
    open: getStartMedian('open'),
    'history with sums': getStartMedian('history'),
    'other filter': getStartMedian('filter'),
    search: getStartMedian('search'),
    'month by category': getStartMedian('month'),
    'report of all time': getStartMedian('report'),
    'report of another period': getStartMedian('period'),
    'commit one': getStartMedian('commit'),
    'add one, history again': getStartMedian('refresh'),
  }

  const scrolls = []
  for (let round = 0; round < ROUNDS; round++)
    scrolls.push(await runInNewPage(() => scrollHistory()))
  const getScrollMedian = createMedianReader(scrolls)
  scrollTable[count.toLocaleString('en')] = {
    'with a finger': getScrollMedian('slow'),
    'through all of them': getScrollMedian('fast'),
  }

  const rounds = []
  // Each round fills the database again, waits, and opens its own pages, which makes this the
  // slowest part for each size.
  for (let round = 0; round < ROUNDS; round++) rounds.push(await measureBlocks(count))
  const getBlockMedian = createMedianReader(rounds)
  blockTable[count.toLocaleString('en')] = {
    opening: getBlockMedian('opening'),
    "handing over a guest's records": getBlockMedian('handingOver'),
    'receiving that in another tab': getBlockMedian('receiving'),
    'compacting the log': getBlockMedian('compacting'),
  }
}

const CHAT_LENGTH = 10_000
// The chat is filled once, after the last and largest set of transactions, and its starts then
// share that data.
await runInNewPage((messages) => chat.fill(messages), CHAT_LENGTH)
await wait(3_000)
const chats = []
for (let start = 0; start < STARTS; start++) chats.push(await runInNewPage(() => chat.measure()))
const getChatMedian = createMedianReader(chats)

// The browser has to be closed first, since its profile lies in the folder that is deleted next,
// together with the bundle.
await browser.close()
await rm(folder, { recursive: true })

console.log(`\nMilliseconds by number of transactions, medians of ${STARTS} starts`)
console.table(table)
console.log(`\nLongest time without a response to a touch, medians of ${ROUNDS} rounds`)
console.table(blockTable)
console.log(`\nThe same with a chat of ${CHAT_LENGTH.toLocaleString('en')} messages`)
console.table({
  'opening the app': getChatMedian('opening'),
  'recording by message': getChatMedian('recording'),
  'saving that': getChatMedian('saving'),
})
console.log(`\nLongest of 100 frames while the history scrolls, medians of ${ROUNDS} rounds`)
console.table(scrollTable)
const [load] = loadavg()
// Compares the average load of the last minute with half of the available processors: on a machine
// with 8, the note appears above a load of 4.
if (load > availableParallelism() / 2) {
  console.log(
    `Other programs kept the machine busy (load ${load.toFixed(0)}): it is faster on an idle machine.`,
  )
}
