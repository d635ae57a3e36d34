/*
 * Keeps members' addresses in one in-memory list that starts with the seeds below. addressesOf
 * hands out the stored objects in a new, sorted array, so sorting leaves the store alone while a
 * change to an address reaches it. Callers look an address up first and pass that same object to
 * makeDefault or removeAddress, since both compare by identity.
 */
import { countFrom, type SentId, withId } from '../../ids'
import { regionPathOf } from '../../mall/region'
import { memberIds } from '../../member/memberIds'
import { refuse } from '../../wire'

export interface Address {
  id: number
  memberId: number
  name: string
  mobile: string
  /** From the province down. */
  region: { id: number; name: string }[]
  address: string
  isDefault: boolean
  /** Its region has been redrawn: it can only be deleted. */
  usable: boolean
  addressTag?: 'HOME' | 'OFFICE'
}

export const addressIds = { home: 1, office: 2, outOfRange: 3, long: 4, unusable: 5 }

/**
 * What is given in more wins, as it is spread last. A region without a path leaves an empty list.
 */
const seed = (id: number, name: string, regionId: number, address: string, more: Partial<Address> = {}) => ({
  id,
  memberId: memberIds.linXia,
  name,
  mobile: '13800000001',
  region: regionPathOf(regionId) ?? [],
  address,
  isDefault: false,
  usable: true,
  ...more,
})

// prettier-ignore
let addresses: Address[] = [
  seed(addressIds.home, '林夏', 330106, '文三路 128 号 6 幢 502 室', { isDefault: true, addressTag: 'HOME' }),
  seed(addressIds.office, '林夏', 330108, '江南大道 588 号恒鑫大厦 12 层', { addressTag: 'OFFICE' }),
  seed(addressIds.outOfRange, '林建国', 320508, '平江路 36 号', { mobile: '13912345678' }),
  seed(addressIds.long, '欧阳慕容雪见转林夏收', 310106, '南京西路 1788 弄 静安国际花园二期 18 号楼 2 单元 3201 室（请放东门快递柜）'),
  seed(addressIds.unusable, '林夏', 0, '下城区朝晖六区 21 幢', { usable: false }),
]

/**
 * The seeds hold ids 1 to 5, so new ids stay clear of them.
 */
const nextAddressId = countFrom(101)

/** The default one first. */
export const addressesOf = (memberId: number) =>
  addresses
    .filter((each) => each.memberId === memberId)
    .sort((one, other) => Number(other.isDefault) - Number(one.isDefault))

export const addressOf = (memberId: number, id: SentId) =>
  withId(addressesOf(memberId), id) ?? refuse(15102, '地址不存在', 404)

/**
 * Setting every flag of the member in one pass leaves one default at most. Given a copy, it would
 * clear them all.
 */
export function makeDefault(address: Address) {
  for (const each of addressesOf(address.memberId)) each.isDefault = each === address
}

export function addAddress(fields: Omit<Address, 'id' | 'usable' | 'isDefault'>) {
  const address = { ...fields, id: nextAddressId(), usable: true, isDefault: false }
  addresses.push(address)
  return address
}

export function removeAddress(address: Address) {
  addresses = addresses.filter((other) => other !== address)
}
