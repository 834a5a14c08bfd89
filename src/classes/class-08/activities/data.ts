/*
 * Builds class 8 maths tasks on reading, drawing and summarising data. Each exported row is a
 * tuple whose last element is a function of n, and calling that function gives a question and a
 * solution, both as pairs with the Hindi text first and the English text second. The numbers are
 * derived from n and put into both languages, so a change to a formula must fit both texts. Many
 * sentences also state fixed results, such as an angle or a difference, which hold because of how
 * the numbers are built. The rows share no state and do not call each other.
 */
import { type ActivityRow, decimal } from '../../kit/activities'
import { upTo } from '../../kit/numbers'

/**
 * The angles 72°, 108° and 180° and the 50% are written out as plain text, which works because n
 * cancels in each fraction. With n = 4 there are 8, 12 and 20 children out of 40, and 8/40 × 360°
 * = 72°. For n = 0 the fractions would have no meaning.
 */
export const waysToSchool: ActivityRow = [
  'm8-pie-chart',
  'data',
  { ncert: 10, haryana: 4 },
  n => {
    // The first three multipliers must add up to the last one, 2 + 3 + 5 = 10. Changing one of
    // them also changes the angles, the check to 360° and the percentage in both solutions.
    const [walk, cycle, bus, all] = [2 * n, 3 * n, 5 * n, 10 * n]
    return {
      question: [
        `एक सर्वेक्षण में ${walk} बच्चे पैदल, ${cycle} साइकिल से और ${bus} बस से स्कूल आते हैं। हर त्रिज्यखंड का कोण निकालें और वृत्त आलेख बनाएँ। बस से कितने प्रतिशत बच्चे आते हैं?`,
        `In a survey, ${walk} children walk to school, ${cycle} cycle and ${bus} take the bus. Find the angle of each sector and draw the pie chart. What percentage of the children take the bus?`,
      ],
      solution: [
        `कुल ${walk} + ${cycle} + ${bus} = ${all} बच्चे हैं। पैदल: ${walk}/${all} × 360° = 72°। साइकिल: ${cycle}/${all} × 360° = 108°। बस: ${bus}/${all} × 360° = 180°। जाँच: 72° + 108° + 180° = 360°। बस से ${bus}/${all} × 100 = 50% बच्चे आते हैं। चाँदे से केंद्र पर ये कोण बनाएँ और हर त्रिज्यखंड पर लिखें कि वह क्या दिखाता है।`,
        `There are ${walk} + ${cycle} + ${bus} = ${all} children. Walking: ${walk}/${all} × 360° = 72°. Cycling: ${cycle}/${all} × 360° = 108°. Bus: ${bus}/${all} × 360° = 180°. Check: 72° + 108° + 180° = 360°. The bus brings ${bus}/${all} × 100 = 50% of the children. Draw these angles at the centre with a protractor, and write on each sector what it shows.`,
      ],
    }
  },
]

/**
 * The extra number lies 10 above the mean, and spread over 5 numbers that raises the mean by 10 ÷
 * 5 = 2. With n = 4 the mean is 9 and the sum 36. Adding 19 gives 55, and 55 ÷ 5 = 11.
 */
export const aroundTheMean: ActivityRow = [
  'm8-mean-balance',
  'reasoning',
  { ncert: 12 },
  n => {
    // The mean is fixed first and the values are placed evenly around it, so it is a whole number
    // for every whole n. The solution names the differences −3, −1, 1 and 3 as text, so these
    // offsets must stay as they are and add up to 0. For n = 4 the values are 6, 8, 10 and 12.
    const mean = n + 5
    const values = [mean - 3, mean - 1, mean + 1, mean + 3]
    return {
      question: [
        `${values.join(', ')} का माध्य निकालें। हर संख्या में से माध्य घटाएँ और इन अंतरों का योग बताएँ। अगर ${mean + 10} भी शामिल हो जाए, तो नया माध्य क्या होगा?`,
        `Find the mean of ${values.join(', ')}. Subtract the mean from each number, and add these differences. What is the new mean if ${mean + 10} is included too?`,
      ],
      solution: [
        `योग ${4 * mean} है, इसलिए माध्य ${4 * mean} ÷ 4 = ${mean} है। अंतर −3, −1, 1 और 3 हैं और उनका योग 0 है। माध्य से छोटी और माध्य से बड़ी संख्याओं के अंतर एक-दूसरे को काट देते हैं, इसलिए माध्य संतुलन का बिंदु है। नया योग ${4 * mean} + ${mean + 10} = ${5 * mean + 10} है और नया माध्य ${5 * mean + 10} ÷ 5 = ${mean + 2} है। माध्य से बड़ी संख्या माध्य को बढ़ा देती है।`,
        `The sum is ${4 * mean}, so the mean is ${4 * mean} ÷ 4 = ${mean}. The differences are −3, −1, 1 and 3, and they add up to 0. The differences below and above the mean cancel, so the mean is the point of balance. The new sum is ${4 * mean} + ${mean + 10} = ${5 * mean + 10}, and the new mean is ${5 * mean + 10} ÷ 5 = ${mean + 2}. A number above the mean raises it.`,
      ],
    }
  },
]

