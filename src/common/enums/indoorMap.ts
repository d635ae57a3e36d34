export enum FengmapViewMode {
  Search = 0,
  Navigate = 1,
}

export enum FengmapSelectTarget {
  Normal = 0,
  Start = 1,
  End = 2,
}

export enum FengmapNavigateStep {
  Select = 0,
  Done = 1,
  Navigate = 2,
}
