interface Design {
  components?: {
    recruitDistributorAdv?: {
      title?: { image?: string | null } | null
      electronicProtocol?: { show?: string | null; image?: string | null; title?: string | null } | null
    } | null
  } | null
}

export interface Recruitment {
  bgImageUrl?: string
  /** What an applicant must agree to, where the mall asks for it. */
  agreement?: { protocolUrl: string; title: string }
}

/** Throws for a text that is no JSON. */
export function readRecruitment(config?: string | null): Recruitment {
  const design: Design | null = config ? JSON.parse(config) : null
  const { title, electronicProtocol: protocol } = design?.components?.recruitDistributorAdv ?? {}
  return {
    bgImageUrl: title?.image || undefined,
    agreement:
      protocol?.show === 'show'
        ? { protocolUrl: protocol.image ?? '', title: protocol.title ?? '' }
        : undefined,
  }
}
