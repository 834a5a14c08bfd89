/*
 * Builds the web app manifest for one language; the start page and the description follow the
 * language, while id and scope stay the same for both.
 */
import { type Lang, say, type Text } from '../common/text'

/**
 * Hindi stands first and English second, the order that say() picks from.
 */
const description: Text = [
  'कक्षा 1–12 का NCERT और हरियाणा बोर्ड का गणित, हिंदी और अंग्रेज़ी में, अध्यायों के PDF टेस्ट के साथ।',
  'Classes 1–12 maths, Hindi and English, NCERT and Haryana, with chapter PDF tests.',
]

/**
 * icon(192) points to /icon-192.png at the site's root.
 */
const icon = (size: number) => ({
  src: `/icon-${size}.png`,
  sizes: `${size}x${size}`,
  type: 'image/png',
  purpose: 'any maskable',
})

/** What the site tells a device that puts it on its home screen. */
export const manifest = (lang: Lang) => ({
  id: '/',
  scope: '/',
  name: 'Lumora | Tarvel',
  short_name: 'Lumora',
  lang,
  description: say(description, lang),
  start_url: lang === 'en' ? '/english.html' : '/',
  display: 'standalone',
  background_color: '#eff5ff',
  theme_color: '#274fca',
  icons: [icon(192), icon(512)],
})
