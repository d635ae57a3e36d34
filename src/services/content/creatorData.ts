import type { DataIndexType, TopsType } from '@/common/enums/content'

import { get, getList, getRecord, type Id, type PagedResult, type PageQuery } from '../client'

export enum AnalyzeSort {
  ViewDesc = 'VIEW_DESC',
  PublishTimeDesc = 'PUBLISH_TIME_DESC',
}

export enum DataIndex {
  Browse = 'BROWSE',
  Interact = 'INTERACT',
  Fans = 'FANS',
}

export enum DateScope {
  Recent7Date = 'RECENT7_DATE',
  Recent30Date = 'RECENT30_DATE',
}

export interface FigureQuery {
  memberId: Id
  metricDay: DateScope
  dataIndex: DataIndex
}

export interface NoteFigures {
  viewCount?: number | null
  likeCount?: number | null
  collectCount?: number | null
  commentCount?: number | null
  shareCount?: number | null
}

export interface NoteAnalysisItem extends NoteFigures {
  noteId: Id
  contentType: string
  coverUrl?: string | null
  title?: string | null
}

export interface NoteTopsItem extends NoteFigures {
  id: Id
  contentType: string
  rank: number | null
  title?: string | null
  authorAvatar?: string | null
}

export interface NoteRanking {
  myTops?: NoteTopsItem[] | null
  merchantTops?: NoteTopsItem[] | null
  weekPublishCount?: number | null
}

type BrowsingFigure = 'viewUv' | 'viewHomePageUv' | 'viewPv' | 'viewHomePagePv'

export type OverviewCount =
  | BrowsingFigure
  | 'viewDurationTimes'
  | `${'like' | 'collect' | 'comment' | 'share'}Count`
  | 'guidesConsultants'

/** In percent, against the period before. The back end spells those of browsing with a small "c". */
export type OverviewRatio =
  | `${BrowsingFigure}chainRatio`
  | `${'viewDurationTimes' | 'like' | 'collect' | 'comment' | 'share' | 'guidesConsultant'}ChainRatio`

export type OverviewComparison =
  | `${BrowsingFigure}compareDesc`
  | `${'viewDurationTimes' | 'like' | 'guidesConsultant'}CompareDesc`

export type NotesOverview = Partial<
  Record<OverviewCount, number | string | null> &
    Record<OverviewRatio, number | null> &
    Record<OverviewComparison, string | null>
>

export interface NotesChartPoint {
  date: string | null
  value: number | null
}

export type NotesFans = Partial<Record<'newFans' | 'awayFans' | 'allFans', number | null>>

export interface FanGroup {
  name: string | null
  value: number | null
}

export interface NotesFansPortrait {
  genderDistribute?: FanGroup[] | null
  ageDistribute?: FanGroup[] | null
  provinceDistribute?: { name: string | null; percent: number | null }[] | null
}

export const getNotesOverview = async (query: FigureQuery): Promise<NotesOverview> =>
  (await getRecord('/SHOW/front/creator_data/overview', query)).data

export const getNotesChart = async (
  query: FigureQuery & { metric: DataIndexType },
): Promise<NotesChartPoint[]> => (await getList('/SHOW/front/creator_data/chart', query)).data

export const getNotesFans = async (query: FigureQuery): Promise<NotesFans> =>
  (await getRecord('/SHOW/front/creator_data/fans', query)).data

export const getNotesFansPortrait = async (memberId: Id): Promise<NotesFansPortrait> =>
  (await getRecord('/SHOW/front/creator_data/fans/portrait', { memberId })).data

export const getNotesAnalysis = async (
  query: PageQuery & { memberId: Id; analyzeSort: AnalyzeSort },
): Promise<PagedResult<NoteAnalysisItem>> => (await get('/SHOW/front/creator_data/notes', query)).data

export const getNotesTops = async (query: {
  memberId: Id
  subsiteId?: Id
  merchantId?: Id
  topsType: TopsType
}): Promise<NoteRanking> => (await getRecord('/SHOW/front/creator_data/tops', query)).data
