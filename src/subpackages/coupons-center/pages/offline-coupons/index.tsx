import { offlineCouponsPage } from '../../offline/offlineCouponsPage'

export default offlineCouponsPage({ isHistoryPage: false })
