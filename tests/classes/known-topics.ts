/** What only the game has begins with c, what only the Haryana Board teaches with h. */
type Slugs = Partial<Record<'g' | 'n' | 'c' | 'h', string>>

/**
 * Keys are class numbers, then the letter that begins the ids. An id is put together from letter,
 * class and slug, so count under g in class 1 becomes g1-count and teen under h becomes h1-teen.
 * Slugs must be parted by exactly one space, since split would turn a second one into an empty
 * slug and the id g1-. The order of letters and of slugs is carried over into the result. A slug
 * may stand under two letters, as parallelogram does in class 9, because the ids still differ;
 * within one letter it would give the same id twice.
 */
const slugs: Readonly<Record<string, Slugs>> = {
  1: {
    g: 'count neighbor compare add take-away shapes tens position round-long make-ten twenty measure repeat day groups rupee data compare-measures',
    c: 'position-step shape-count zero ten-part missing-add compare-difference handspan hundred-chart number-pattern calendar-days two-groups change data-total',
    h: 'teen',
  },
  2: {
    g: 'place add-carry sub-borrow equal-groups money half clock pattern solids footprint lines measure share calendar paise data two-digits months',
  },
  3: {
    g: 'hundreds multiply share quarter length money-change time capacity tally toys line-jumps mental flat form-numbers estimate double-half mass bill calendar directions mirror',
  },
  4: {
    g: 'place split-product remainder fraction perimeter area weight duration nets angles circle grid odd series fraction-picture ruler outline bill liquid multiples large-total symmetry leap transport data clock24',
    c: 'grid-route expanded equivalent mixed-length budget capacity-fill sharing wildlife-compare reflection time-convert tickets data-difference',
  },
  5: {
    g: 'place part decimal length time perimeter area volume pattern pictograph round trip equivalent compare-fractions improper turn balance-sums large-arith millimetres multiply efficient-product tiles quadrilateral circle mass capacity divide rotation reflection square patch seconds factors prime maps bars',
    h: 'decimal-place nets',
  },
  6: {
    g: 'integers hcf lcm fractions ratio unitary algebra angles square frequency',
    n: 'triangular odd-square growth turn measure rays digits kaprekar collatz estimate picture factor divisibility coprime perimeter rect-area tri-area mixed equivalent compare compass rectangle-diag reflection rotation integer-diff zero poly-pattern palindrome winning prime-check rect-border line-fr axes tools',
  },
  7: {
    g: 'signs rational percent profit interest equation triangle para circle mean',
    n: 'large round brackets property tenths decimal-sum like pattern vert transversal parity virahanka place-puzzle triangle-ineq altitude multiply-fr congruent isosceles div-signs distribution product-hcf euclid decimal-mul decimal-div median mode range bisect tiling balance times measurement alternate exterior double-bar triangle-build triangle-criteria',
    h: 'rational-add rational-sub rational-order integer-add integer-sub fraction-add fraction-compare circle-area triangle-area pythagoras exponents exponent-quotient exponent-product rotation reflection nets views probability',
  },
  8: {
    g: 'exponents square cube identity factor linear inverse trapezium cylinder compound probability',
    n: 'sqdiff primepower quotient zero-negative standards numerals roman angles4 diagonals kite test11 consecutive product common proportion split units percent trade simple pythagoras diagonal scale pie many-ratio fractal net balance line-chart pyramid trick areas rhombus-area areaunits power-product rhombus multiples tax profit netdistance largest views',
    c: 'smallest-square power-combine parallelogram-angle middle-coefficient unitary successive-percent ladder rate-distance data-mean equation composite-area',
    h: 'rational-add rational-sub rational-between rational-multiply cube-factor factor-division histogram rational-division reciprocal cuboid-surface cuboid-volume cylinder-surface',
  },
  9: {
    g: 'radicals exponents polynomial identity coordinates linear linear-pair triangle parallelogram circle heron cone statistics',
    n: 'distance axis linear-poly linear-model decimal-form repeat irrational sum2 three-square two-binomial cube-sum binomial-cube three-cube cancel chord equal-chords cyclic planar circle-measure arc sector cyclic-area prob tree ap gp sum-n converse weighted mixture stacked gcd-algo loop midpoint centroid parallelogram slope systems classify box cylinder cone-area sphere hemi degree reciprocal pluscube sum-cubes semicircle pi complement logic algorithm-cost fourgon intercept boxvolume cyl-volume cyl-curved spherearea hemivol circle-proof logic-steps algorithm-steps',
    h: 'histogram-width frequency-midpoint euclid-equals euclid-whole factor-theorem rationalisation histogram-frequency vertical-angles triangle-congruence congruence-criteria',
  },
  10: {
    g: 'hcf-lcm zeroes equations discriminant ap ap-sum similarity distance section trig-ratio trig-identity height tangents sector composite grouped-mean probability quadratic-roots grouped-median arc prime-products vieta system-tests root-tests ap-forms triangle-tests coordinates-more standard-sin standard-cos standard-tan standard-cot standard-sec standard-cosec trig-laws height-distance tangent-length circle-parts solid-surfaces solid-volumes stats-methods event-basics',
  },
  11: {
    g: 'sets cartesian function-domain radians double-angle complex inequalities permutations combinations binomial geometric slope parabola 3d-distance limits derivative variance probability-union ellipse circle-equation set-laws function-operations standard-functions trig-circle trig-sum trig-multiple trig-products complex-ops inequality-intervals counting-laws binomial-terms geometric-sum line-forms line-metrics conics coordinate-planes limit-laws derivative-rules dispersion event-algebra angle-shifts product-sums tangent-squares complex-parts line-coefficients parabola-directions conic-axes',
  },
  12: {
    g: 'inverse arcsin matrices determinants continuity chain product-rule maxima antiderivative defintegral integral-area differential dot vector-area line lpp conditional bayes relation log-derivative trig-integral 3d-angle relation-laws inverse-trig-branches inverse-trig-identities matrix-operations det-properties det-applications deriv-trig deriv-inverse deriv-exponential deriv-methods rate-and-turn basic-integrals trig-antiderivatives special-integrals radical-integrals integral-methods definite-properties bounded-area differential-methods vector-magnitude vector-products three-d-lines line-distances lp-conditions probability-rules quotient-rule',
    c: 'composition equivalence-class reflexive-completion arccos-principal symmetric-part skew-part inverse-entry determinant-three cofactor-value linear-system removable-continuity piecewise-differentiability implicit-derivative log-power tangent-slope rectangle-maximum related-rates substitution-integral integration-parts partial-fractions definite-symmetry between-curves separable-initial linear-differential scalar-projection skew-distance linear-program-corners total-probability bayes-weighted',
  },
}

/**
 * The topics with which games were saved and papers printed, in the order of each class. A new one may stand anywhere
 * between them; it joins them here once people have it.
 */
export const knownTopics: Readonly<Record<string, readonly string[]>> = Object.fromEntries(
  Object.entries(slugs).map(([grade, lists]) => [
    grade,
    Object.entries(lists).flatMap(([list, each]) => each.split(' ').map(slug => `${list}${grade}-${slug}`)),
  ]),
)
