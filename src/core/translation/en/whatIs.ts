/**
 * Explains the six jars and the two kinds of income to the user. The texts come in pairs: a key
 * with the ending Label holds the question, and the same key without it holds the answer, so
 * playLabel belongs to play. The shares named in the jar texts add up to the whole income: 55% for
 * necessities, 10% each for play, education, financial freedom and long-term saving, and 5% for
 * give. If one share changes, another text has to change too, or the advice no longer adds up to
 * 100%.
 */
export const whatIs = {
  necessitiesLabel: 'What is "Necessities"?',
  necessities:
    "Necessities are the things you can't live without: rent, food, electricity and water, transport, health care. This jar usually takes the largest share of your income, about 55%. If it keeps running dry, look for a bill you can lower before you touch the other jars.",
  playLabel: 'What is "Play"?',
  play: 'Play is guilt-free spending money: a nice dinner, a weekend trip, a gift to yourself. Put in about 10% of your income and spend it all, every month. Saving is much easier when you also treat yourself.',
  educationLabel: 'What is "Education"?',
  education:
    'Education is money you invest in yourself: books, courses, workshops, a new language. About 10% of your income is a good start. What you learn stays with you and often pays back more than anything else you buy.',
  financialFreedomLabel: 'What is "Financial Freedom"?',
  financialFreedom:
    'Financial freedom means that your money earns enough for you to live on. This jar is the seed: use it only for investments that bring in more money, such as savings, shares or a small business. Put in about 10% of your income and never spend it on anything else.',
  longTermLabel: 'What is "Long-term saving"?',
  longTerm:
    "Long-term saving is for big plans that take time: a house, a car, a wedding, your children's education. It is also your safety net when something unexpected happens. Put in about 10% of your income and let it grow.",
  giveLabel: 'What is "Give"?',
  give: 'Give is money for others: a donation, help for a friend in need, a present for someone you love. About 5% of your income is enough to make a difference.',
  activeIncomeLabel: 'What is "Active income"?',
  activeIncome:
    'Active income is the money you earn with your time and work: salary, wages, tips, commissions, freelance jobs. It stops when you stop working.',
  passiveIncomeLabel: 'What is "Passive income"?',
  passiveIncome:
    'Passive income keeps coming in with little daily work: rent from a property, interest, dividends, royalties. The more of it you have, the closer you are to financial freedom.',
}
