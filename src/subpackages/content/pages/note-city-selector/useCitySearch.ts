import { useEffect, useRef, useState } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { getFrontAddressDistrictsByName } from '@/services/content/place'

const PAUSE = 500

/** Searches the cities once the member has paused in typing. Until then the last finds stay. */
export function useCitySearch() {
  const [keyword, setKeyword] = useState('')
  const [asked, setAsked] = useState({ text: '', count: 0 })
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  const found = useLoad(
    asked.count > 0 && (async () => (await getFrontAddressDistrictsByName(asked.text)).data),
    [asked],
  )

  function search(text: string) {
    setKeyword(text)
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setAsked(({ count }) => ({ text, count: count + 1 })), PAUSE)
  }

  return {
    keyword,
    found,
    onInput: (text: string) => (text ? search(text) : setKeyword('')),
    onClear: () => search(''),
  }
}
