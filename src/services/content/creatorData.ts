import type { DataIndexType, TopsType } from '@/common/enums/content'

import { get, type Id, type PagedResult, type PageQuery } from '../client'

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

interface FigureQuery {
  memberId: Id
  metricDay: DateScope
  dataIndex: DataIndex
}

interface Figures {
  viewCount: number
  likeCount: number
  collectCount: number
  commentCount: number
  shareCount: number
}

export interface AnalysedNote extends Figures {
  noteId: Id
  contentType: string
  coverUrl: string
  title: string
}

interface RankedNote extends Figures {
  id: Id
  contentType: string
  rank: number
  title: string
  authorAvatar: string
}

export interface NoteRanking {
  myTops?: RankedNote[]
  merchantTops?: RankedNote[]
  weekPublishCount: number
}

export interface FansPortrait {
  genderDistribute: { name: string; value: number }[]
  ageDistribute: { name: string; value: number }[]
  provinceDistribute: { name: string; percent: number }[]
}

export const getNotesOverview = async (query: FigureQuery): Promise<unknown> =>
  (await get('/SHOW/front/creator_data/overview', query)).data

export const getNotesChart = async (
  query: FigureQuery & { metric: DataIndexType },
): Promise<{ date: string; value: number }[]> => (await get('/SHOW/front/creator_data/chart', query)).data

export const getNotesFans = async (
  query: FigureQuery,
): Promise<{ newFans: number; awayFans: number; allFans: number }> =>
  (await get('/SHOW/front/creator_data/fans', query)).data

export const getNotesFansPortrait = async (memberId: Id): Promise<FansPortrait> =>
  (await get('/SHOW/front/creator_data/fans/portrait', { memberId })).data

export const getNotesAnalysis = async (
  query: PageQuery & { memberId: Id; analyzeSort: AnalyzeSort },
): Promise<PagedResult<AnalysedNote>> => (await get('/SHOW/front/creator_data/notes', query)).data

export const getNotesTops = async (query: {
  memberId: Id
  subsiteId?: Id
  merchantId?: Id
  topsType: TopsType
}): Promise<NoteRanking> => (await get('/SHOW/front/creator_data/tops', query)).data
