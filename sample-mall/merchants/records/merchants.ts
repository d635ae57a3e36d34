import { type SentId, withId } from '../../ids'
import { pictureOf } from '../../pictures/addresses'
import { refuse } from '../../wire'
import { type Shop, shops, type Trade } from './shops'

/** One counter in one mall. */
export interface Merchant {
  id: number
  subsiteId: number
  code: string
  name: string
  /** The counters of one brand share it. */
  brand: Brand
  type: 'SELF' | 'MERCHANT'
  floors: string[]
  isClosed: boolean
  trade?: Trade
  /** "L1-101" */
  place?: string
  logo?: string
  cover?: string
  introduction?: string
  phone?: string
  businessHours?: string
}

export interface Brand {
  id: number
  name: string
  logo: string
}

const allShops = Object.values(shops)

export const brands: Brand[] = allShops
  .filter((shop) => !shop.brand)
  .map(({ number, name }) => ({
    id: number,
    name,
    logo: pictureOf('logo', { name: name.split(/·| \d/)[0]! }),
  }))

export const merchantIdOf = (shop: Shop, subsiteId = 1) => subsiteId * 100 + shop.number

function openCounter(shop: Shop, subsiteId: number): Merchant {
  const { name, floors = [], trade, introduction, things } = shop
  const id = merchantIdOf(shop, subsiteId)
  const brand = brands.find((each) => each.name === (shop.brand ?? name))!
  return {
    id,
    subsiteId,
    code: `M${id}`,
    name,
    brand,
    type: shop.isSelfRun ? 'SELF' : 'MERCHANT',
    floors,
    isClosed: shop.isClosed ?? false,
    trade,
    introduction,
    ...(things && {
      place: `${floors[0]}-${id}`,
      logo: brand.logo,
      cover: pictureOf('photo', { things, width: 750, height: 420 }),
      phone: `0571-88002${id}`,
      businessHours: '10:00-22:00',
    }),
  }
}

export const merchants = allShops.flatMap((shop) => shop.subsiteIds.map((id) => openCounter(shop, id)))

/** From the lowest. */
export const floors = ['B1', 'L1', 'L2', 'L3', 'L4', 'L5']

export const merchantById = (id: SentId) => withId(merchants, id) ?? refuse(404, '店铺不存在', 404)

/** Those that are open. */
export const merchantsOf = (subsiteId: number) =>
  merchants.filter((merchant) => merchant.subsiteId === subsiteId && !merchant.isClosed)
