import type { Domain } from '../wire'
import { contentSearch } from './contentSearch'
import { contentUser } from './contentUser'
import { files } from './files'
import { live } from './live'
import { noteLike } from './noteLike'
import { noteLists } from './noteLists'
import { userFollow } from './userFollow'

export const contentCalls: Domain[] = [
  contentUser,
  files,
  live,
  noteLike,
  noteLists,
  contentSearch,
  userFollow,
]
