import type { Topic } from '../../common/topic'

export const class2: readonly Topic[] = []
