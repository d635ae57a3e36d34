import { useEffect } from 'react'

import { sleep } from '@/common/pure/promises'
import { formatUrlParams, searchParse } from '@/common/pure/queries'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { decodeOnce, type Params } from '@/platform/navigation/url'
import { captureException } from '@/services/errorReporter'
import { getQrCodeDetails } from '@/services/mall/codeStatistics'
import { getSubsites } from '@/services/mall/subsite'
import {
  chooseSubsiteAfterAll,
  forbbidenInitChangeSubsite,
  forbbidenInitWithClosestSubsite,
} from '@/session/mall/firstSubsite'
import { changeSubsite } from '@/session/mall/subsite'
import { getCurrentSubsite } from '@/store/selectors'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch } from '@/store/store'

/** The code in a scanned address, which the camera hands over as `q`. */
function readAddress(address = '') {
  try {
    return formatUrlParams(decodeURIComponent(address)).qr_code
  } catch {
    return undefined
  }
}

async function changeSubsites(subsiteId: string | number | undefined, delay: number) {
  if (!subsiteId) return
  const { data: subsites } = await getSubsites()
  const subsite = subsites.find(({ id }) => id === parseInt(String(subsiteId), 10))
  if (!subsite) return
  await sleep(delay)
  dispatch(changeSubsite(subsite))
}

/** Who scans a code in a mall sees that mall, wherever the last visit was. */
export async function loadQrCodeInfo({ q, qr_code }: Params, delay = 0) {
  // Chinese letters in it come encoded, and the call encodes them anew.
  const code = decodeOnce(readAddress(q) || qr_code || '')
  if (!code) return
  forbbidenInitWithClosestSubsite()
  forbbidenInitChangeSubsite()
  try {
    void $Storage.set(StorageKey.QrCode, code).catch(captureException)
    const { data } = await getQrCodeDetails(code)
    if (data.param) await changeSubsites(searchParse(data.param).subsiteId, delay)
  } catch (error) {
    captureException(error)
  }
  if (!getCurrentSubsite()) await dispatch(chooseSubsiteAfterAll())
}

export function useScannedCode() {
  const { params } = usePageInstance()
  useEffect(() => void loadQrCodeInfo(params), [params])
}
