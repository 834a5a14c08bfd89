/*
 * Holds the names, optional file table and chapter titles of textbooks for classes 3, 4, 6, 10, 11
 * and 12, and turns one of them into a chapter list that still lacks topics. The English title
 * does double duty: it becomes nameEn and is also the key by which practised finds a chapter's
 * topics. The order in which titles are written is the order of the chapters, and linked depends
 * on it to give each one its file.
 */
import type { Chapter } from './book'
import { type Files, linked } from './textbook-files'

// The textbooks that both boards use. Only their titles stand here; the NCERT books bring the topics.

export type SharedBook<Title extends string = string> = {
  book: string
  bookEn: string
  /**
   * Left out for classes 3 and 4, whose chapters then get no source. Where present, the counts
   * must add up to the number of titles, as 6 + 7 = 13 does for class 12.
   */
  files?: Files
  /** The Hindi title of each chapter by its English one, in the order of the book. */
  titles: Readonly<Record<Title, string>>
}

/**
 * The result type omits topics, so a caller has to add them, as practised does, before it has full
 * chapters.
 */
export function titledChapters({ titles, files }: SharedBook): Omit<Chapter, 'topics'>[] {
  // Object.entries keeps the written order for text keys, but a title that was a bare whole number
  // would jump to the front and shift the file links.
  const chapters = Object.entries(titles).map(([nameEn, name]) => ({ name, nameEn }))
  // In class 12 the first part has 6 files, so Integrals, the seventh title, gets file 01 of
  // lemh2.
  return files ? linked(files, chapters) : chapters
}

/**
 * Without a type annotation each book keeps its exact titles as key types. Declaring the books as
 * plain SharedBook would widen Title to string, and practised could no longer tell that a topic
 * entry is missing or misspelt. An English title changed here must also be changed in the topics
 * passed to practised.
 */
