import type { AccountType, Request } from '../../src/accounts/protocol'

/** A mail in both languages, each with the address of the sign-in page in its own. */
export type Letter = { subject: string; text: string }

type Page = (lang: 'hi' | 'en') => string

/** A phone shows some 40 signs of a subject, and beside it the sender's name, Lumora. */
const letter = (subject: string, hindi: string, english: string): Letter => ({
  subject,
  text: `नमस्ते!\n\n${hindi}\n\nLumora\n\n———\n\nHello!\n\n${english}\n\nLumora\n`,
})

/** Parents may give the same address for each of their children. */
const anotherChild = (accountType: AccountType) =>
  accountType === 'individual'
    ? [
        '\n\nएक ईमेल पते पर एक ही खाता चलता है। दूसरे बच्चे का खाता बनाते समय अलग यूज़र आईडी चुनें और ईमेल न लिखें।',
        '\n\nOne email address holds one account. To register another child, choose a different user ID and leave the email address out.',
      ]
    : ['', '']

/** Ten digits, as India dials them; years, dates and roll numbers have fewer, and an address has longer words between. */
const phoneNumber = /\+?\p{N}(\P{N}{0,6}\p{N}){9,}/gu

const address = /\S*(@|\/\/|[.。](com|in|org|net|info|xyz|me|ly)(?!\p{L}))\S*/giu

/** Such a dot makes a link of a name. Single letters, as in "D.A.V." and "रा.प्रा.वि.", make none. */
const dotBeforeWord = /[.。](?=\p{L}\p{M}*(?<!\u094d)\p{L})/gu

/** A name or a user ID without phone numbers, web and mail addresses: strangers would advertise with them. */
const withoutLinks = (name: string) =>
  name
    .normalize('NFKC') // makes "." of "．"
    .replace(/(?<!\p{M})\p{Cf}/gu, '') // signs that nobody sees, which Hindi needs after a mark alone
    .replace(phoneNumber, '…')
    .replace(address, '…')
    .replace(dotBeforeWord, '$& ')
    .replace(/\s+/g, ' ')

type Registered = Pick<Request<'POST register'>, 'accountType' | 'name' | 'username'>

/** Strangers may register with the same e-mail address, so it names the account that its link opens. */
export function welcomeLetter(page: Page, { accountType, name, username = '' }: Registered): Letter {
  const shownId = withoutLinks(username)
  const isWhole = shownId && !shownId.includes('…')
  const account = (nameLabel: string, idLabel: string) =>
    `${nameLabel}: ${withoutLinks(name)}${isWhole ? `\n${idLabel}: ${shownId}` : ''}`
  const isLearner = accountType === 'individual'
  const [inHindi, inEnglish] = anotherChild(accountType)
  return letter(
    'अपना खाता चालू करें / Activate your account',
    `Lumora में आपका स्वागत है। आपके ईमेल पते से यह खाता बनाया गया है:

${account('नाम', 'यूज़र आईडी')}

अगर यह खाता आपका ${isLearner ? 'या आपके बच्चे का ' : ''}है, तो इसे चालू करने के लिए यह लिंक खोलें:

${page('hi')}

यह लिंक एक हफ़्ते तक काम करेगा। अगर यह खाता किसी और का है, तो लिंक न खोलें। आपको कुछ करने की ज़रूरत नहीं है।${inHindi}`,
    `Welcome to Lumora. This account has been created with your email address:

${account('Name', 'User ID')}

If it is yours${isLearner ? ' or your child’s' : ''}, open this link to start using it:

${page('en')}

It works for a week. If the account is somebody else’s, do not open the link: there is nothing you need to do.${inEnglish}`,
  )
}

/** For whoever registers again, be it for another child. */
export function knownLetter(page: Page, accountType: AccountType): Letter {
  const [inHindi, inEnglish] = anotherChild(accountType)
  return letter(
    'आपका खाता पहले से है / You already have an account',
    `अभी-अभी किसी ने आपके ईमेल पते से Lumora पर नया खाता बनाने की कोशिश की है। इस पते से आपका एक खाता पहले से है।${inHindi}

अपने पुराने खाते में यहाँ प्रवेश करें:

${page('hi')}

पासवर्ड याद न हो, तो उसी पेज पर नया पासवर्ड बनाएँ। अगर नया खाता आप नहीं बना रहे थे, तो आपको कुछ करने की ज़रूरत नहीं है।`,
    `Someone has just tried to create a new Lumora account with your email address. You already have one.${inEnglish}

Sign in to your existing account here:

${page('en')}

If you have forgotten the password, choose a new one on the same page. If you were not creating an account, there is nothing you need to do.`,
  )
}

export const resetLetter = (page: Page): Letter =>
  letter(
    'नया पासवर्ड चुनें / Choose a new password',
    `नया पासवर्ड चुनने के लिए यह लिंक खोलें:

${page('hi')}

यह लिंक केवल एक बार और एक घंटे तक काम करेगा। अगर आपने नया पासवर्ड नहीं माँगा, तो आपको कुछ करने की ज़रूरत नहीं है। आपका पासवर्ड नहीं बदला है।`,
    `Open this link to choose a new password:

${page('en')}

It works once, within an hour. If you did not ask for a new password, there is nothing you need to do: your password is unchanged.`,
  )
