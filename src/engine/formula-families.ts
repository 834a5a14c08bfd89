/**
 * Formulas that differ in one detail, by topic: the wrong choices for one are its siblings. Many exist only as wrong
 * choices. They are compared with the choices letter for letter.
 */
export const formulaFamilies: Record<string, readonly (readonly string[])[]> = {
  'g10-vieta': [['−b/a', 'b/a', '−c/a', 'c/a', '−d/a', 'd/a']],
  'g10-root-tests': [['−b/(2a)', 'b/(2a)', '−2b/a', '2b/a']],
  'g10-coordinates-more': [
    ['(x₁+x₂)/2', '(x₁−x₂)/2', 'x₁+x₂', '2(x₁+x₂)'],
    ['(y₁+y₂)/2', '(y₁−y₂)/2', 'y₁+y₂', '2(y₁+y₂)'],
  ],
  'g10-solid-volumes': [['πr²h', 'πr²h/3', 'πr²h/2', '2πr²h']],
  'g11-function-operations': [['f(x)+g(x)', 'f(x)−g(x)', 'f(x)g(x)', 'f(x)/g(x)']],
  'g11-set-laws': [['A′∩B′', 'A′∪B′', 'A∩B′', 'A′∩B']],
  'g11-trig-sum': [
    [
      'sin A cos B + cos A sin B',
      'sin A cos B − cos A sin B',
      'cos A cos B − sin A sin B',
      'cos A cos B + sin A sin B',
    ],
  ],
  'g11-parabola-directions': [['y²=4ax', 'y²=−4ax', 'x²=4ay', 'x²=−4ay']],
  'g11-angle-shifts': [['sin x', '−sin x', 'cos x', '−cos x']],
  'g12-deriv-trig': [
    ['cos x', '−cos x', 'sin x', '−sin x'],
    ['sec²x', '−sec²x', 'cosec²x', '−cosec²x'],
    ['sec x tan x', '−sec x tan x', 'cosec x cot x', '−cosec x cot x'],
  ],
  'g12-deriv-inverse': [
    ['1/√(1−x²)', '−1/√(1−x²)', '1/(1+x²)', '−1/(1+x²)'],
    ['1/(|x|√(x²−1))', '−1/(|x|√(x²−1))', '1/√(x²−1)', '−1/√(x²−1)'],
  ],
  'g12-trig-antiderivatives': [
    ['−cos x+C', 'cos x+C', 'sin x+C', '−sin x+C'],
    ['tan x+C', '−tan x+C', 'cot x+C', '−cot x+C'],
    ['sec x+C', '−sec x+C', 'cosec x+C', '−cosec x+C'],
    ['ln|sec x|+C', '−ln|sec x|+C', 'ln|sin x|+C', '−ln|sin x|+C'],
  ],
  'g12-matrix-operations': [['BᵀAᵀ', 'AᵀBᵀ', 'BAᵀ', 'BᵀA']],
  'g12-det-properties': [['kⁿdet(A)', 'k det(A)', 'kⁿ⁺¹det(A)', 'kⁿ⁻¹det(A)']],
  'g12-vector-magnitude': [['(mb+na)/(m+n)', '(ma+nb)/(m+n)', '(mb−na)/(m+n)', '(ma−nb)/(m+n)']],
  'g12-vector-products': [['½|a×b|', '|a×b|', '2|a×b|', '¼|a×b|']],
}
