/** The short form of the agreement that the app carries with it. Blank lines part its paragraphs. */
export const termData = {
  defination:
    'This agreement is between you, the customer named in the order, and Tuvora, which provides your mobile service.\n\n“Services” are the calls, texts and data of your plan. “SIM” is the card or the eSIM with which you use them.',
  data: [
    {
      title: 'Our services',
      disc: 'We provide the services with reasonable skill and care, wherever our network reaches. Coverage and speed depend on where you are and on your phone.\n\nWe tell you at least a month before a price or a plan changes to your disadvantage. You may then leave free of charge.',
    },
    {
      title: 'What you agree to',
      disc: 'You pay the price that was shown when you ordered, and use the services lawfully and for yourself.\n\nKeep your SIM and your password safe. Tell us at once when one is lost, so that we can block it.',
    },
    {
      title: 'If something goes wrong',
      disc: 'We answer for losses that we cause and could foresee, but not for faults beyond our control. Your rights by law stay as they are.\n\nPlease bring a complaint to our team first. The Tuvora name, logo and app remain ours.',
    },
  ],
} as const;
