import type { Domain } from '../wire'
import { contentUser } from './contentUser'
import { files } from './files'
import { live } from './live'
import { noteLike } from './noteLike'

export const contentCalls: Domain[] = [contentUser, files, live, noteLike]
