import { Fragment } from 'react'
import { Pressable, ScrollView, Text } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { getExpressCompanies } from '@/services/after-sale/afterSale'
import { saveAfterExpressCompany } from '@/session/after-sale/afterSale'
import type { ExpressCompany } from '@/store/records/afterSale'
import { dispatch } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { afterSalePage } from '../../shared/afterSalePage'

/** A company's code is its name in Latin letters. */
const initialOf = ({ code }: ExpressCompany) => /^[a-z]/i.exec(code ?? '')?.[0].toUpperCase() ?? '其他'

function ExpressCompanySelection() {
  const look = useLook()
  const {
    data: companies,
    loading,
    failed,
    error,
    reload,
  } = useLoad(async () => (await getExpressCompanies()).data)
  useLoadingIndicator(loading)
  const choose = useAction(({ id, name, code }: ExpressCompany) => {
    dispatch(saveAfterExpressCompany({ id, name, code }))
    navigateBackIncludeHome()
  })

  if (failed) return <LoadFailure error={error} onRetry={reload} />
  if (!companies) return null
  if (!companies.length)
    return <Empty picture={getImageUrlByGlobal('empty_%20invoice.png')} label="暂无快递公司" />
  return (
    <ScrollView contentContainerStyle={look.list}>
      {[...new Set(companies.map(initialOf))].sort().map((initial) => (
        <Fragment key={initial}>
          <Text role="heading" style={look.initial}>
            {initial}
          </Text>
          {drawRows(
            companies.filter((company) => initialOf(company) === initial),
            (company) => (
              <Pressable key={company.id} role="button" style={look.item} onPress={() => choose.run(company)}>
                <Text style={look.name}>{company.name}</Text>
              </Pressable>
            ),
          )}
        </Fragment>
      ))}
    </ScrollView>
  )
}

const useLook = createLook({
  list: { paddingBottom: 100 },
  initial: { paddingHorizontal: 32, fontSize: 36, lineHeight: 100, fontWeight: 500, color: '#999999' },
  item: { paddingHorizontal: 32, backgroundColor: '#fff' },
  name: { fontSize: 28, lineHeight: 88, color: '#000', borderBottomWidth: 1, borderBottomColor: '#E3E3E3' },
})

export default afterSalePage(ExpressCompanySelection)
