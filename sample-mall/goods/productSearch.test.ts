import { createMall } from '../createMall'

interface Hit {
  product_id: number
  goods_id: string
  sales_price: { value: number }
}

const mall = createMall()

async function find(query: string): Promise<Hit[]> {
  const answer = await mall.request(`/NUBRA-SEARCH/public/products?per_page=999&${query}`)
  return (await answer.json()).result
}

test('goods are narrowed and sorted by what they cost now', async () => {
  const found = await find('sub_site_id=1&min_price=30&max_price=100&sort_type=4')
  const prices = found.map(({ sales_price }) => sales_price.value)
  expect(prices.length).toBeGreaterThan(10)
  expect(prices).toEqual(
    prices.filter((price) => price >= 30 && price <= 100).sort((one, other) => other - one),
  )
})

test("a search of all malls finds each product once, also another mall's", async () => {
  const all = (await find('sub_site_id=')).map(({ product_id }) => product_id)
  expect(new Set(all).size).toBe(all.length)
  expect(all).toContain(1017)
  expect((await find('sub_site_id=1')).map(({ product_id }) => product_id)).not.toContain(1017)
})
