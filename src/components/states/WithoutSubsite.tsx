import { StyleSheet } from 'react-native'

import { useSubsiteListFailure } from '@/session/mall/subsiteListFailure'

import { LoadFailure } from './LoadFailure'
import { Skeleton } from './Skeleton'

/** Stands in for what needs a mall while the start looks for one, and says why where it has found none. */
export function WithoutSubsite() {
  const failure = useSubsiteListFailure()
  if (!failure) return <Skeleton loading title row={12} />
  return <LoadFailure {...failure} style={styles.failure} />
}

const styles = StyleSheet.create({
  // Some pages are black.
  failure: { flexGrow: 1, backgroundColor: '#fff' },
})
