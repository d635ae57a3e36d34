/** Sets the number on the app's icon; 0 takes it away. */
export async function setBadge(count: number) {
  const { setBadgeCountAsync } = await import('expo-notifications')
  await setBadgeCountAsync(count)
}
