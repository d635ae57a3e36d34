import type { ImageContentFit } from 'expo-image'

/** How a picture fills its box, in React Native's words. */
export type ResizeMode = 'cover' | 'contain' | 'stretch' | 'center'

export const contentFits: Record<ResizeMode, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
}
