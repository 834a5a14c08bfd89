import { heading } from '../common/text'
import { functions } from './atoms'
import { lower, raise } from './levels'

// The banks keep their wording, even where a sentence that serves every number says "1 mangoes". It is fixed letter for
// letter: a seed must give the same question again, and close choices, drawings and worked examples find a question or a
// formula by its words. So it is mended here, when it is shown or printed. A rule that serves one topic names it.

/** Those that the banks write with blanks around them. */
const raised = '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻ⁿᵃᵇᵏᵐʳˣ'
const lowered = '₀₁₂₃₄₅₆₇₈₉₊₋₌ₐₓₕₖₘₙₚᵢᵣⱼ'
/** What a blank slipped in before: a bar or an index, an exponent (but not the ⁵ of "and ⁵C₂"), a closing mark. */
const afterGap = [`[\u0304${lowered}]`, `[${raised}]+(?![A-Z${raised}])`, '[),⌋]|\\.(?= [A-Z(]|$)']
const gaps = new RegExp(` (?=${afterGap.join('|')})`, 'g')
/** As in "dᵢ =xᵢ −a"; a sign that is to stand free has a blank on both sides. */
const gapsBehindIndex = new RegExp(`([${lowered}â]) (?=[=−][^ ])`, 'g')

const placeValues = 'thousand|hundred|ten|one|tenth|hundredth'
const things =
  'block|bottle|bundle|day|group|hour|mango|page number|quarter-turn|sack|shape|square|stage|stick|sweet|ticket|triangle'
const oneOfMany = new RegExp(
  `(^|[^\\d.,/])(1 (?:${placeValues}|(?:loose |separate |single |circle |rectangle |square |triangle )?(?:${things})))e?s\\b`,
  'g',
)

/** Answers that end like sentences beside others that don't, by their beginnings. */
const sentences =
  'Both are equal|Measure them|Two corresponding|For every y|Find dy/dx from F|The function is s|Write px|Split the int|Express the int|There is no f|Maximise Z=3'

/** What the banks say wrongly, and what a teacher says. */
const wording: readonly (readonly [said: RegExp, better: string])[] = [
  [/\bon 1 separate shapes, each a (\w+)\. How many corners are there altogether\?/g, 'on 1 $1. How many are there?'], // g3-flat
  [oneOfMany, '$1$2'], // 1 mangoes
  [/\b(1 [a-z ]+)\(s\)/g, '$1'],
  [/([a-z]{3})\(s\)/g, '$1s'], // 3 day(s)
  [/\bThere are (?=1 [a-z])/g, 'There is '],
  [/\bdo (?=1 triangle have)/g, 'does '], // br1-shapes-position
  [/\bAnother 1 get\b/g, 'Another 1 gets'], // g1-add
  [/\b1 more were\b/g, '1 more was'], // g2-add-carry
  [/\bOf these, 1 are\b/g, 'Of these, 1 is'],
  [/\b((?!1 )\d+ (?:cube|packet|ticket))(?=$|\n| {3}| is )/g, '$1s'],
  [/\b0 (?=loose tickets|groups of ten)/g, 'no '], // g1-tens, g3-hundreds
  [/( 1 बंडल) और 0 खुले टिकट हैं/g, '$1 है और कोई खुला टिकट नहीं है'],
  [/ और 0 खुले टिकट हैं/g, ' हैं और कोई खुला टिकट नहीं है'],
  [/ और दस-दस बोरियों के 0 समूह/g, ''],
  [/\b1 पूरे और/g, '1 पूरा और'], // g5-improper
  [/\ba (?=8|1[18]\b|m×)/g, 'an '], // g3-quarter: a 8-metre rope; a capital one may be a point
  [/\b2th\b/g, '2nd'], // n9-gp
  [/\b3th\b/g, '3rd'],
  [/(\d) %/g, '$1%'], // g7-profit
  [/^माध्यिका$/, 'माध्यक'], // the name of n7-median, whose questions say so
  [/ \/(?=\d)/g, '/'], // n8-tax: Rate /100
  [/(^|[^\d□☆] )□ (?=\d)/g, '$1□'], // n7-place-puzzle: □ 2 is a two-digit number
  [/ × (?:x\^|\(x की घात )(\d+)\)?/g, 'x^$1'], // n9-degree: 2 × x^3
  [/\(([\dx]+) की घात ([\dk□]+)\)(?! की)/g, '$1^$2'], // 4 × (10 की घात k)
  [/([\dx)]) (?:की घात|to the power) (−?[\dk□]+)/g, '$1^$2'],
  [new RegExp(`((?:^|“|[A-D]\\. |Claim: )(?:${sentences})[^.”\n]*)\\.(?=$|\n| {3}| —|”| is )`, 'g'), '$1'],
]

