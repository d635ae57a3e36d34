import type { Domain } from './mall'

export const captcha: Domain = (mall) => {
  mall.get('/NUBRA-MESSAGE/front/captcha/picture_captcha_rule', (context) => context.json({ enabled: false }))
}
