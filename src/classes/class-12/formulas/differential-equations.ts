/*
 * Provides the revision data for differential equations as one constant object that goes from
 * classifying an equation, through the methods of solving it, to fixing the constant by an initial
 * condition.
 */
import type { Collection } from '../../kit/formulas'

export const differentialMethods = {
  slug: 'differential-methods',
  chapter: 9,
  name: ['अवकल समीकरण हल करने की विधियाँ', 'methods of differential equation'],
  rule: ['y′+P(x)y=Q(x) का समाकलन गुणक I=e^(∫P dx) है।', 'For y′+P(x)y=Q(x), the integrating factor is I=e^(∫P dx).'],
  tip: [
    'चरों को अलग करने के लिए y के किसी फलन से भाग दें, तो उस फलन के शून्यक अलग से जाँचें। वे भी अचर हल हो सकते हैं।',
    'If you divide by a function of y to separate the variables, check the zeros of that function separately. They can be constant solutions too.',
  ],
  alike: [[3, 4]],
  rows: [
    [
      ['अवकल समीकरण की कोटि', 'order of differential equation'],
      ['उच्चतम अवकलज की कोटि', 'order of the highest derivative'],
      [
        '(y″)³+y′=0 में उच्चतम अवकलज y″ है, इसलिए कोटि 2 है।',
        'The highest derivative in (y″)³+y′=0 is y″, so the order is 2.',
      ],
      ['(y″)³+y′=0 की कोटि कितनी है?', 'What is the order of (y″)³+y′=0?'],
      '2',
    ],
    [
      ['घात की परिभाषा (समीकरण अवकलजों में बहुपद हो)', 'Definition of degree (derivatives have polynomial form)'],
      ['उच्चतम कोटि के अवकलज का उच्चतम घातांक', 'Highest exponent of the highest-order derivative in polynomial form'],
      [
        '(y″)³+y′=0 में y″ का घातांक 3 है, इसलिए समीकरण की घात 3 है।',
        'In (y″)³+y′=0 the exponent of y″ is 3, so the degree is 3.',
      ],
      ['(y″)³+y′=0 की घात कितनी है?', 'What is the degree of (y″)³+y′=0?'],
      '3',
    ],
    [
      ['y′=f(x)g(y) में चरों का पृथक्करण, g(y)≠0', 'Separation of y′=f(x)g(y), g(y)≠0'],
      '∫dy/g(y)=∫f(x)dx+C',
      [
        'y≠0 हो, तो y′=xy से ln|y| = x²/2+C मिलता है। y=0 भी एक हल है।',
        'For y≠0, y′=xy gives ln|y| = x²/2+C. The constant y=0 is a solution too.',
      ],
    ],
    [
      ['समघातीय समीकरण y′=F(y/x) में प्रतिस्थापन, x≠0', 'Substitution for the homogeneous equation y′=F(y/x), x≠0'],
      'y=vx, y′=v+xv′',
      ['y′=1+y/x से v+xv′ = 1+v मिलता है, इसलिए v′ = 1/x।', 'The equation y′=1+y/x becomes v+xv′ = 1+v, so v′ = 1/x.'],
    ],
    [
      ['समघातीय समीकरण dx/dy=G(x/y) में प्रतिस्थापन, y≠0', 'Substitution for the homogeneous equation dx/dy=G(x/y), y≠0'],
      'x=vy, dx/dy=v+y(dv/dy)',
      [
        'dx/dy=1+x/y से v+y(dv/dy) = 1+v मिलता है, इसलिए y(dv/dy) = 1।',
        'The equation dx/dy=1+x/y becomes v+y(dv/dy) = 1+v, so y(dv/dy) = 1.',
      ],
    ],
    [
      ['रैखिक समीकरण y′+P(x)y=Q(x) का हल', 'Solution of linear y′+P(x)y=Q(x)'],
      'yI=∫Q(x)I dx+C, I=e^(∫P dx)',
      ['y′+y=1 में I=eˣ है। yeˣ = eˣ+C से y = 1+Ce⁻ˣ मिलता है।', 'In y′+y=1 we have I=eˣ. Then yeˣ = eˣ+C, so y = 1+Ce⁻ˣ.'],
    ],
    [
      ['रैखिक समीकरण dx/dy+P(y)x=Q(y) का हल', 'Solution of linear dx/dy+P(y)x=Q(y)'],
      'xJ=∫Q(y)J dy+C, J=e^(∫P(y)dy)',
      ['dx/dy+x=0 में J=eʸ है, इसलिए xeʸ = C।', 'In dx/dy+x=0 we have J=eʸ, so xeʸ = C.'],
    ],
    [
      ['प्रारंभिक शर्त रखने से मिला हल', 'Solution obtained by placing initial condition'],
      ['एक विशिष्ट हल', 'A particular solution'],
      ['y=Ceˣ में y(0)=3 से C = 3 और y = 3eˣ मिलता है।', 'In y=Ceˣ, y(0)=3 gives C = 3 and y = 3eˣ.'],
    ],
  ],
} as const satisfies Collection
