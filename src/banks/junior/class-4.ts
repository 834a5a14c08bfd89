import type { Topic } from '../../common/topic'

export const class4: readonly Topic[] = []
