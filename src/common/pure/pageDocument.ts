/** The document of a designed page, as far as the page itself reads it. */
interface PageDocument<Tree, Bar, Share> {
  body?: { tree?: Tree; navigationBar?: Bar; share?: Share }
}

type Given<Document> = Document | null | undefined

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
