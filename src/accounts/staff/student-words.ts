import type { Pair } from '../../common/text'

/** Many schools begin their roll numbers anew in each class, and next year another child has them. */
export const acrossSchool: Pair = [
  'पूरे स्कूल में हर बच्चे की ID अलग रखें, जो हर साल वही रहे, जैसे दाखिला नंबर।',
  'IDs must differ across the whole school and stay the same every year, such as admission numbers.',
]

/** What can be wrong with a student to be created, or with a file of them. */
export const problems = {
  fileLimit: ['UTF-8 CSV फ़ाइल चुनें, अधिकतम 2 MiB।', 'Choose a UTF-8 CSV file, up to 2 MiB.'],
  invalidCsv: [
    'CSV पढ़ी नहीं जा सकी। Excel से CSV UTF-8 में दोबारा सहेजें।',
    'Could not read this CSV. Save it again as CSV UTF-8 in Excel.',
  ],
  separators: [
    'कॉलम कॉमा (,) से अलग होने चाहिए, सेमीकोलन या टैब से नहीं।',
    'Separate the columns with commas, not with semicolons or tabs.',
  ],
  headers: [
    'CSV में name, grade और वैकल्पिक studentCode (या roll), username कॉलम रखें।',
    'Use name, grade and optional studentCode (or roll) and username headers.',
  ],
  rowLimit: ['CSV में 1 से 1,000 विद्यार्थी होने चाहिए।', 'The CSV must contain 1 to 1,000 students.'],
  idIsDate: [
    'स्प्रेडशीट ने इस ID को तारीख में बदल दिया। कॉलम का फ़ॉर्मैट “Text” (टेक्स्ट) चुनें और ID फिर से लिखें।',
    'The spreadsheet turned this ID into a date. Format the column as Text and type it again.',
  ],
  idIsNumber: [
    'स्प्रेडशीट ने इस ID को संख्या मानकर बदल दिया। कॉलम का फ़ॉर्मैट “Text” (टेक्स्ट) चुनें और ID फिर से लिखें।',
    'The spreadsheet took this ID for a number and changed it. Format the column as Text and type it again.',
  ],
  codeDuplicate: [
    `इस CSV में विद्यार्थी ID दोहराई गई है। ${acrossSchool[0]}`,
    `This CSV contains a duplicate student ID. ${acrossSchool[1]}`,
  ],
  usernameDuplicate: ['इस CSV में एक यूज़र आईडी दो बार है।', 'This CSV contains a duplicate user ID.'],
  STUDENT_CODE_EXISTS: [
    `यह विद्यार्थी ID पहले से मौजूद है। दूसरी ID रखें या खाली छोड़ें। ${acrossSchool[0]}`,
    `This student ID already exists. Choose another ID or leave it blank. ${acrossSchool[1]}`,
  ],
  USERNAME_TAKEN: ['यह यूज़र आईडी उपलब्ध नहीं है। दूसरी चुनें।', 'This user ID is unavailable. Choose another.'],
  nameInvalid: [
    'नाम 1 से 120 अक्षर का होना चाहिए; नई पंक्ति नहीं रखें।',
    'Name must be 1–120 characters, without line breaks.',
  ],
  gradeInvalid: ['कक्षा 1 से 12 का अंक होनी चाहिए।', 'Class must be a number from 1 to 12.'],
  codeInvalid: [
    'ID में केवल A–Z, 0–9, बिंदु, अंडरस्कोर या हाइफ़न रखें; अधिकतम 60 अक्षर।',
    'Use only A–Z, 0–9, dot, underscore or hyphen in an ID, up to 60 characters.',
  ],
  usernameInvalid: [
    'यूज़र आईडी में 3–32 अंग्रेज़ी अक्षर, अंक, बिंदु, डैश या अंडरस्कोर रखें। शुरुआत अक्षर या अंक से करें।',
    'Use 3–32 letters, digits, dots, hyphens or underscores. Begin with a letter or digit.',
  ],
  childPasswordInvalid: ['विद्यार्थी का पासवर्ड 4 से 128 अक्षरों का रखें।', 'Use 4–128 characters for a student password.'],
} satisfies Record<string, Pair>

