import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import type { Id } from '@/services/client'

/** Opens the page of an activity. */
export const onActivityClick = ({ id }: { id: Id }) =>
  void navigateToNamed(OperatorType.Navigate, { target: 'member.mallActivityDetail', id })
