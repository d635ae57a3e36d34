import { TitleBook } from '../../titles/TitleBook'
import { withInvoicePage } from '../../withInvoicePage'

const InvoiceTitleList = () => (
  <TitleBook companyHeading="发票抬头-企业单位" personalHeading="发票抬头-个人/非企业单位" />
)

export default withInvoicePage(InvoiceTitleList)
