/*
 * Keeps the opened shops in storage and mirrors them in loaded state, so the page changes at once
 * while the write goes on behind it.
 */
import { useLoad } from '@/components/hooks/useLoad'
import { captureException } from '@/services/errorReporter'
import type { MerchantItem } from '@/services/merchants/storeGuide'
import { $Storage, StorageKey } from '@/store/storage'

/**
 * Nothing stored yet reads as an empty list.
 */
const read = async () =>
  (await $Storage.get<{ guide?: MerchantItem[] }>(StorageKey.GuideSearchHistory, {})).guide ?? []

/** The shops that were opened from a search, in all malls, the oldest first. */
export function useSearchHistory(isWanted: boolean) {
  const { data = [], update } = useLoad(isWanted && read, [], captureException, { keep: true })

  function store(guide: MerchantItem[]) {
    update(() => guide)
    $Storage.set(StorageKey.GuideSearchHistory, { guide }).catch(captureException)
  }

  async function add({ subsiteId, tags, merchantId, merchantName }: MerchantItem) {
    // Read from storage rather than from `data`, which is empty until its load is done; storing
    // from that would wipe the earlier shops.
    const shops = await read()
    // A known shop keeps its place: opening 1 again leaves 1, 2 as it is.
    const isKnown = shops.some((shop) => shop.merchantId === merchantId)
    store(isKnown ? shops : [...shops, { subsiteId, tags, merchantId, merchantName }])
  }

  return { shops: data, add, clear: () => store([]) }
}