/**
 * The answers name the second hour as level and the third as steepest whatever n is, because n
 * only shifts the whole graph up or down. The rises between readings are 4, 0 and 6 litres.
 */
export const waterInTank: ActivityRow = [
  'm8-line-graph-change',
  'data',
  { ncert: 12, haryana: 13 },
  n => {
    // The two equal readings in the middle make the level stretch, and the last step must stay the
    // largest. The position in the list serves as the hour when the points are built, so the order
    // matters: n = 5 gives (0, 5), (1, 9), (2, 9), (3, 15).
    const litres = [n, n + 4, n + 4, n + 10]
    const points = litres.map((litre, hour) => `(${hour}, ${litre})`).join(', ')
    return {
      question: [
        `एक टंकी में 0, 1, 2 और 3 घंटे पर क्रम से ${litres.join(', ')} लीटर पानी था। इसका रेखा आलेख बनाएँ। किस घंटे में पानी नहीं बढ़ा? किस घंटे में वह सबसे तेज़ी से बढ़ा?`,
        `After 0, 1, 2 and 3 hours a tank held ${litres.join(', ')} litres of water, in this order. Draw a line graph. During which hour did the water not rise? During which hour did it rise fastest?`,
      ],
      solution: [
        `बिंदु ${points} लगाकर क्रम से मिलाएँ। दूसरे घंटे में, यानी 1 से 2 घंटे तक, रेखा क्षैतिज है, इसलिए पानी नहीं बढ़ा। तीसरे घंटे में, यानी 2 से 3 घंटे तक, वह 6 लीटर बढ़ा। यह पहले घंटे के 4 लीटर से ज़्यादा है, इसलिए वहाँ रेखा सबसे तेज़ी से चढ़ती है। बिंदुओं को सीधी रेखा से मिलाते समय हम मानते हैं कि बीच में पानी एक समान दर से बढ़ा।`,
        `Plot the points ${points} and join them in order. In the second hour, from 1 to 2, the line is level, so the water did not rise. In the third hour, from 2 to 3, it rose by 6 litres. That is more than the 4 litres of the first hour, so the line is steepest there. Straight lines between the points assume a steady rise.`,
      ],
    }
  },
]

/**
 * The largest value occurs once and sits at the end, so raising it to n + 15 moves neither the
 * median nor the mode. This row also returns room, which rows may leave out.
 */
export const dotPlot: ActivityRow = [
  'm8-dot-plot-median',
  'data',
  { ncert: 12 },
  n => {
    // The list must stay in rising order, because the solution takes the fourth of the 7 values as
    // the median without sorting. The value n + 2 stands there and also occurs 3 times, more than
    // any other, so it is the mode as well. For n = 4 the list is 4, 4, 5, 6, 6, 6, 9, with median
    // and mode 6. The dot counts 2, 1, 3 and 1 in the solution are plain text and follow this
    // list.
    const values = [n, n, n + 1, n + 2, n + 2, n + 2, n + 5]
    return {
      room: [9, 2],
      question: [
        `आँकड़े ${values.join(', ')} हैं। हर आँकड़े के लिए संख्या रेखा के ऊपर एक बिंदु लगाकर बिंदु आलेख बनाएँ। माध्यक और बहुलक निकालें। अगर सबसे बड़ा आँकड़ा ${n + 15} हो जाए, तो क्या वे बदलेंगे?`,
        `The data are ${values.join(', ')}. Make a dot plot: put a dot above the number line for each value. Find the median and the mode. Do they change if the largest value becomes ${n + 15}?`,
      ],
      solution: [
        `${n} पर 2, ${n + 1} पर 1, ${n + 2} पर 3 और ${n + 5} पर 1 बिंदु लगाएँ। 7 आँकड़े बढ़ते क्रम में हैं, इसलिए माध्यक बीच का, यानी चौथा आँकड़ा ${n + 2} है। सबसे ज़्यादा बार भी ${n + 2} आता है, इसलिए बहुलक भी ${n + 2} है। केवल सबसे बड़ा आँकड़ा बदलने से न बीच का आँकड़ा बदलता है, न सबसे ज़्यादा बार आने वाला।`,
        `There are 2 dots at ${n}, 1 at ${n + 1}, 3 at ${n + 2} and 1 at ${n + 5}. The 7 values are in order, so the median is the middle one, the fourth: ${n + 2}. The value ${n + 2} also occurs most often, so it is the mode too. Changing only the largest value changes neither the middle value nor the most frequent one.`,
      ],
    }
  },
]

