/*
 * Describes an exercise on tracing a loop that adds up whole numbers, with question and solution
 * built from n.
 */
import type { ActivityRow } from '../../kit/activities'

export const runningTotal: ActivityRow = [
  'applied9-alg-trace',
  'reasoning',
  { ncert: 11 },
  n => {
    // One of two neighbouring numbers is even, so halving the product leaves no fraction. For n =
    // 10 the total is 110 / 2 = 55, and 45 without the last number. The solution has the totals 1
    // and 3 written in, so n must be at least 2.
    const total = (n * (n + 1)) / 2
    return {
      question: [
        `एक विधि में योग को पहले 0 रखते हैं। फिर 1 से ${n} तक की हर पूर्ण संख्या को बारी-बारी से योग में जोड़ते हैं। पहले 2 चरणों में से हर एक के बाद योग कितना होगा? आखिरी संख्या जोड़ना भूल जाएँ, तो अंतिम योग कितना कम रह जाएगा?`,
        `A procedure sets the total to 0. Then it adds each whole number from 1 to ${n} to the total, one after another. What is the total after each of the first 2 steps? If the last number is forgotten, by how much is the result too small?`,
      ],
      solution: [
        `पहले चरण के बाद योग 0 + 1 = 1 और दूसरे के बाद 1 + 2 = 3 है। पूरा योग ${n} × ${n + 1} ÷ 2 = ${total} है। आखिरी संख्या ${n} छूट जाए, तो योग ${total} − ${n} = ${total - n} रह जाता है, यानी ${n} कम।`,
        `After the first step the total is 0 + 1 = 1, and after the second it is 1 + 2 = 3. The full total is ${n} × ${n + 1} ÷ 2 = ${total}. Without the last number, ${n}, it is only ${total} − ${n} = ${total - n}, which is ${n} too small.`,
      ],
    }
  },
]
