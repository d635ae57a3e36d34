import type { Domain } from '../wire'
import { browseActivity } from './browseActivity'

export const campaignsCalls: Domain[] = [browseActivity]
