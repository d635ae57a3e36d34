import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { describeSubsite } from '@/store/selectors'

export const trackParking = (serviceParkType: string) =>
  Sensors.track(SensorsEvent.ServiceParkClick, { userOrgname: describeSubsite().name, serviceParkType })