/** What the student accounts page says besides. */
export const words = {
  loading: ['विद्यार्थियों की सूची लोड हो रही है…', 'Loading students…'],
  empty: ['इस खोज में कोई विद्यार्थी नहीं मिला।', 'No students match this search.'],
  shown: ['{n} विद्यार्थी दिख रहे हैं।', '{n} students shown.'],
  saving: [
    'विद्यार्थी खाते बनाए जा रहे हैं… बड़ी सूची में 3 मिनट तक लग सकते हैं।',
    'Creating student accounts… A large batch can take up to 3 minutes.',
  ],
  saved: [
    '{n} विद्यार्थी के खाते बनाए गए। प्रवेश विवरण अभी सुरक्षित करें।',
    '{n} student accounts created. Save the credentials now.',
  ],
  duplicateRequest: [
    'यह अनुरोध पहले पूरा हो चुका है। पुराने PIN दोबारा नहीं मिल सकते; जरूरत हो तो नया PIN बनाएँ।',
    'This request was already completed. Previous PINs cannot be retrieved; generate new PINs if needed.',
  ],
  pendingRequest: [
    'पिछले अनुरोध का परिणाम स्पष्ट नहीं है। नीचे दिए बटन से वही अनुरोध दोबारा जाँचें।',
    'The previous request outcome is uncertain. Use the button below to check the same request again.',
  ],
  keepCredentials: [
    'पहले दिख रहे प्रवेश विवरण सुरक्षित करें या हटाएँ।',
    'Save or clear the credentials already displayed first.',
  ],
  notSaved: [
    'ये विवरण अभी डाउनलोड नहीं हुए हैं। बिना सहेजे हटाने के लिए “विवरण हटाएँ” फिर दबाएँ।',
    'These details have not been downloaded yet. To clear them unsaved, press “Clear credentials” again.',
  ],
  notLocked: [
    'नए विद्यार्थियों के PIN अभी सहेजे नहीं गए हैं और लॉक करने पर खो जाएँगे। फिर भी लॉक करना हो, तो “सूची लॉक करें” फिर दबाएँ।',
    'The new students’ PINs have not been saved yet, and locking would lose them. To lock anyway, press “Lock roster” again.',
  ],
  dismissed: ['प्रवेश विवरण पेज से हटा दिए गए हैं।', 'The sign-in credentials have been cleared from this page.'],
  updated: ['विद्यार्थी की स्थिति बदल दी गई है।', 'The student status has been updated.'],
  pinReset: ['नया PIN तैयार है। पुराना PIN अब काम नहीं करेगा।', 'A new PIN is ready. The previous PIN no longer works.'],
  pinUncertain: [
    'पक्का नहीं है कि नया PIN बना या नहीं। हो सकता है कि पुराना PIN अब काम न करे। “नया PIN बनाएँ” फिर दबाएँ।',
    'It is unclear whether a new PIN was made. The old PIN may no longer work. Press “Generate new PIN” again.',
  ],
  credentialsCount: [
    '{n} विद्यार्थी के विवरण तैयार हैं। नीचे पहले {shown} दिख रहे हैं; CSV में सभी होंगे।',
    '{n} student credentials are ready. The first {shown} appear below; the CSV includes all.',
  ],
  name: ['विद्यार्थी का नाम', 'Student name'],
  grade: ['कक्षा', 'Class'],
  code: ['विद्यार्थी ID / रोल', 'Student ID / roll'],
  username: ['यूज़र आईडी', 'User ID'],
  all: ['सभी', 'All'],
  active: ['सक्रिय', 'Active'],
  inactive: ['बंद', 'Inactive'],
  pin: ['पासवर्ड / PIN', 'Password / PIN'],
  activate: ['खाता चालू करें', 'Activate'],
  deactivate: ['खाता बंद करें', 'Deactivate'],
  resetPin: ['नया PIN बनाएँ', 'Generate new PIN'],
  emptyCode: ['सर्वर बनाएगा', 'Generated by server'],
  row: ['पंक्ति {n}', 'Row {n}'],
  valid: [
    '{n} विद्यार्थी जाँचे गए। बनाने से पहले नीचे की झलक देखें।',
    '{n} students validated. Check the preview before creating them.',
  ],
  previewNote: ['झलक में पहले {n} विद्यार्थी।', 'Previewing the first {n} students.'],
  errors: ['{n} त्रुटियाँ हैं; फ़ाइल ठीक करके फिर चुनें।', '{n} errors found. Correct the file and choose it again.'],
  downloaded: [
    'CSV के लिए सेव विकल्प खुल गया है। फ़ाइल सुरक्षित होने पर विवरण हटाएँ।',
    'The save option has opened. Clear these details once the file is safely saved.',
  ],
} satisfies Record<string, Pair>
