/** A mail in both languages, each with the address of the sign-in page in its own. */
export type Letter = { subject: string; text: string }

type Page = (lang: 'hi' | 'en') => string

const letter = (subject: string, hindi: string, english: string): Letter => ({
  subject: `Lumora: ${subject}`,
  text: `नमस्ते!\n\n${hindi}\n\nLumora\n\n———\n\nHello!\n\n${english}\n\nLumora\n`,
})

/** A dot before letters makes a link of them. */
const apart = (text: string) => text.replace(/\.(?=\p{L}[^\s.])/gu, '. ')

/** A name without web and mail addresses and phone numbers: strangers would advertise with them. */
const withoutLinks = (name: string) =>
  apart(name.replace(/\S*([/@]|\.[a-z]{2})\S*|\+?\d[\d ()-]{5,}\d/g, '…').replace(/\s+/g, ' '))

/** Strangers may register with the same e-mail address, so it names the account that its link opens. */
export function welcomeLetter(page: Page, { name, username }: { name: string; username?: string }): Letter {
  const account = (nameLabel: string, idLabel: string) =>
    `${nameLabel}: ${withoutLinks(name)}${username ? `\n${idLabel}: ${apart(username)}` : ''}`
  return letter(
    'अपना खाता चालू करें / Activate your account',
    `Lumora में आपका स्वागत है। इस ईमेल से यह खाता बनाया गया है:

${account('नाम', 'यूज़र आईडी')}

अगर यह आपका ही खाता है, तो इसे चालू करने के लिए यह लिंक खोलें:

${page('hi')}

यह लिंक 48 घंटे तक काम करेगा। अगर यह खाता आपने नहीं बनाया है, तो लिंक न खोलें; आपको कुछ करने की ज़रूरत नहीं है।`,
    `Welcome to Lumora. This account has been created with your email address:

${account('Name', 'User ID')}

If it is yours, open this link to start using it:

${page('en')}

It works for 48 hours. If you did not create this account, do not open the link: there is nothing you need to do.`,
  )
}

export const knownLetter = (page: Page): Letter =>
  letter(
    'आपका खाता पहले से है / You already have an account',
    `अभी किसी ने इस ईमेल से Lumora पर नया खाता बनाने की कोशिश की। इस ईमेल से आपका खाता पहले से बना है। यहाँ उसी में प्रवेश करें:

${page('hi')}

पासवर्ड याद न हो, तो उसी पेज पर नया पासवर्ड बना सकते हैं। अगर यह कोशिश आपने नहीं की थी, तो आपको कुछ करने की ज़रूरत नहीं है।`,
    `Someone has just tried to create a new Lumora account with this email address. You already have one and can sign in with it here:

${page('en')}

If you have forgotten the password, you can choose a new one on the same page. If it was not you, there is nothing you need to do.`,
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
