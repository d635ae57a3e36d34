import { useState } from 'react'

import { usePagedList } from '@/components/hooks/usePagedList'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getAddressesBykeywords, getAddressesPlaceAround, type Place } from '@/services/content/place'
import { Events } from '@/store/events'

import { type ChosenCity, useChosen } from '../../components/pickers/noteChoices'

const PER_PAGE = 20

/** The places around the member, or those that a word finds. In a city of the member's choice there is only the search. */
export function usePlaces() {
  const { longitude, latitude } = usePageQuery<'/subpackages/content/pages/note-location/index'>()
  const [keywords, setKeywords] = useState('')
  const [positionCity, setPositionCity] = useState<ChosenCity>({ cityId: '', cityName: '' })
  const [chosenCity, setChosenCity] = useState<ChosenCity>()
  // What the last word has found stays in sight until the next one is answered.
  const [lastFound, setLastFound] = useState<Place[]>([])
  const city = chosenCity ?? positionCity
  const hasNearby = !!longitude && !!latitude && !chosenCity

  useChosen(Events.NoteCityChange, (chosen) => {
    setChosenCity(chosen)
    setKeywords('')
    setLastFound([])
  })

  const nearby = usePagedList(
    hasNearby &&
      (async (page) => {
        const position = { longitude: Number(longitude), latitude: Number(latitude) }
        const { data } = await getAddressesPlaceAround({ page, perPage: PER_PAGE, ...position })
        const first = data.result[0]
        if (first) setPositionCity({ cityId: first.cityAdCode ?? '', cityName: first.cityName ?? '' })
        return data
      }),
  )
  const found = usePagedList(
    keywords !== '' &&
      (async (page) =>
        (await getAddressesBykeywords({ page, perPage: PER_PAGE, city: city.cityId, keywords })).data),
    [keywords, city.cityId],
  )

  const searched = found.loading ? { ...found, rows: lastFound } : found

  function search(text: string) {
    setLastFound(searched.rows)
    setKeywords(text)
  }

  const places = keywords ? searched : hasNearby ? nearby : undefined
  return { keywords, search, city, positionCityName: positionCity.cityName, places }
}
