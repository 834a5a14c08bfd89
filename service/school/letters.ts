import type { AccountType, Request } from '../../src/accounts/protocol'

/** A mail in both languages, each with the address of the sign-in page in its own. */
export type Letter = { subject: string; text: string }

type Page = (lang: 'hi' | 'en') => string

/** Parents may give the same address for each of their children. */
const oneAccount = [
  'दूसरे बच्चे का खाता बनाना हो, तो ईमेल न लिखें, बस उसके लिए नई यूज़र आईडी चुनें। एक ईमेल पर एक ही खाता चल सकता है।',
  'To register another child, leave the email address out and choose a new user ID. One email address holds one account.',
]

function letter(subject: string, hindi: string, english: string, accountType?: AccountType): Letter {
  const [inHindi, inEnglish] = accountType === 'individual' ? oneAccount.map(text => `${text}\n\n`) : ['', '']
  return {
    subject: `Lumora: ${subject}`,
    text: `नमस्ते!\n\n${hindi}\n\n${inHindi}Lumora\n\n———\n\nHello!\n\n${english}\n\n${inEnglish}Lumora\n`,
  }
}

/** A dot before letters makes a link of them, also when a sign that nobody sees stands between. */
const apart = (text: string) => text.replace(/[.。](?=\p{Cf}*\p{L}[^\s.])/gu, '$& ')

/** What can be dialled is seven digits without a letter between them, or ten whatever there is between them. */
const withoutNumbers = (text: string) =>
  text.replace(/\+?\p{N}([^\p{L}\p{N}]*\p{N}){6,}/gu, '…').replace(/\p{N}(\P{N}*\p{N}){9,}/gu, '…')

/** A name without phone numbers, web and mail addresses: strangers would advertise with them. */
function withoutLinks(name: string) {
  // A single word may be a user ID such as "asha.sharma", which names whoever gave no name.
  const plain = (/\s/.test(name) ? name : apart(name)).normalize('NFKC') // which knows "．" and "＠" too
  const words = withoutNumbers(plain).split(/\s+/)
  return apart(words.map(word => (/@|\/\/|[.。](.*\/|\p{Cf}*\p{Ll}{2})/u.test(word) ? '…' : word)).join(' '))
}

type Registered = Pick<Request<'POST register'>, 'accountType' | 'name' | 'username'>

/** Strangers may register with the same e-mail address, so it names the account that its link opens. */
export function welcomeLetter(page: Page, { accountType, name, username = '' }: Registered): Letter {
  const shownId = withoutNumbers(username) === username && apart(username)
  const account = (nameLabel: string, idLabel: string) =>
    `${nameLabel}: ${withoutLinks(name)}${shownId ? `\n${idLabel}: ${shownId}` : ''}`
  const isLearner = accountType === 'individual'
  return letter(
    'अपना खाता चालू करें / Activate your account',
    `Lumora में आपका स्वागत है। इस ईमेल से यह खाता बनाया गया है:

${account('नाम', 'यूज़र आईडी')}

अगर यह आपका ${isLearner ? 'या आपके बच्चे का' : 'ही'} खाता है, तो इसे चालू करने के लिए यह लिंक खोलें:

${page('hi')}

यह लिंक एक हफ़्ते तक काम करेगा। अगर यह किसी और का खाता है, तो लिंक न खोलें; आपको कुछ करने की ज़रूरत नहीं है।`,
    `Welcome to Lumora. This account has been created with your email address:

${account('Name', 'User ID')}

If it is yours${isLearner ? ' or your child’s' : ''}, open this link to start using it:

${page('en')}

It works for a week. If the account is somebody else’s, do not open the link: there is nothing you need to do.`,
    accountType,
  )
}

/** For whoever registers again, be it for another child. */
export const knownLetter = (page: Page, accountType: AccountType): Letter =>
  letter(
    'आपका खाता पहले से है / You already have an account',
    `अभी किसी ने इस ईमेल से Lumora पर नया खाता बनाने की कोशिश की। इस ईमेल से आपका खाता पहले से बना है। यहाँ उसी में प्रवेश करें:

${page('hi')}

पासवर्ड याद न हो, तो उसी पेज पर नया पासवर्ड बना सकते हैं। अगर यह कोशिश आपने नहीं की थी, तो आपको कुछ करने की ज़रूरत नहीं है।`,
    `Someone has just tried to create a new Lumora account with this email address. You already have one and can sign in with it here:

${page('en')}

If you have forgotten the password, you can choose a new one on the same page. If it was not you, there is nothing you need to do.`,
    accountType,
  )

export const resetLetter = (page: Page): Letter =>
  letter(
    'नया पासवर्ड चुनें / Choose a new password',
    `नया पासवर्ड चुनने के लिए यह लिंक खोलें:

${page('hi')}

यह लिंक केवल एक बार और एक घंटे तक ही काम करेगा। अगर आपने नया पासवर्ड नहीं माँगा है, तो आपको कुछ करने की ज़रूरत नहीं है: आपका पासवर्ड नहीं बदला है।`,
    `Open this link to choose a new password:

${page('en')}

It works once, within an hour. If you did not ask for a new password, there is nothing you need to do: your password is unchanged.`,
  )