export const sharedBooks = {
  3: {
    book: 'गणित मेला',
    bookEn: 'Maths Mela',
    titles: {
      'What’s in a Name?': 'नाम में क्या है?',
      'Toy Joy': 'खिलौनों का आनंद',
      'Double Century': 'दोहरा शतक',
      'Vacation with My Nani Maa': 'नानी माँ के साथ मेरी छुट्टियाँ',
      'Fun with Shapes': 'आकृतियों के साथ मस्ती',
      'House of Hundreds – I': 'सैकड़ों का घर – I',
      'Raksha Bandhan': 'रक्षाबंधन',
      'Fair Share': 'बराबर बँटवारा',
      'House of Hundreds – II': 'सैकड़ों का घर – II',
      'Fun at Class Party!': 'कक्षा की पार्टी में मस्ती!',
      'Filling and Lifting': 'भरना और उठाना',
      'Give and Take': 'लेन-देन',
      'Time Goes On': 'समय बीतता जाता है',
      'The Surajkund Fair': 'सूरजकुंड का मेला',
    },
  },
  4: {
    book: 'गणित मेला',
    bookEn: 'Maths Mela',
    titles: {
      'Shapes Around Us': 'हमारे आस-पास की आकृतियाँ',
      'Hide and Seek': 'लुका-छिपी',
      'Pattern Around Us': 'हमारे आस-पास के पैटर्न',
      'Thousands Around Us': 'हमारे आस-पास हज़ारों चीज़ें',
      'Sharing and Measuring': 'बाँटना और मापना',
      'Measuring Length': 'लंबाई मापना',
      'The Cleanest Village': 'सबसे स्वच्छ गाँव',
      'Weigh it, Pour it': 'तौलें और उड़ेलें',
      'Equal Groups': 'बराबर समूह',
      'Elephants, Tigers, and Leopards': 'हाथी, बाघ और तेंदुए',
      'Fun with Symmetry': 'सममिति का आनंद',
      'Ticking Clocks and Turning Calendar': 'टिक-टिक करती घड़ी, पलटता कैलेंडर',
      'The Transport Museum': 'परिवहन संग्रहालय',
      'Data Handling': 'आँकड़ों का प्रबंधन',
    },
  },
  6: {
    book: 'गणित प्रकाश · कक्षा 6 (पुनर्मुद्रण 2026–27)',
    bookEn: 'Ganita Prakash · Grade 6 (Reprint 2026–27)',
    files: { fegp1: 10 },
    titles: {
      'Patterns in Mathematics': 'गणित में पैटर्न',
      'Lines and Angles': 'रेखाएँ और कोण',
      'Number Play': 'संख्याओं का खेल',
      'Data Handling and Presentation': 'आँकड़ों का प्रबंधन और प्रस्तुतिकरण',
      'Prime Time': 'अभाज्य समय',
      'Perimeter and Area': 'परिमाप और क्षेत्रफल',
      Fractions: 'भिन्न',
      'Playing with Constructions': 'रचनाओं के साथ खेल',
      Symmetry: 'सममिति',
      'The Other Side of Zero': 'शून्य के दूसरी ओर',
    },
  },
  10: {
    book: 'गणित',
    bookEn: 'Mathematics',
    files: { jemh1: 14 },
    titles: {
      'Real Numbers': 'वास्तविक संख्याएँ',
      Polynomials: 'बहुपद',
      'Pair of Linear Equations in Two Variables': 'दो चर वाले रैखिक समीकरण युग्म',
      'Quadratic Equations': 'द्विघात समीकरण',
      'Arithmetic Progressions': 'समांतर श्रेढ़ियाँ',
      Triangles: 'त्रिभुज',
      'Coordinate Geometry': 'निर्देशांक ज्यामिति',
      'Introduction to Trigonometry': 'त्रिकोणमिति का परिचय',
      'Some Applications of Trigonometry': 'त्रिकोणमिति के कुछ अनुप्रयोग',
      Circles: 'वृत्त',
      'Areas Related to Circles': 'वृत्तों से संबंधित क्षेत्रफल',
      'Surface Areas and Volumes': 'पृष्ठीय क्षेत्रफल और आयतन',
      Statistics: 'सांख्यिकी',
      Probability: 'प्रायिकता',
    },
  },
  11: {
    book: 'गणित',
    bookEn: 'Mathematics',
    files: { kemh1: 14 },
    titles: {
      Sets: 'समुच्चय',
      'Relations and Functions': 'संबंध एवं फलन',
      'Trigonometric Functions': 'त्रिकोणमितीय फलन',
      'Complex Numbers and Quadratic Equations': 'सम्मिश्र संख्याएँ और द्विघातीय समीकरण',
      'Linear Inequalities': 'रैखिक असमिकाएँ',
      'Permutations and Combinations': 'क्रमचय और संचय',
      'Binomial Theorem': 'द्विपद प्रमेय',
      'Sequences and Series': 'अनुक्रम तथा श्रेणी',
      'Straight Lines': 'सरल रेखाएँ',
      'Conic Sections': 'शंकु परिच्छेद',
      'Introduction to Three Dimensional Geometry': 'त्रिविमीय ज्यामिति का परिचय',
      'Limits and Derivatives': 'सीमा और अवकलज',
      Statistics: 'सांख्यिकी',
      Probability: 'प्रायिकता',
    },
  },
  12: {
    book: 'गणित भाग 1 और भाग 2',
    bookEn: 'Mathematics Part I and Part II',
    files: { lemh1: 6, lemh2: 7 },
    titles: {
      'Relations and Functions': 'संबंध एवं फलन',
      'Inverse Trigonometric Functions': 'प्रतिलोम त्रिकोणमितीय फलन',
      Matrices: 'आव्यूह',
      Determinants: 'सारणिक',
      'Continuity and Differentiability': 'सांतत्य तथा अवकलनीयता',
      'Application of Derivatives': 'अवकलज के अनुप्रयोग',
      Integrals: 'समाकलन',
      'Application of Integrals': 'समाकलनों के अनुप्रयोग',
      'Differential Equations': 'अवकल समीकरण',
      'Vector Algebra': 'सदिश बीजगणित',
      'Three Dimensional Geometry': 'त्रिविमीय ज्यामिति',
      'Linear Programming': 'रैखिक प्रोग्रामन',
      Probability: 'प्रायिकता',
    },
  },
}
