import { type Answer, inQuiet, post } from '../client'

/** Tells under which name the push service reaches this phone, so that the member's messages come to it. */
export const postJPushDevices = (registrationId: string): Answer =>
  post('/WEB-API/front/jpush/devices/{registrationId}', undefined, { registrationId }, inQuiet)
