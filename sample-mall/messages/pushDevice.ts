import type { Domain } from '../wire'

export const pushDevice: Domain = (mall) => {
  mall.post('/WEB-API/front/jpush/devices/:registrationId', (context) => context.body(null, 204))
}
