import { useEffect } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

/**
 * Lets iPhones speak a message that appears. They know no live region, which the message needs besides for the others.
 * A sheet that closes at the same time moves the screen reader's focus, and must not cut the message off.
 */
export function useAnnouncement(message: string | undefined) {
  useEffect(() => {
    if (Platform.OS === 'ios' && message)
      AccessibilityInfo.announceForAccessibilityWithOptions(message, { priority: 'high' })
  }, [message])
}
