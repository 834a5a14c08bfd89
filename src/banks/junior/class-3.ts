import type { Topic } from '../../common/topic'

export const class3: readonly Topic[] = []
