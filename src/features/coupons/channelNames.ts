import { ConsumeChannel } from '@/common/enums/coupon'

/** Where a coupon can be spent. The back end may name more channels. */
export const channelNames: Partial<Record<string, string>> = {
  [ConsumeChannel.Online]: '线上商城',
  [ConsumeChannel.Offline]: '线下到店核销',
  [ConsumeChannel.Parking]: '停车缴费',
  [ConsumeChannel.OnlineAndOffline]: '线上商城、线下到店核销',
}
