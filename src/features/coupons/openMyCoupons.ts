import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'

export const openMyCoupons = () => void navigateToNamed(OperatorType.Navigate, { target: 'service.coupon' })
