/** The document of a designed page, as far as the page itself reads it. */
interface PageDocument<Tree, Bar, Share> {
  body?: { tree?: Tree; navigationBar?: Bar; share?: Share }
}

type Given<Document> = Document | null | undefined

const withoutNull = (_key: string, value: unknown) =>
  Array.isArray(value) ? value.filter((entry) => entry !== undefined) : (value ?? undefined)

/** Reads a document. What it gives as `null` is left out, so that the components' defaults stand in for it. */
export const parsePageDocument = <Document>(config?: string | null) =>
  JSON.parse(config || '{}', withoutNull) as Document

/** The root of the blocks that the operator designed. */
export const transformProtocol = <Tree>(document: Given<PageDocument<Tree, unknown, unknown>>) =>
  document?.body?.tree ?? null

/** How the page wants its navigation bar. */
export const getNavigationBarOptions = <Bar extends object>(
  document: Given<PageDocument<unknown, Bar, unknown>>,
): Partial<Bar> => document?.body?.navigationBar ?? {}

/** The title and picture of the page's share message, which lacks its address. */
export const getShareProtocol = <Share extends object>(
  document: Given<PageDocument<unknown, unknown, Share>>,
): Partial<Share> => document?.body?.share ?? {}
