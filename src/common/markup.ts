const references: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' }

/** A text as it stands in markup; nothing for none. */
export const escaped = (text: unknown): string => String(text ?? '').replace(/[&<>"']/g, sign => references[sign])
