/*
 * Holds the texts of the sign-in page as pairs of Hindi and English, under keys that the rest of
 * the page's code passes around in place of the texts. `words` has a pair for each key, and
 * `ownWords` replaces some of them for a learner. `t` in the view looks in `ownWords` first for
 * such an account and falls back to `words`: 'title' then comes from the former, 'loginSubmit'
 * from the latter. Limits such as 12–128 characters are written out in the texts, so a change to
 * the rules has to be repeated here in both languages.
 */
import type { Pair } from '../../common/text'
import { pleaseWait } from '../status'

/** What the page's script says. */
export const words = {
  checking: ['स्कूल का प्रवेश जाँच रहे हैं…', 'Checking your school sign-in…'],
  registered: [
    'यदि इस ईमेल से खाता बनाया जा सकता है, तो सत्यापन लिंक भेजा गया है। इनबॉक्स और स्पैम फ़ोल्डर देखें, लिंक खोलें और फिर प्रवेश करें।',
    'If this address can be used, a verification link has been sent. Check the inbox and spam folder, open the link, then sign in.',
  ],
  resetRequested: [
    'यदि यह ईमेल पंजीकृत है, तो पासवर्ड बदलने का लिंक भेजा गया है। इनबॉक्स और स्पैम फ़ोल्डर देखें।',
    'If this address is registered, a password reset link has been sent. Check the inbox and spam folder.',
  ],
  verified: [
    'ईमेल सत्यापित हो गया है। अब यूज़र आईडी या ईमेल और पासवर्ड से प्रवेश करें।',
    'Email verified. Sign in with your user ID or email and password.',
  ],
  passwordChanged: [
    'नया पासवर्ड सहेज दिया गया है। अब उससे फिर प्रवेश करें।',
    'Your new password has been saved. Sign in with it now.',
  ],
  signedOut: ['स्कूल का प्रवेश सत्र बंद हो गया है।', 'You have signed out of the school account.'],
  idSaved: ['आपकी यूज़र आईडी सहेज ली गई है।', 'Your user ID has been saved.'],
  copied: ['कोड कॉपी हो गया।', 'Code copied.'],
  copyManual: ['दिख रहा कोड चुनकर कॉपी करें या लिख लें।', 'Select the code to copy it, or write it down.'],
  idRequired: ['यूज़र आईडी या ईमेल लिखें।', 'Enter a user ID or email.'],
  usernameError: [
    'सही यूज़र आईडी लिखें, जैसे tarvel01। 3–32 अंग्रेज़ी अक्षर, अंक, बिंदु, डैश या अंडरस्कोर रखें। शुरुआत अक्षर या अंक से करें।',
    'Enter a valid user ID, such as tarvel01. Use 3–32 letters, digits, dots, hyphens or underscores, starting with a letter or digit.',
  ],
  usernameTaken: ['यह यूज़र आईडी उपलब्ध नहीं है। दूसरी आईडी चुनें।', 'This user ID is unavailable. Choose another.'],
  nameError: ['नाम में 2 से 120 अक्षर होने चाहिए।', 'The name must contain 2–120 characters.'],
  phoneError: [
    'सही संपर्क नंबर लिखें: 10 अंक, या +देश कोड सहित 7–15 अंक।',
    'Enter a valid contact number: 10 digits, or 7–15 digits with a +country code.',
  ],
  emailError: [
    'सही ईमेल पता लिखें, जैसे asha@example.in। अधिकतम 254 अक्षर।',
    'Enter a valid email address, such as asha@example.in, up to 254 characters.',
  ],
  passwordError: ['पासवर्ड में 12 से 128 अक्षर होने चाहिए।', 'The password must contain 12–128 characters.'],
  passwordRequired: ['अपना पासवर्ड लिखें।', 'Enter your password.'],
  confirmError: ['दोनों पासवर्ड एक जैसे होने चाहिए।', 'The two passwords must match.'],
  recoveryRequired: ['अपना रिकवरी कोड लिखें।', 'Enter your recovery code.'],
  recoveryInvalid: ['यूज़र आईडी और रिकवरी कोड जाँचें।', 'Check your user ID and recovery code.'],
  invalidCredentials: ['यूज़र आईडी, ईमेल या पासवर्ड जाँचें।', 'Check your user ID or email and your password.'],
  unverified: [
    'पहले ईमेल में आए सत्यापन लिंक से स्कूल का ईमेल सत्यापित करें, फिर प्रवेश करें।',
    'First verify the school email using the link in your email, then sign in.',
  ],
  invalidToken: [
    'यह लिंक अमान्य है, इस्तेमाल हो चुका है या इसकी समय सीमा समाप्त हो गई है। ईमेल में मिला नवीनतम लिंक खोलें। पासवर्ड बदलने के लिए नया लिंक माँग सकते हैं।',
    'This link is invalid, already used or expired. Open the latest email link. For a password reset, you can request a new link.',
  ],
  mailUnavailable: [
    'ईमेल भेजने की सेवा अभी उपलब्ध नहीं है। ईमेल भेजे जाने की पुष्टि नहीं हुई है। कृपया बाद में फिर प्रयास करें या व्यवस्थापक से संपर्क करें।',
    'The email service is currently unavailable. Email delivery has not been confirmed. Please try again later or contact the administrator.',
  ],
  network: [
    'सर्वर से संपर्क नहीं हो पाया। इंटरनेट कनेक्शन जाँचकर फिर प्रयास करें।',
    'Could not reach the server. Check your internet connection and try again.',
  ],
  rateLimited: [
    'बहुत से प्रयास हुए हैं। कुछ देर प्रतीक्षा करके फिर प्रयास करें।',
    'Too many attempts. Wait a little before trying again.',
  ],
  invalidFields: ['दी गई जानकारी जाँचें और फिर प्रयास करें।', 'Check the information you entered and try again.'],
  authRequired: ['आगे बढ़ने के लिए स्कूल के खाते में प्रवेश करें।', 'Sign in to your school account to continue.'],
  schoolChanged: [
    'इस डिवाइस में स्कूल का खाता बदल गया है। सही स्कूल का खाता देखने के लिए यह पेज फिर खोलें।',
    'The school account changed on this device. Reopen this page to check the current school account.',
  ],
  serverError: [
    'यह काम पूरा नहीं हो पाया। कृपया थोड़ी देर बाद फिर प्रयास करें।',
    'This could not be completed. Please try again shortly.',
  ],
  title: ['स्कूल प्रवेश · Lumora', 'School sign-in · Lumora'],
  forgotDescription: [
    'स्कूल का ईमेल लिखें। यदि यह पता पंजीकृत है, तो पासवर्ड बदलने का लिंक भेजा जाएगा।',
    'Enter your school email. If the address is registered, a password reset link will be sent.',
  ],
  verifyTitle: ['स्कूल का ईमेल सत्यापित करें', 'Verify your school email'],
  sessionTitle: ['आपके स्कूल का खाता तैयार है', 'Your school is signed in'],
  sessionDescription: [
    'गणित का अभ्यास शुरू करें। यह साझा डिवाइस हो तो जरूरत पड़ने पर स्कूल के खाते से बाहर निकलें।',
    'Continue to maths practice. On a shared device, sign out of the school account when needed.',
  ],
  email: ['स्कूल का अधिकृत ईमेल', 'Authorised school email'],
  note: [
    'स्कूल का खाता बनाने और प्रवेश करने के लिए इंटरनेट चाहिए। पासवर्ड केवल अधिकृत व्यक्ति के पास रखें।',
    'An internet connection is needed to register and sign in. Keep the password with the authorised person.',
  ],
  childPasswordHint: ['4 से 128 अक्षर या अंक रखें।', 'Use 4–128 characters. Letters and numbers are accepted.'],
  welcome: ['अपने स्कूल के साथ शुरुआत करें', 'Start with your school'],
  individualWelcome: ['आपका अपना गणित अभ्यास', 'Your own maths practice'],
  knownHint: ['पिछले खाते का ईमेल: ', 'Last account’s email hint: '],
  signedInHint: ['ईमेल: ', 'Email hint: '],
  loginTitle: ['अपने खाते में प्रवेश करें', 'Sign in to your account'],
  loginDescription: [
    'अपनी यूज़र आईडी या पंजीकृत ईमेल लिखें, फिर पासवर्ड।',
    'Enter your user ID or registered email, then your password.',
  ],
  registerTitle: ['अपने स्कूल या शिक्षा केंद्र का खाता बनाएँ', 'Register your school or education centre'],
  registerDescription: [
    'ऐसा ईमेल दें जिसे स्कूल के अधिकृत व्यक्ति देखते हों। प्रवेश करने से पहले ईमेल सत्यापित करें।',
    'Use an email address accessible to the school’s authorised person. Verify the email before signing in.',
  ],
  individualTitle: ['विद्यार्थी का अपना खाता बनाएँ', 'Create an individual student account'],
  individualDescription: [
    'यूज़र आईडी और पासवर्ड चुनें। ईमेल देना ज़रूरी नहीं है।',
    'Choose a user ID and password. Email is optional.',
  ],
  forgotTitle: ['नया पासवर्ड बनाएँ', 'Reset your password'],
  recoverTitle: ['रिकवरी कोड से नया पासवर्ड बनाएँ', 'Reset with a recovery code'],
  recoverDescription: [
    'खाता बनाते समय मिला रिकवरी कोड, अपनी यूज़र आईडी और नया पासवर्ड लिखें। स्कूल से मिले खाते के लिए अपने शिक्षक से मदद लें।',
    'Enter the code you saved at sign-up, your user ID and a new password. For a school-issued account, ask your teacher for help.',
  ],
  verifyDescription: [
    'नीचे दिया बटन दबाकर ईमेल की पुष्टि करें। फिर अपने पासवर्ड से प्रवेश करें।',
    'Confirm this email link using the button below. Then sign in with your password.',
  ],
  resetTitle: ['नया पासवर्ड चुनें', 'Choose a new password'],
  resetDescription: [
    'नया पासवर्ड सहेजने के बाद फिर से प्रवेश करें। जहाँ-जहाँ यह खाता खुला है, वहाँ भी फिर से प्रवेश करना होगा।',
    'After saving your new password, sign in again. All previous sign-in sessions will end.',
  ],
  personalSessionTitle: ['आपका प्रवेश हो गया है', 'You are signed in'],
  personalSessionDescription: [
    'अपने नाम से अभ्यास करें और अपने परिणाम देखें। दूसरा विद्यार्थी अपने अलग खाते से प्रवेश करे।',
    'Practise under your own name and view your own results. Use a separate account for another student.',
  ],
  userId: ['यूज़र आईडी', 'User ID'],
  loginId: ['यूज़र आईडी या ईमेल', 'User ID or email'],
  name: ['स्कूल / शिक्षा केंद्र का नाम', 'School / education centre name'],
  individualName: ['विद्यार्थी का नाम', 'Student name'],
  individualEmail: ['आपका / अभिभावक का ईमेल', 'Your email / parent’s email'],
  chooseGrade: ['कक्षा चुनें', 'Choose class'],
  passwordHint: [
    '12 से 128 अक्षर रखें। कई शब्दों से बना पासवर्ड याद रखना आसान होता है।',
    'Use 12–128 characters. A password made of several words can be easier to remember.',
  ],
  registrationPrivacy: [
    'आपका ईमेल और संपर्क नंबर खाते में प्रवेश, पासवर्ड बदलने और सेवा की सूचनाओं के लिए काम आते हैं। पंजीकरण की जानकारी Lumora के संचालक को दिखती है।',
    'Your email and contact number are used for account access, recovery and service updates. Registration details are visible to the Lumora owner.',
  ],
  individualPrivacy: [
    'ईमेल देने पर सत्यापन लिंक भेजा जाएगा। केवल यूज़र आईडी से खाता बनाने पर एक रिकवरी कोड मिलेगा, जो पासवर्ड भूलने पर काम आएगा।',
    'If you add an email, we send a verification link. With a user ID alone, you receive a password recovery code.',
  ],
  loginSubmit: ['प्रवेश करें', 'Sign in'],
  registerSubmit: ['खाता बनाएँ और ईमेल सत्यापित करें', 'Create account and verify email'],
  quickSubmit: ['विद्यार्थी खाता बनाएँ', 'Create student account'],
  forgotSubmit: ['पासवर्ड बदलने का लिंक माँगें', 'Request a reset link'],
  recoverSubmit: ['नया पासवर्ड सहेजें', 'Save new password'],
  resetSubmit: ['नया पासवर्ड सहेजें', 'Save new password'],
  verifySubmit: ['ईमेल की पुष्टि करें', 'Confirm email'],
  working: pleaseWait,
  showPassword: ['पासवर्ड दिखाएँ', 'Show password'],
  hidePassword: ['पासवर्ड छिपाएँ', 'Hide password'],
} satisfies Record<string, Pair>

