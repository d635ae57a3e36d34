/*
 * Shows a line with the number of people still missing from the linked group and a button to
 * invite friends. The state of the group comes from useLinkedGroup; sharing is left to the caller,
 * who gets the group's id.
 */
import { Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import type { Id } from '@/services/client'

import type { Shown } from '../useProduct'
import { useLinkedGroup } from './useLinkedGroup'

/** Who is in the linked group already can ask friends to fill it. */
export function GroupInvitation({ shown, onShare }: { shown: Shown; onShare: (groupBuyingId: Id) => void }) {
  const look = useLook()
  const { id, isOpen, hasJoined, missing } = useLinkedGroup(shown)
  // All three must hold: a linked group, still open, with the member in it. The test of id also
  // narrows its type for onShare.
  if (!id || !isOpen || !hasJoined) return null
  return (
    <View style={look.row}>
      <Text style={look.text}>您已在团中，还差{missing}人成团</Text>
      <ThemeButton style={look.button} onPress={() => onShare(id)}>
        邀请好友
      </ThemeButton>
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 20, paddingHorizontal: 32 },
  text: { flex: 1, fontSize: 26, color: '#333' },
  button: { minHeight: 56, paddingHorizontal: 24, fontSize: 24 },
})
