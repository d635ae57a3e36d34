import type { ViewStyle } from 'react-native'

export enum RecommendedNotesListTabId {
  Recommendation,
  Follow,
  Brand,
}

export enum RecommendedNotesMode {
  /** Page after page, as the member scrolls. */
  Waterfall,
  Ordinary,
}

export enum RecommendedNotesLabelStyle {
  /** Over a bar. */
  StyleOne,
  /** In pills. */
  StyleTwo,
  /** Over a dot and a line. */
  StyleThree,
  /** Over a dot. */
  StyleFour,
}

export enum RecommendedNotesLabelPosition {
  Normal,
  ScrollTopping,
}

export interface TabEntity {
  label: string
  value: RecommendedNotesListTabId
  enabled?: boolean
}

export interface LabelSettings {
  type?: RecommendedNotesLabelStyle
  position?: RecommendedNotesLabelPosition
  /** Lengths are design pixels. */
  style?: { fontSize?: number; paddingTop?: number; paddingBottom?: number } & Pick<
    ViewStyle,
    'justifyContent'
  >
}

export const recommendationTab: TabEntity = {
  label: '推荐',
  value: RecommendedNotesListTabId.Recommendation,
  enabled: true,
}

export const usualTabs: TabEntity[] = [
  recommendationTab,
  { label: '关注', value: RecommendedNotesListTabId.Follow, enabled: true },
  { label: '品牌', value: RecommendedNotesListTabId.Brand, enabled: true },
]
