import type { Topic } from '../../common/topic'

export const class5: readonly Topic[] = []
