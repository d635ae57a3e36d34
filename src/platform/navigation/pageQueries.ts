/**
 * The values that the address of each page takes. A page declares its own, beside itself:
 *
 *     declare module '@/platform/navigation/pageQueries' {
 *       interface PageQueries {
 *         '/subpackages/trade-result/index': { orderId: Id; hideComment?: boolean }
 *       }
 *     }
 *
 * From then on, a `pageUrl` with a wrong or missing value does not compile, and neither does a page that reads one.
 */
// eslint-disable-next-line typescript/no-empty-object-type
export interface PageQueries {}

export type PageRoute = keyof PageQueries
