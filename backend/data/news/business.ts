import type { Story } from './story';

export const business: Story[] = [
  {
    headers: ['Pupils open a repair shop in {town}', 'Do not bin that {thing}: a school shop mends it'],
    subCategory: 'START-UPS',
    tags: ['Repairs', 'Young people', 'Money'],
    words: { thing: ['toaster', 'kettle', 'lamp', 'radio', 'hairdryer', 'fan', 'torch'] },
    summary: [
      'On Fridays, pupils of {school} run a small repair shop. People from {town} bring in a broken {thing} and pay only when it works again.',
      'A retired electrician checks every plug before anything leaves the table.',
      'Half of the money goes into new tools, the other half into the class trip.',
      'The young owners have learned that the hardest part of a business is not the soldering, but a friendly "no".',
    ],
    question: {
      text: 'When do customers of the school repair shop in {town} pay?',
      answer: 'When the thing works again',
      wrong: ['When they hand it in', 'A month later', 'Never'],
    },
  },
  {
    headers: ['How a bakery in {town} stopped throwing bread away', "Yesterday's bread becomes a bestseller in {town}"],
    subCategory: 'FOOD',
    tags: ['Food', 'Waste', 'Money'],
    words: { product: ['crunchy crackers', 'bread pudding', 'breadcrumbs in jars', 'cinnamon toast sticks'] },
    summary: [
      'Every evening, a bakery in {town} had forty loaves left over. Now it turns them into {product}, which sell better than the bread did.',
      'The idea came from an apprentice who was sad to see good food in the bin.',
      'The bakery counts its leftovers each night, and the numbers help it to bake the right amount the next day.',
      'Two other shops have asked for the recipe and got it for free.',
    ],
    question: { text: 'What does the bakery in {town} make from its leftover bread?', answer: '{product}' },
  },
  {
    headers: [
      'Toy maker in {town} lends toys instead of selling them',
      'Rent a {toy}: a shop in {town} tries something new',
    ],
    subCategory: 'RETAIL',
    tags: ['Toys', 'Sharing', 'Money'],
    words: { toy: ['train set', 'puppet theatre', 'marble run', "doll's house", 'kite'] },
    summary: [
      'A toy shop in {town} noticed that most toys are loved for about six weeks. So it began to lend them out by the month.',
      'When a {toy} comes back, it is cleaned, checked and wrapped for the next child.',
      'Anyone who cannot part with a favourite may buy it, and the rent already paid is taken off the price.',
      'The owner earns a little less on each toy, but no longer has to store three hundred of them.',
    ],
    question: {
      text: 'What does the toy shop in {town} do with its toys?',
      answer: 'It lends them out',
      wrong: ['It gives them to hospitals', 'It sells them at half price', 'It mends them for free'],
    },
  },
  {
    headers: ['Why {product} costs more this month', 'The price of {product} is up, and the weather is to blame'],
    subCategory: 'MARKETS',
    tags: ['Prices', 'Weather', 'Money'],
    words: {
      product: ['chocolate', 'orange juice', 'olive oil', 'vanilla ice cream', 'rice', 'honey', 'coffee'],
      source: ['cocoa', 'oranges', 'olives', 'vanilla', 'rice', 'honey', 'coffee beans'],
    },
    summary: [
      'Shoppers pay more for {product} at the moment. Growers had too little rain at the wrong time, so there is less to go round.',
      'When many people want something and there is little of it, the price goes up. Economists call this supply and demand.',
      'Traders at the market of {town} expect fresh {source} to arrive in about two months.',
      'Until then, shops suggest smaller packs and a look at the price per kilo, which is printed on the shelf.',
    ],
    question: {
      text: 'Why does {product} cost more at the moment?',
      answer: 'There was too little rain',
      wrong: ['Fewer people want to buy it', 'The packs have become bigger', 'The shops are open for longer'],
    },
  },
  {
    headers: [
      'Workers in {town} buy the factory they work in',
      'From worker to owner: a {product} factory starts again',
    ],
    subCategory: 'COMPANIES',
    tags: ['Jobs', 'Teamwork'],
    words: { product: ['bicycle', 'pencil', 'umbrella', 'shoe', 'button', 'drum'] },
    summary: [
      'The owner of a small {product} factory in {town} wanted to retire, and nobody wished to buy it. Then the 34 people who work there put their savings together.',
      'Now each of them owns a part, and each has one vote when something important is decided.',
      'The first decision was easy: a kitchen with a window.',
      'A bank lent the rest of the money after it had seen the order book, which is full until next summer.',
    ],
    question: {
      text: 'Who bought the {product} factory in {town}?',
      answer: 'The people who work there',
      wrong: ['The town', 'A bigger factory', "The owner's children"],
    },
  },
  {
    headers: ['Market day in {town} moves to the evening', 'Shopping by lantern light: {town} tries a night market'],
    subCategory: 'RETAIL',
    tags: ['Markets', 'Food'],
    words: { hour: ['nine', 'ten', 'half past nine'] },
    summary: [
      'Few people had time for the morning market in {town}, so the traders turned the day around. The stalls now open at five and close at {hour}.',
      'Families come after work, stay for a bowl of noodles and carry their vegetables home under the street lamps.',
      'Sales have doubled for the cheese stall, while the flower seller still prefers the morning sun.',
      'The town will try the new hours for three months and then ask everybody what they think.',
    ],
    question: {
      text: 'When does the market in {town} open now?',
      answer: "At five o'clock in the evening",
      wrong: ["At six o'clock in the morning", 'At noon', "At seven o'clock in the evening"],
    },
  },
  {
    headers: [
      '{name} sells {product} and gives every tenth one away',
      'Every tenth {one} is free, but not for the buyer',
    ],
    subCategory: 'START-UPS',
    tags: ['Helping', 'Money', 'Inventors'],
    words: {
      product: [
        'raincoats',
        'school bags',
        'reading lamps',
        'warm socks',
        'lunch boxes',
        'notebooks',
        'bicycle lights',
      ],
      one: ['raincoat', 'school bag', 'reading lamp', 'pair of socks', 'lunch box', 'notebook', 'bicycle light'],
    },
    summary: [
      '{name} makes {product} in a workshop in {town}. Nine are sold, and the tenth goes to a child who needs it.',
      'The buyers like to know where their money goes, and a small card tells them.',
      'In the first year the workshop made no profit at all. In the second it could hire two people.',
      'Schools suggest who should get the gifts, so nobody has to ask for one.',
    ],
    question: {
      text: 'What happens to every tenth {one} that {name} makes?',
      answer: 'A child who needs it gets it',
      wrong: ['It is sold at half price', 'The best customer gets it', 'It is kept as a spare one'],
    },
  },
  {
    headers: [
      'Company in {town} gives its staff a day a month to try ideas',
      'One free day, forty new ideas: a firm in {town} experiments',
    ],
    subCategory: 'RESEARCH',
    tags: ['R&D', 'Jobs', 'Inventors'],
    words: {
      firm: ['A maker of garden tools', 'A small paint company', 'A firm that builds lifts', 'A maker of sports shoes'],
      idea: [
        'a spade for people with sore backs',
        'paint that shows where it is still wet',
        'a lift button for elbows',
        'a shoe that can be taken apart for washing',
      ],
    },
    summary: [
      '{firm} in {town} lets everybody work on an idea of their own for one day a month. The best one so far is {idea}.',
      'Research and development is often done in closed laboratories. Here the cook and the driver take part, too.',
      'Most ideas fail, and the company hangs them on a wall with the title "Good to know".',
      "Three of last year's forty ideas are now for sale.",
    ],
    question: {
      text: 'What may everybody at a company in {town} do for one day a month?',
      answer: 'Work on an idea of their own',
      wrong: ['Work from home', 'Be the boss', 'Go home at noon'],
    },
  },
];
