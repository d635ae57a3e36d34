import { useStore } from '@/store/store'

/** Draws the component anew when somebody logs in or out. */
export const useIsLoggedIn = () => useStore((state) => state.member.entity !== null)
