import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'

import { createLook } from '../look'

export enum LoadingStatusEnum {
  More = 'more',
  Loading = 'loading',
  NoMore = 'noMore',
}

interface Props {
  status?: LoadingStatusEnum
  /** A tap on "查看更多". */
  onClick?: () => void
  loadingText?: string
  moreText?: string
  noMoreText?: string
  moreBtnStyle?: StyleProp<ViewStyle>
  noMoreTextStyle?: StyleProp<TextStyle>
}

/** The foot of a list that comes page by page. */
export function LoadMore({
  status = LoadingStatusEnum.More,
  onClick,
  loadingText = '加载中',
  moreText = '查看更多',
  noMoreText = '没有更多',
  moreBtnStyle,
  noMoreTextStyle,
}: Props) {
  const look = useLook()
  return (
    <View style={[look.foot, moreBtnStyle]} aria-live="polite">
      {status === LoadingStatusEnum.More ? (
        <Text role="button" style={look.more} onPress={onClick}>
          {moreText}
        </Text>
      ) : (
        <Text style={[look.tip, noMoreTextStyle]}>
          {status === LoadingStatusEnum.Loading ? loadingText : noMoreText}
        </Text>
      )}
    </View>
  )
}

const useLook = createLook({
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: 80,
    overflow: 'hidden',
  },
  more: { flex: 1, fontSize: 30, lineHeight: 80, textAlign: 'center' },
  tip: { fontSize: 30, color: '#666', textAlign: 'center' },
})