/**
 * The class intervals include their lower limit and leave out their upper one, which is why t = 10
 * falls in the second interval and no child is counted twice.
 */
export const minutesOnTheWay: ActivityRow = [
  'm8-histogram-intervals',
  'data',
  { haryana: 4 },
  n => {
    // The counts belong to the three intervals in order. The solution gives their total as 3n + 4,
    // which comes from n + (n + 3) + (n + 1), so new offsets need a new total. For n = 6 the bars
    // are 6, 9 and 7 high, for 22 children.
    const counts = [n, n + 3, n + 1]
    return {
      question: [
        `बच्चों को स्कूल पहुँचने में t मिनट लगते हैं। वर्ग अंतराल 0 ≤ t < 10 में ${counts[0]}, 10 ≤ t < 20 में ${counts[1]} और 20 ≤ t < 30 में ${counts[2]} बच्चे हैं। इन आँकड़ों का आयतचित्र बनाएँ। t = 10 किस वर्ग अंतराल में आता है? आयतों के बीच खाली जगह क्यों नहीं होती?`,
        `Children need t minutes to reach school. There are ${counts[0]} children in the class interval 0 ≤ t < 10, ${counts[1]} in 10 ≤ t < 20 and ${counts[2]} in 20 ≤ t < 30. Draw a histogram of these data. To which class interval does t = 10 belong? Why are there no gaps between the bars?`,
      ],
      solution: [
        `t = 10 दूसरे वर्ग अंतराल में आता है, क्योंकि किसी भी वर्ग अंतराल में उसकी ऊपरी सीमा शामिल नहीं है। आयतों की ऊँचाई ${counts.join(', ')} है और कुल ${3 * n + 4} बच्चे हैं। एक वर्ग अंतराल जहाँ समाप्त होता है, अगला वहीं से शुरू होता है, इसलिए आयत सटे रहते हैं। दंड आलेख में अलग-अलग चीज़ें होती हैं, इसलिए वहाँ बीच में जगह छोड़ते हैं।`,
        `t = 10 belongs to the second class interval, because an interval does not include its upper limit. The bars are ${counts.join(', ')} high, for ${3 * n + 4} children in all. Each interval begins where the one before it ends, so the bars touch. A bar chart shows separate things, so there you leave gaps.`,
      ],
    }
  },
]

/**
 * The distance is proportional to the time, so the points lie on one line through (0, 0), and a
 * value between two points can be read from it.
 */
export const steadyBoat: ActivityRow = [
  'm8-coordinate-distance-graph',
  'draw',
  { haryana: 13 },
  n => {
    // The hours 0 to 3 are multiplied by the speed, and the next step uses the list position as
    // the hour again, so the list has to start at 0 and rise by 1. With n = 7 the distances are 0,
    // 7, 14 and 21, and after 2.5 hours 17.5 km. That last value is not whole for odd n, so it
    // goes through decimal before it enters the text.
    const distances = upTo(3, 0).map(hour => hour * n)
    const points = distances.map((distance, hour) => `(${hour}, ${distance})`).join(', ')
    const between = decimal(2.5 * n)
    return {
      room: [8, 7],
      question: [
        `एक नाव ${n} किमी प्रति घंटा की एक समान चाल से चलती है। 0, 1, 2 और 3 घंटे के लिए दूरी की सारणी बनाएँ। क्षैतिज अक्ष पर समय और ऊर्ध्वाधर अक्ष पर दूरी लेकर आलेख बनाएँ। आलेख से पढ़ें कि 2.5 घंटे में नाव कितनी दूर जाती है।`,
        `A boat travels at a steady ${n} km/h. Make a table of the distances for 0, 1, 2 and 3 hours. Draw the graph with time on the horizontal axis and distance on the vertical axis. Read off the distance after 2.5 hours.`,
      ],
      solution: [
        `दूरियाँ ${distances.join(', ')} किमी हैं। बिंदु ${points} एक सीधी रेखा पर हैं। समय अक्ष पर 2.5 से ऊपर रेखा तक और वहाँ से दूरी अक्ष तक जाएँ: 2.5 × ${n} = ${between} किमी। चाल एक समान है, इसलिए बिंदुओं के बीच भी रेखा से पढ़ सकते हैं। अक्षों पर इकाइयाँ लिखें।`,
        `The distances are ${distances.join(', ')} km. The points ${points} lie on a straight line. From 2.5 on the time axis go up to the line and across to the distance axis: 2.5 × ${n} = ${between} km. Because the speed is steady, you can read the line between the points too. Write the units on the axes.`,
      ],
    }
  },
]
