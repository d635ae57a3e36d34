import { View } from 'react-native'

import { Button } from '@/components/inputs/Button'
import { createLook } from '@/components/look'
import { SheetPanel } from '@/components/overlays/SheetPanel'
import { type RichTextNode, RichTextWebView } from '@/components/richText/RichTextWebView'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

/** Markup, as a text or as a tree. */
export type CouponInstructions = string | RichTextNode[] | null | undefined

interface Props {
  description: CouponInstructions
  onClose: () => void
}

/** The rules of a coupon. */
export function DescriptionBottomSheet({ description, onClose }: Props) {
  const look = useLook()
  return (
    <SheetPanel title="使用规则" enableThemeBackground onClose={onClose}>
      <View style={look.body}>
        <ScrollArea style={look.rules}>
          <RichTextWebView nodes={description} />
        </ScrollArea>
        <Button type="primary" onClick={onClose}>
          我知道了
        </Button>
      </View>
    </SheetPanel>
  )
}

const useLook = createLook({
  body: {
    minHeight: 460,
    flexShrink: 1,
    padding: 32,
    paddingBottom: 20,
    gap: 24,
    justifyContent: 'space-between',
  },
  // A web view that is wholly cut off is never laid out, and would not tell its height.
  rules: { minHeight: 304, maxHeight: 800, flexGrow: 0 },
})
