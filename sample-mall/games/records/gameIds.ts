/**
 * Fixes the ids of the seeded games, grouped by kind and keyed by the state each one shows. Ids
 * must differ across the groups too, because games of every kind go into one list, and draws and
 * chances are told apart by the game's id alone.
 */
export const wheelIds = {
  running: 1301,
  coming: 1302,
  ended: 1303,
  soldOut: 1304,
  levelBound: 1305,
  otherMall: 1306,
  thin: 1307,
}

export const scratchCardIds = {
  running: 1311,
  coming: 1312,
  ended: 1313,
  levelBound: 1314,
  otherMall: 1315,
  thin: 1316,
}

export const rainIds = { running: 1321, coming: 1322, ended: 1323, otherMall: 1324 }

export const redPackageIds = { running: 1331, ended: 1332, newMembers: 1333 }

/** The orders of other members whose red packages have been shared. */
export const sharedOrderNumbers = { running: 'HB2025001', ended: 'HB2025002', newMembers: 'HB2025003' }

/**
 * `long` has an overlong name, and `thin` has neither a look nor goods.
 */
export const blindBoxIds = {
  running: 1341,
  coming: 1342,
  ended: 1343,
  soldOut: 1344,
  otherMall: 1345,
  long: 1346,
  thin: 1347,
}

/** A box that 林夏 has paid for. */
export const blindBoxOrderId = 5391

export const slotMachineId = 1350

export const openBoxIds = {
  running: 1451,
  coming: 1452,
  ended: 1453,
  soldOut: 1454,
  excluded: 1455,
  otherMall: 1456,
  thin: 1457,
}

export const flipCardIds = {
  running: 1461,
  coming: 1462,
  ended: 1463,
  soldOut: 1464,
  levelBound: 1465,
  otherMall: 1466,
  thin: 1467,
}
