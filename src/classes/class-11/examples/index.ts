import type { CardsByTopic } from '../../kit/examples'

export const examples: CardsByTopic = {}