/** The same for labels and rules of formulas, which few texts hold. */
const formulaWording: typeof wording = [
  [/(λa|a=\(p,q,s\)) magnitude/g, 'Magnitude of $1'],
  [/([AV]=\S+) to (d[AV]\/dt)/g, '$2 for $1'],
  [/(t=g\(x\)) then (∫\S+dx)/g, '$2 with $1'],
  [/(f is \w+|P\(E\)=0\.3) then (.+?(?:f\(x\)dx|dt]|\u0304\)))/g, '$2 when $1'],
  [/A,B criterion of independence/g, 'Condition for A and B to be independent'],
  [/x,y (Non-neg\S+ condition) if there are (two production quantities)/g, '$1 for $2 x and y'],
  [/[Gg]radient m, point/g, 'Line with slope m through'],
  [/[Tt]wo points (?=, x₁≠)/g, 'Line through two points'],
  [/, Both (square matrices of) same/g, ' for $1 the same'],
  [/between curves on f/g, 'between the curves when f'],
  [
    /If the external volume .+ substance is/g,
    'Volume left when a cavity of volume W is taken out of a solid of volume V',
  ],
  [/Elevation diff/g, 'Height diff'],
  [/from L and (?:elevation angle|angle of elevation)/g, 'from the line of sight L and the angle of elevation'],
  [/roots in D/g, 'roots when D'],
  [/of sector, arc/g, 'of a sector with arc'],
  [/Focal distance in hyperbola c/g, 'Distance c from the centre to a focus of a hyperbola'],
  [/(of kA) of (n×n matrix)/g, '$1 for an $2 A'],
  [/(nit vector) of (?:the )?direction (?:of )?/g, '$1 in the direction of '],
  [/for (\w+ternally) dividing PQ into/g, 'of the point that divides PQ $1 in the ratio'],
  [/from position vector a,b of two points/g, 'through two points with position vectors a and b'],
  [/First (part in p:q:r = Total ×) p/g, 'Third $1 r'], // n8-many-ratio asks for it
  [/Area on (f\(x\) ≥ 0) =/g, 'If $1, area ='],
  [/(x=f\(t\), y=g\(t\)) in /g, 'For $1: '],
  [/limit is present/g, 'limit exists'],
  [/(Aₘₓₙ and Bₙₓₚ) have AB of size/g, 'For $1, AB has the size'],
  [/(\(dx\/dt\)) to time dependent x/g, '$1 when x depends on the time t'],
  [/WHEN/g, 'when'], // g11-limits
  [/The value k\/99 for .+ number k/g, 'A recurring block k of two digits gives k/99'], // n9-repeat
]
const holdsFormulaWording = new RegExp(formulaWording.map(([said]) => said.source).join('|'))

/** What a claim says is right begins with a capital letter, as it does in the list of options. */
const claimed = /(^|\n)((?:Claim|दावा): “?)((?:an? )?[a-z]{3,})(?=[ ,\n”-]|$)/g

/** "2sinA": a function stands apart from what it is taken of. */
const closeArgument = new RegExp(`(^|[^a-z])(${functions})(?=[A-Zxα-ω\\d])`, 'g')

/** Formulas as a book prints them, where the texts of the banks write them as on a keyboard. */
export const withSigns = (text: string): string =>
  (holdsFormulaWording.test(text) ? [...formulaWording, ...wording] : wording)
    .reduce((line, [said, better]) => line.replace(said, better), text)
    .replace(claimed, (_, before, claim, words) => before + claim + heading(words))
    .replace(/_(−?\d+)/g, (_, index: string) => lower(index))
    .replace(/\^\(\((\d+)\)x\)/g, '^($1x)') // g12-deriv-exponential
    .replace(/(\dx)\^1(?!\d)/g, '$1') // g12-integral-methods
    .replace(/\^(?:(−?\d+|[kx])|\(([\dkmnxy+−]+)\))/g, (_, bare: string, bracketed: string) => raise(bare ?? bracketed))
    .replace(/(^|[^\p{L}\p{M}\d]|\d[xy])-(?=\d)/gu, '$1−')
    .replace(/\/(\d+)(π|i(?![a-z]))/g, '$2/$1') // 3/13i
    .replace(/(^|[\s(=])1(?=[xyπ]|i(?![a-z]))/g, '$1')
    .replace(/(^| )\((\d+)\)(?=\/\d)/g, '$1$2') // s12-without-replacement: (3)/8
    .replace(/( ?= ?)([^=\s]+)\1\2(?=$|[\s।.,;])/g, '$1$2') // = 3/5 = 3/5
    .replace(gaps, '')
    .replace(gapsBehindIndex, '$1')
    .replace(/([(⌊]|\b[xyz]-(?= axis)|\b0\.(?= ā)) /g, '$1')
    .replaceAll('ᐟ', '/') // g11-geometric-sum: hardly any font has the raised one
    .replace(closeArgument, '$1$2 ')
    .replace('Σfᵢ (', 'Σfᵢ(') // g11-dispersion
    .replace('(n+1)C', 'ⁿ⁺¹C') // g11-counting-laws
    .replace('nC(n−r)', 'ⁿCₙ₋ᵣ') // g11-counting-laws
    .replace(/(\d+|\bn)([CP])(\d+|(?=[₀-₉ᵣ]))/g, (_, n, sign, r) => raise(n) + sign + lower(r)) // 4C2
