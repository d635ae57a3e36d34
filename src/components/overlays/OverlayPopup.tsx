import type { ReactNode } from 'react'
import { View } from 'react-native'

import { useWindow } from '@/platform/window'

import { createLook } from '../look'
import { type AnimationOptions, Modal, type ModalProps } from './Modal'
import { SheetPanel } from './SheetPanel'

interface Props {
  isOpened?: boolean
  /** A sheet at the foot of the screen, a card in its middle, or a filter panel at its right. */
  overlayStyle: 'action-sheet' | 'model' | 'right-filter'
  actionSheetTitle?: string
  hideTitle?: boolean
  /** The popup's own close control, and the phone's Back. */
  onClose?: () => void
  /** A tap on the mask. Without it, the mask closes nothing. */
  onOverlayClick?: () => void
  enableThemeBackground?: boolean
  children?: ReactNode
}

interface Placement {
  animation: ModalProps['animation']
  animationOptions?: Partial<AnimationOptions>
  containerStyle?: ModalProps['containerStyle']
}

const placements: Record<Props['overlayStyle'], Placement> = {
  'action-sheet': { animation: 'slide', containerStyle: { justifyContent: 'flex-end' } },
  model: { animation: 'fade' },
  'right-filter': {
    animation: 'slide',
    animationOptions: { direction: 'horizontal' },
    containerStyle: { alignItems: 'flex-end' },
  },
}

/** Choices, filters and cards over the whole screen. Their owner opens and closes them. */
export function OverlayPopup({
  isOpened = false,
  overlayStyle,
  actionSheetTitle,
  hideTitle,
  onClose,
  onOverlayClick,
  enableThemeBackground,
  children,
}: Props) {
  const look = useLook()
  return (
    <Modal
      {...placements[overlayStyle]}
      visible={isOpened}
      label={actionSheetTitle}
      maskBgColor="rgba(0, 0, 0, 0.7)"
      onBack={onClose ?? onOverlayClick}
      onMaskClick={onOverlayClick}
    >
      {overlayStyle === 'model' && children}
      {overlayStyle === 'right-filter' && <FilterPanel>{children}</FilterPanel>}
      {overlayStyle === 'action-sheet' && (
        <SheetPanel
          title={actionSheetTitle}
          titleStyle={look.title}
          hideHeader={hideTitle}
          onClose={onClose}
          enableThemeBackground={enableThemeBackground}
        >
          {children}
        </SheetPanel>
      )}
    </Modal>
  )
}

function FilterPanel({ children }: { children?: ReactNode }) {
  const look = useLook()
  const { height, insets } = useWindow()
  return (
    <View style={[look.filter, { height, paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      {children}
    </View>
  )
}

const useLook = createLook({
  // An open keyboard takes some of its height.
  filter: { flexShrink: 1, width: 600, backgroundColor: '#fff' },
  title: { fontSize: 36 },
})
