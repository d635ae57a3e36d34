import { ScrollVideoNotesSceneType as Scene } from '@/common/enums/content'
import type { Answer, Id, PagedResult } from '@/services/client'
import { getRecommendedVideoNoteIds } from '@/services/content/noteRecommendation'
import { getMerchantNoteList } from '@/services/merchants/merchant'

import { isUserHomeScene, userHomeLists } from '../../components/userHomeLists'

type Listed = { contentType: string; id?: Id; noteId?: Id }

/** What a list leaves in its page's record before it opens a video. */
export interface StartRecord {
  sceneType?: Scene
  /** All that it has loaded, with the picture notes. */
  noteList?: Listed[]
  params?: Omit<Parameters<typeof getMerchantNoteList>[0], 'page' | 'pageSize'>
  memberId?: Id
  page?: number
  perPage?: number
  totalPage?: number
}

/** The videos that a feed starts with, and the list that it goes on through. */
export interface VideoSource {
  ids: string[]
  /** The last page of the list that `ids` hold. */
  page: number
  hasMore: boolean
  request: (page: number) => Promise<{ ids: string[]; totalPage: number }>
}

const PER_PAGE = 10

const videoIdsOf = (notes: Listed[] | null | undefined, key: List['key']) =>
  (notes ?? []).filter(({ contentType }) => contentType === 'VIDEO').map((note) => String(note[key]))

interface List {
  /** What its rows call their note's id. */
  key: 'id' | 'noteId'
  ask: (page: number) => Answer<PagedResult<Listed>>
}

function listOf({ sceneType, params, memberId = '', perPage = PER_PAGE }: StartRecord): List | undefined {
  if (sceneType === Scene.MerchantNotes && params)
    return {
      key: 'noteId',
      ask: (page) => getMerchantNoteList({ ...params, page, pageSize: perPage }),
    }
  if (isUserHomeScene(sceneType))
    return { key: 'id', ask: (page) => userHomeLists[sceneType](memberId, { page, perPage }) }
  return undefined
}

const recommendedAfter = (openedId: string): VideoSource => ({
  ids: [openedId],
  page: 0,
  hasMore: true,
  async request(page) {
    const { data } = await getRecommendedVideoNoteIds({
      page,
      count: PER_PAGE,
      autoReset: true,
      showTop: true,
      recommendSwitch: true,
      contentType: 'VIDEO',
      sessionName: 'single_video',
    })
    return {
      ids: data.result.map(String).filter((id) => id !== openedId),
      totalPage: data.totalPage ?? 0,
    }
  },
})

export function videoSourceOf(openedId: string, record: StartRecord): VideoSource {
  const list = listOf(record)
  const ids = list ? videoIdsOf(record.noteList, list.key) : []
  // A record without the note was left by another list of the same page.
  if (!list || !ids.includes(openedId)) return recommendedAfter(openedId)
  const { page = 1, totalPage = 0 } = record
  return {
    ids,
    page,
    hasMore: page < totalPage,
    async request(next) {
      const { data } = await list.ask(next)
      return { ids: videoIdsOf(data.result, list.key), totalPage: data.totalPage ?? 0 }
    },
  }
}
