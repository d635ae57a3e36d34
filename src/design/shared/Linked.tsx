import type { ReactNode } from 'react'
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native'

import { CustomerServiceWrapper } from '@/features/mall/CustomerServiceWrapper'
import { type LinkParams, OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'

/** A link as the page designer saves it: one whose destination was never chosen has no parameters. */
export interface DesignedLink {
  type: string
  params?: LinkParams | null
}

/** Follows the link, where there is one. */
export async function followLink(link: DesignedLink | null | undefined) {
  if (link) await navigateToNamed(link.type, link.params ?? undefined)
}

interface Props {
  operator?: DesignedLink | null
  /** What a screen reader calls the link; the designer's own name for it unless given. */
  label?: string
  /** The link has been followed. */
  onFollow?: (operator: DesignedLink) => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Something that an operator can put a link on. Without one it is only there to be looked at. */
export function Linked({ operator, label, onFollow, style, children }: Props) {
  if (!operator) return <View style={style}>{children}</View>

  function follow(link: DesignedLink) {
    void followLink(link)
    onFollow?.(link)
  }

  const leadsNowhere = operator.type === OperatorType.None
  return (
    <CustomerServiceWrapper type={operator.type}>
      <Pressable
        role={leadsNowhere ? 'img' : 'link'}
        tabIndex={leadsNowhere ? -1 : 0}
        aria-label={label || String(operator.params?.name || '查看详情')}
        style={style}
        onPress={() => follow(operator)}
      >
        {children}
      </Pressable>
    </CustomerServiceWrapper>
  )
}
