/*
 * Renders the app's history list in a real page and hands back a function that scrolls it and
 * times each frame. The list is mounted once, found in the document by its scrolling style, and
 * then reused for each scroll. The sections have to be taller than the 640-pixel box, because the
 * search waits until a list that overflows appears.
 */
import { registerRootComponent } from 'expo'
import { View } from 'react-native'
import { Provider } from 'react-redux'
import { SectionFlashList } from '@/components/SectionList/SectionFlashList'
import { configureCustomStore } from '@/core/store/configureCustomStore'
import type { TransactionSection } from '@/core/types/transaction'
import { type StoredTransaction, toTransaction } from '@/data/transaction/storedTransaction'
import { getTransactionCardHeight } from '@/feature/shared/TransactionCard/cardHeight'
import { TransactionCard } from '@/feature/shared/TransactionCard/TransactionCard'

/**
 * Used for the sizes given to the list and for the rendered header, which have to agree.
 */
const HEADER = 36
const SIZES = { header: HEADER, row: getTransactionCardHeight('PERSONAL', false) }

type Sections = readonly TransactionSection<StoredTransaction>[]

const HistoryList = ({ sections }: { sections: Sections }) => (
  <Provider store={configureCustomStore()}>
    <View style={{ height: 640 }}>
      <SectionFlashList
        sections={sections}
        sizes={SIZES}
        view=""
        getRows={({ transactions }) => transactions}
        getKey={({ groupId }) => String(groupId.date)}
        renderHeader={() => <View style={{ height: HEADER, backgroundColor: 'white' }} />}
        renderItem={(row) => (
          <TransactionCard.Personal key={row._id} transaction={toTransaction(row)} />
        )}
      />
    </View>
  </Provider>
)

const nextFrame = () => new Promise(requestAnimationFrame)

const findList = () =>
  [...document.querySelectorAll('div')].find(
    (box) => box.scrollHeight > box.clientHeight && getComputedStyle(box).overflowY === 'auto',
  )

/** Renders the transactions as the history does. Returns a function that scrolls the list. */
export async function renderHistoryList(sections: Sections) {
  // Expo mounts the app in the element with the id "root", so it has to exist before the
  // registration.
  document.body.append(Object.assign(document.createElement('div'), { id: 'root' }))
  registerRootComponent(() => <HistoryList sections={sections} />)
  let list: HTMLElement | undefined
  // The list is not in the document right after the registration, so this looks again after each
  // frame.
  while (!list) {
    await nextFrame()
    list = findList()
  }
  const scrollBox = list

  /** Scrolls down by `speed` pixels in each frame. Returns the duration of each frame. */
  return async (speed: number, frames: number) => {
    const times: number[] = []
    // Starts each run at the top. The extra frame keeps this jump out of the measured times.
    scrollBox.scrollTop = 0
    await nextFrame()
    for (let frame = 0; frame < frames; frame++) {
      // The clock starts before the scroll position changes, so the time includes the work that
      // scrolling causes up to the next frame.
      const start = performance.now()
      scrollBox.scrollTop += speed
      await nextFrame()
      times.push(performance.now() - start)
    }
    return { times, height: scrollBox.scrollHeight }
  }
}
