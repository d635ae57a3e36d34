/** A browser fetches the latest scripts with every start. */
export const syncHotUpdate = async () => undefined

export const noteBusy = () => undefined

export const getHotUpdateLabel = async () => ''
