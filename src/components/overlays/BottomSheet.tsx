import { StyleSheet } from 'react-native'

import { Modal, type ModalProps } from './Modal'
import { SheetPanel } from './SheetPanel'

interface Props extends ModalProps {
  title?: string
  /** The close button, the phone's Back, and pulling the sheet down. */
  onBack?: () => void
  hideHeader?: boolean
  /** In the simplicity look, the sheet is painted as the mall group's panels are. */
  enableThemeBackground?: boolean
}

/** Slides up from the foot of the screen. Its owner opens and closes it. */
export function BottomSheet({
  title,
  hideHeader,
  enableThemeBackground,
  containerStyle,
  children,
  ...modal
}: Props) {
  return (
    <Modal label={title} {...modal} containerStyle={[styles.foot, containerStyle]}>
      <SheetPanel
        title={title}
        hideHeader={hideHeader}
        onClose={modal.onBack ?? modal.onLeave}
        enableThemeBackground={enableThemeBackground}
      >
        {children}
      </SheetPanel>
    </Modal>
  )
}

const styles = StyleSheet.create({ foot: { justifyContent: 'flex-end' } })
