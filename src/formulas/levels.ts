// The signs that stand above or below the line, and what they are on it.

export const raised = '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁽⁾ⁱⁿᵃᵇᵈᵏᵐʲʳˣʸᵘᵛᵀ'
const belowRaised = '0123456789+−()inabdkmjrxyuvT'
export const lowered = '₀₁₂₃₄₅₆₇₈₉₊₋₌ₐₓₕₖₘₙₚᵢᵣᵧⱼ\u{1d4b8}'
const aboveLowered = '0123456789+−=axhkmnpiryjc'

/** Puts signs of one set in place of their partners in the other; what has none stays. */
function exchange(from: string, to: string) {
  const others = [...to]
  const partners = new Map([...from].map((sign, place) => [sign, others[place]]))
  return (text: string): string => text.replace(/./gu, sign => partners.get(sign) ?? sign)
}

/** "10" as an exponent. */
export const raise = exchange(belowRaised, raised)
/** "10" as an index. */
export const lower = exchange(aboveLowered, lowered)
/** An exponent or an index as the text that it is. */
export const onLine = exchange(raised + lowered, belowRaised + aboveLowered)
