/*
 * Builds two number tasks, a proof of irrationality and a packing problem solved by the HCF. In
 * both, the size n is turned into a few numbers first, and question and solution in both languages
 * then quote those. The wording of the solutions relies on properties of these numbers, so a
 * change to them must keep those properties.
 */
import type { ActivityRow } from '../../kit/activities'

/**
 * The proof steps from "divides a²" to "divides a", which holds for a prime but not for a number
 * such as 4, so only primes belong here.
 */
const primes = [2, 3, 5, 7]

export const irrationalRoot: ActivityRow = [
  's10-irrational-root-proof',
  'proof',
  1,
  n => {
    // The remainder by 4 matches the four entries above and must change with their number. n = 5
    // gives index 1 and so √3; n = 4 wraps round to √2.
    const p = primes[n % 4]
    return {
      question: [
        `विरोधोक्ति से सिद्ध करें कि √${p} अपरिमेय है। प्रमाण में a/b को सरलतम रूप में लेना क्यों ज़रूरी है?`,
        `Prove by contradiction that √${p} is irrational. Why does the proof take a/b in lowest terms?`,
      ],
      solution: [
        `मान लें कि √${p} = a/b है, जहाँ a और b पूर्णांक हैं, b ≠ 0 है और a/b सरलतम रूप में है। तब a² = ${p}b² है। ${p} अभाज्य है और a² को विभाजित करता है, इसलिए वह a को भी विभाजित करता है। a = ${p}k रखने पर b² = ${p}k² मिलता है, इसलिए ${p}, b को भी विभाजित करता है। पर सरलतम रूप में a और b का 1 के अलावा कोई सार्व गुणनखंड नहीं होता। यह एक विरोधोक्ति है। इसलिए √${p} अपरिमेय है। a/b को सरलतम रूप में न लें, तो यह विरोधोक्ति नहीं मिलती।`,
        `Suppose √${p} = a/b with integers a and b, b ≠ 0, in lowest terms. Then a² = ${p}b². ${p} is prime and divides a², so it divides a. With a = ${p}k we get b² = ${p}k², so ${p} divides b as well. But in lowest terms a and b have no common factor except 1. This is a contradiction, so √${p} is irrational. Without lowest terms there would be no contradiction.`,
      ],
    }
  },
]

export const pencilKits: ActivityRow = [
  's10-hcf-packing',
  'word',
  1,
  n => {
    // 18 and 24 have the HCF 6, so 18n and 24n have the HCF 6n. With n = 2 that is 36 red, 48 blue
    // and 12 kits. The solution has the 3 red and 4 blue pencils per kit written out, so these
    // factors must stay in the ratio 3 : 4 : 1.
    const [red, blue, kits] = [18 * n, 24 * n, 6 * n]
    return {
      question: [
        `${red} लाल और ${blue} नीली पेंसिलों से एक जैसे पैकेट बनाने हैं। हर पैकेट में दोनों रंग हों और एक भी पेंसिल न बचे। ज़्यादा से ज़्यादा कितने पैकेट बन सकते हैं? हर पैकेट में दोनों रंगों की कितनी-कितनी पेंसिलें होंगी?`,
        `${red} red and ${blue} blue pencils are packed into identical kits. Each kit has both colours, and no pencil is left over. What is the largest number of kits? How many pencils of each colour are in a kit?`,
      ],
      solution: [
        `पैकेटों की संख्या से ${red} और ${blue}, दोनों विभाज्य होने चाहिए। ऐसी सबसे बड़ी संख्या HCF(${red}, ${blue}) = ${kits} है। हर पैकेट में ${red} ÷ ${kits} = 3 लाल और ${blue} ÷ ${kits} = 4 नीली पेंसिलें होंगी। यहाँ दोनों संख्याओं को बराबर भागों में बाँटना है, इसलिए HCF चाहिए, LCM नहीं।`,
        `The number of kits must divide both ${red} and ${blue}. The largest such number is HCF(${red}, ${blue}) = ${kits}. Each kit has ${red} ÷ ${kits} = 3 red and ${blue} ÷ ${kits} = 4 blue pencils. Both numbers are divided into equal parts, so the HCF is needed, not the LCM.`,
      ],
    }
  },
]