/**
 * Works because `words` is checked with `satisfies` and not declared as a `Record<string, Pair>`,
 * which would make this type any string at all. As it is, a misspelt key in `forms`, in a call of
 * `tell` or in the failure tables of `work.ts` doesn't compile, and neither does removing a text
 * that is still in use there. `ownWords` is bound by it too: it can reword a key of `words` but
 * not bring in one of its own, so a new text for learners needs a general version first.
 */
export type Word = keyof typeof words

/** The same for a learner, who signs in without a school. */
export const ownWords: Partial<Record<Word, Pair>> = {
  title: ['खाते में प्रवेश · Lumora', 'Sign-in · Lumora'],
  note: [
    'खाता बनाने और प्रवेश करने के लिए इंटरनेट चाहिए। पासवर्ड केवल अधिकृत व्यक्ति के पास रखें।',
    'An internet connection is needed to register and sign in. Keep the password with the authorised person.',
  ],
  forgotDescription: [
    'अपना ईमेल लिखें। यदि यह पता पंजीकृत है, तो पासवर्ड बदलने का लिंक भेजा जाएगा।',
    'Enter your email. If the address is registered, a password reset link will be sent.',
  ],
  verifyTitle: ['अपना ईमेल सत्यापित करें', 'Verify your email'],
  sessionTitle: ['आपका खाता तैयार है', 'Your school is signed in'],
  sessionDescription: [
    'गणित का अभ्यास शुरू करें। यह साझा डिवाइस हो तो जरूरत पड़ने पर अपने खाते से बाहर निकलें।',
    'Continue to maths practice. On a shared device, sign out of the account when needed.',
  ],
  email: ['आपका / अभिभावक का ईमेल', 'Authorised email'],
  checking: ['आपका प्रवेश जाँच रहे हैं…', 'Checking your account sign-in…'],
  signedOut: ['आपका प्रवेश सत्र बंद हो गया है।', 'You have signed out of the account.'],
  unverified: [
    'पहले ईमेल में आए सत्यापन लिंक से अपना ईमेल सत्यापित करें, फिर प्रवेश करें।',
    'First verify the email using the link in your email, then sign in.',
  ],
  authRequired: ['आगे बढ़ने के लिए अपने खाते में प्रवेश करें।', 'Sign in to your account to continue.'],
  nameError: ['विद्यार्थी के नाम में 1 से 120 अक्षर होने चाहिए।', 'The student name must contain 1–120 characters.'],
  schoolChanged: [
    'इस डिवाइस में खाता बदल गया है। सही खाता देखने के लिए यह पेज फिर खोलें।',
    'The account changed on this device. Reopen this page to check the current account.',
  ],
}
