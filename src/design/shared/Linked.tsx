import type { ReactNode } from 'react'
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native'

import { CustomerServiceWrapper } from '@/features/mall/CustomerServiceWrapper'
import { type LinkOperator, OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'

interface Props {
  operator?: LinkOperator
  /** What a screen reader calls the link; the designer's own name for it unless given. */
  label?: string
  /** The link has been followed. */
  onFollow?: (operator: LinkOperator) => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Something that an operator can put a link on. Without one it is only there to be looked at. */
export function Linked({ operator, label, onFollow, style, children }: Props) {
  if (!operator) return <View style={style}>{children}</View>

  function follow(link: LinkOperator) {
    void navigateToNamed(link.type, link.params)
    onFollow?.(link)
  }

  const leadsNowhere = operator.type === OperatorType.None
  return (
    <CustomerServiceWrapper type={operator.type}>
      <Pressable
        role={leadsNowhere ? 'img' : 'link'}
        tabIndex={leadsNowhere ? -1 : 0}
        aria-label={label || String(operator.params.name || '查看详情')}
        style={style}
        onPress={() => follow(operator)}
      >
        {children}
      </Pressable>
    </CustomerServiceWrapper>
  )
}
