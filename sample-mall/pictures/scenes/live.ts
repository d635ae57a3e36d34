import { box, disc, flat, glyph, picture, type Scenes, tone, words } from '../drawing'

/** The app lays it on the theme's colour. */
const status = (shape: string) => () =>
  picture(48, 48, glyph(shape, 2, 2, 44, { color: tone.white, width: 2.5 }))

/** Every live room has the same cover. The grid cuts its sides off. */
export const live: Scenes = {
  'live room default square': () =>
    picture(
      400,
      400,
      box(0, 0, 400, 400, { from: '#ffe9c9', to: '#f9bfae', angle: 90 }),
      disc(200, 205, 150, tone.white, 0.25),
      disc(200, 205, 108, tone.white, 0.4),
      flat('🎥', 115, 110, 170),
      flat('💖', 270, 92, 56, 14),
      flat('🛍️', 72, 218, 72, -12),
      words('澜枫直播', 200, 352, 36, { color: '#8a3b2a', weight: 700, align: 'middle', spacing: 6 }),
    ),
  'theme icon waiting': status('clock'),
  'theme icon playing': status('audio-lines'),
  'theme icon review': status('rotate-ccw'),
}
