/*
 * Holds the bilingual texts of the account header, Hindi first and English second in each pair.
 * Session and upload code passes a key to `show`, while `tell` in upload.ts looks a text up
 * through `problems` and also makes it the failure's message. `satisfies` checks the entries yet
 * keeps the exact keys, so dropping `queueFull` would break the lookup in `tell` at compile time.
 * Some texts repeat facts that are enforced elsewhere and must change with them: `queueFull` names
 * 200 because `addPending` takes the 200th entry of the device's shared list and refuses the
 * 201st.
 */
import type { Pair } from '../../common/text'

/**
 * Typed here on its own, so a malformed pair is reported at this constant and not only where
 * `words` takes it in.
 */
export const checking: Pair = ['आपका प्रवेश जाँच रहे हैं…', 'Checking your sign-in…']
/**
 * Carries no {n}: it speaks of the account, not of waiting results, which a sign-out leaves in
 * their list.
 */
export const signingOut: Pair = ['बाहर निकल रहे हैं…', 'Signing out…']
/**
 * `settle` asks for this text before each delivery, so a run that goes through three waiting
 * results shows it three times. A new wording needs {n} in both languages.
 */
export const sending: Pair = ['आपके खाते में परिणाम भेज रहे हैं… लंबित: {n}।', 'Sending results to your account… Pending: {n}.']
/**
 * The claim that the result is saved holds because `keepAndSend` shows this only after
 * `addPending` has resolved; a failed write throws first and leads to `storageError`. `stop` shows
 * it again when a run fails for a passing reason while the browser is online, and the promised
 * retry is the timer set there: 15 seconds by default, otherwise the service's own delay held
 * between 5 and 300, so 2 becomes 5 and 900 becomes 300.
 */
export const pending: Pair = [
  'परिणाम इस डिवाइस पर सुरक्षित है, अभी सर्वर पर नहीं पहुँचा। दोबारा भेजने का प्रयास होगा। लंबित: {n}।',
  'The result is saved on this device but has not reached the server. It will be retried. Pending: {n}.',
]

/** What the game page's header says of the account and its results; {n} results wait on the device. */
export const words = {
  checking,
  signingOut,
  connected: [
    'खाते से जुड़ गए हैं। नए खेलों के परिणाम आपके खाते में सहेजे जाएँगे।',
    'Connected to your account. New game results will be saved to your account.',
  ],
  offline: [
    'अभी ऑफ़लाइन अभ्यास है। इंटरनेट आने पर इसी खाते के बचे परिणाम भेजे जाएँगे। लंबित: {n}।',
    'Offline practice. Pending results for this account will be sent when connected. Pending: {n}.',
  ],
  unavailable: [
    'सर्वर अभी उपलब्ध नहीं है। सहेजी हुई खाते की पहचान से अभ्यास जारी है। परिणाम अभी सर्वर पर नहीं पहुँचे हैं। लंबित: {n}।',
    'The server is unavailable. Practice is using the saved account identity. Results have not yet reached the server. Pending: {n}.',
  ],
  sending,
  saved: ['परिणाम आपके खाते में सहेज दिया गया है।', 'The result has been saved to your account.'],
  pending,
  blocked: [
    'कुछ परिणाम सर्वर ने स्वीकार नहीं किए। वे इस डिवाइस पर रखे हैं; सहायता टीम से संपर्क करें। लंबित: {n}।',
    'Some results were not accepted by the server. They remain on this device; contact the support team. Pending: {n}.',
  ],
  queueFull: [
    'इस डिवाइस पर 200 परिणाम लंबित हैं। नया परिणाम सहेजा नहीं जा सका। पहले इंटरनेट से जुड़ें और संबंधित खाते में प्रवेश करके पुराने परिणाम भेजें।',
    'This device has 200 pending results. The new result could not be saved. Connect and sign in to the relevant account to send its pending results first.',
  ],
  storageError: [
    'डिवाइस पर परिणाम सहेजा नहीं जा सका। ब्राउज़र की उपलब्ध जगह और स्टोरेज की अनुमति जाँचें। यह परिणाम अभी आपके खाते में भी नहीं पहुँचा है।',
    'The result could not be saved on this device. Check available browser storage and permission. This result has not reached your account either.',
  ],
  corruptQueue: [
    'डिवाइस पर रखे लंबित परिणाम पढ़े नहीं जा सके। उन्हें बदला या मिटाया नहीं गया है। सहायता टीम से मदद लें।',
    'Pending results on this device could not be read. They have not been changed or deleted. Ask the support team for help.',
  ],
  invalidResult: [
    'परिणाम की जानकारी सही नहीं है; यह सहेजा नहीं गया। कृपया सहायता टीम को बताएँ।',
    'The result data is invalid and was not saved. Please tell the support team.',
  ],
  authRequired: [
    'आपका प्रवेश समाप्त हो गया है। परिणाम सुरक्षित हैं; फिर प्रवेश करें।',
    'Your sign-in has ended. Pending results are retained; sign in again.',
  ],
  schoolChanged: [
    'इस डिवाइस में प्रवेश खाता बदल गया है। पिछले खाते के लंबित परिणाम उसी खाते के लिए रखे गए हैं। फिर प्रवेश करें।',
    'The signed-in account changed on this device. The previous account’s pending results remain assigned to that account. Sign in again.',
  ],
  noConnection: [
    'आपका प्रवेश जाँचा नहीं जा सका। इंटरनेट से जुड़कर फिर प्रवेश करें।',
    'Your sign-in could not be checked. Connect to the internet and sign in again.',
  ],
  locked: [
    'विद्यार्थी अभ्यास जारी रख सकते हैं। स्कूल के परिणाम देखने के लिए फिर पासवर्ड देना होगा।',
    'Students can continue practising. The password is required again to view school results.',
  ],
  actionFailed: [
    'यह काम पूरा नहीं हो पाया। इंटरनेट कनेक्शन जाँचकर फिर प्रयास करें।',
    'This action could not be completed. Check your connection and try again.',
  ],
  logoutFailed: [
    'ऑफ़लाइन खाते की पहचान हटा दी गई है। सर्वर पर बाहर निकलने की पुष्टि नहीं हुई। इंटरनेट आने पर फिर बाहर निकलें।',
    'The saved offline identity has been removed. Server sign-out was not confirmed. Try signing out again when connected.',
  ],
  results: ['स्कूल के परिणाम', 'School results'],
  ownResults: ['मेरे परिणाम', 'My results'],
  students: ['विद्यार्थी खाते', 'Student accounts'],
  owner: ['प्लेटफ़ॉर्म प्रबंधन', 'Platform management'],
  lock: ['परिणाम लॉक करें', 'Lock results'],
  logout: ['खाते से बाहर निकलें', 'Sign out'],
} satisfies Record<string, Pair>
