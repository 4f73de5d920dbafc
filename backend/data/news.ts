const publishers = {
  harbour: { name: 'The Harbour Post', publicationUrl: '/images/newspaper.png' },
  young: { name: 'Young Observer', publicationUrl: '/images/newspaper.png' },
};

export const articles = [
  {
    ...publishers.harbour,
    _id: 'article-otters',
    slug: 'otters-return-to-the-city-river',
    title: 'Otters return to the city river',
    description: 'Cleaner water has brought a family of otters back to the old harbour after forty years.',
    category: 'Environment',
  },
  {
    ...publishers.young,
    _id: 'article-telescope',
    slug: 'pupils-build-a-telescope',
    title: 'Pupils build a telescope from a drainpipe',
    description: 'It shows the rings of Saturn and cost less than a football.',
    category: 'Science',
  },
  {
    ...publishers.harbour,
    _id: 'article-night-trains',
    slug: 'night-trains-are-back',
    title: 'Night trains are back',
    description: 'Three new lines let travellers fall asleep at the lake and wake up by the sea.',
    category: 'World',
  },
  {
    ...publishers.young,
    _id: 'article-relay',
    slug: 'village-relay-team-wins-gold',
    title: 'Village relay team wins gold',
    description: 'Four cousins who trained on a farm track beat the favourites by a tenth of a second.',
    category: 'Sports',
  },
  {
    ...publishers.harbour,
    _id: 'article-battery',
    slug: 'a-battery-made-of-sand',
    title: 'A battery made of sand',
    description: 'A town stores the summer sun in a silo and heats its school with it in winter.',
    category: 'Science',
  },
];
