import type { Domain } from '../wire'
import { contentSearch } from './contentSearch'
import { contentUser } from './contentUser'
import { creatorData } from './creatorData'
import { files } from './files'
import { live } from './live'
import { note } from './note'
import { noteComment } from './noteComment'
import { noteLike } from './noteLike'
import { noteLists } from './noteLists'
import { notePublishing } from './notePublishing'
import { place } from './place'
import { topic } from './topic'
import { userFollow } from './userFollow'

export const contentCalls: Domain[] = [
  contentUser,
  files,
  live,
  note,
  noteComment,
  noteLike,
  noteLists,
  contentSearch,
  userFollow,
  notePublishing,
  topic,
  place,
  creatorData,
]
