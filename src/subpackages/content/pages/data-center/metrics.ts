import { DataIndexType } from '@/common/enums/content'
import {
  DataIndex,
  type NotesFans,
  type NotesOverview,
  type OverviewComparison,
  type OverviewCount,
  type OverviewRatio,
} from '@/services/content/creatorData'

export const metricNames: Record<DataIndexType, string> = {
  [DataIndexType.ViewUV]: '笔记浏览人数',
  [DataIndexType.ViewHomepageUV]: '主页浏览人数',
  [DataIndexType.ViewPV]: '笔记浏览次数',
  [DataIndexType.ViewHomepagePV]: '主页浏览次数',
  [DataIndexType.ViewDurationTime]: '笔记浏览时长',
  [DataIndexType.Like]: '点赞数',
  [DataIndexType.Collect]: '收藏数',
  [DataIndexType.Comment]: '评论数',
  [DataIndexType.Share]: '转发数',
  [DataIndexType.GuideSconsultant]: '点击咨询导购',
  [DataIndexType.NewFans]: '新增粉丝',
  [DataIndexType.AwayFans]: '流失粉丝',
  [DataIndexType.AllFans]: '总粉丝',
}

/** One figure, on the button that shows its trend. */
export interface TargetItem {
  type: DataIndexType
  count: number | string
  /** Against the period before. */
  change?: { ratio: string; ratioStatus: 'up' | 'down'; subhead?: string | null }
}

type Fields = [type: DataIndexType, count: OverviewCount, ratio: OverviewRatio, subhead?: OverviewComparison]

const groups: Partial<Record<DataIndex, Fields[]>> = {
  [DataIndex.Browse]: [
    [DataIndexType.ViewUV, 'viewUv', 'viewUvchainRatio', 'viewUvcompareDesc'],
    [DataIndexType.ViewHomepageUV, 'viewHomePageUv', 'viewHomePageUvchainRatio', 'viewHomePageUvcompareDesc'],
    [DataIndexType.ViewPV, 'viewPv', 'viewPvchainRatio', 'viewPvcompareDesc'],
    [DataIndexType.ViewHomepagePV, 'viewHomePagePv', 'viewHomePagePvchainRatio', 'viewHomePagePvcompareDesc'],
    [
      DataIndexType.ViewDurationTime,
      'viewDurationTimes',
      'viewDurationTimesChainRatio',
      'viewDurationTimesCompareDesc',
    ],
  ],
  [DataIndex.Interact]: [
    [DataIndexType.Like, 'likeCount', 'likeChainRatio', 'likeCompareDesc'],
    [DataIndexType.Collect, 'collectCount', 'collectChainRatio'],
    [DataIndexType.Comment, 'commentCount', 'commentChainRatio'],
    [DataIndexType.Share, 'shareCount', 'shareChainRatio'],
    [
      DataIndexType.GuideSconsultant,
      'guidesConsultants',
      'guidesConsultantChainRatio',
      'guidesConsultantCompareDesc',
    ],
  ],
}

const UNKNOWN = '--'

export const overviewTargets = (overview: NotesOverview | null | undefined, group: DataIndex) =>
  (groups[group] ?? []).map(([type, count, ratioField, subhead]): TargetItem => {
    const ratio = overview?.[ratioField]
    return {
      type,
      count: overview?.[count] ?? UNKNOWN,
      change: {
        ratio: ratio === null || ratio === undefined ? UNKNOWN : `${Math.abs(ratio)}%`,
        ratioStatus: Number(ratio) > 0 ? 'up' : 'down',
        subhead: subhead && overview?.[subhead],
      },
    }
  })

export const fansTargets = (fans?: NotesFans | null): TargetItem[] => [
  { type: DataIndexType.NewFans, count: fans?.newFans ?? UNKNOWN },
  { type: DataIndexType.AwayFans, count: fans?.awayFans ?? UNKNOWN },
  { type: DataIndexType.AllFans, count: fans?.allFans ?? UNKNOWN },
]
