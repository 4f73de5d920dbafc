import type { CategoryKey, TopicKey } from './categories';

/** Each text is told three times, by different people: every "{a|b|c}" takes the word of that telling. */
export const posts: Record<TopicKey, Record<CategoryKey, string>> = {
  ACADEMICS: {
    SCIENCE_AND_TECHNOLOGY:
      'Today {Class 7|Class 9|Class 6} found out why {a spoon bends in a glass of water|the sky turns red in the evening|ice floats}. We drew our guesses first, then tested them. Only {two|four|three} of us had it right!',
    ART_AND_CRAFT:
      'We are learning about {perspective|warm and cold colours|shading with three pencils}. One lesson, one {street corner|bowl of fruit|old shoe}, and twenty-six completely different drawings.',
    SPORTS_AND_FITNESS:
      'A physics lesson on the {basketball court|running track|cricket pitch}: we measured {the best angle for a free throw|how long a start really takes|how far a ball rolls on wet grass}. Homework has never been this sweaty.',
    MUSIC_AND_DANCE:
      'Did you know that {half a string sounds one octave higher|a drum changes its voice in the rain|clapping in threes against twos is real maths}? We tried it with {a guitar|four tablas|the whole class} and the numbers fit.',
    BOOKS_AND_WRITING:
      'Our {English|Hindi|library} class rewrote the ending of {a fairy tale|a newspaper story|the first chapter}. The rule: no new characters, at most {ten|eight|twelve} sentences. It is harder than it sounds.',
    NATURE_AND_CLIMATE:
      'Week {three|five|six} of our {bean|sunflower|spinach} diary. The pot by the window is {4 cm|7 cm|3 cm} ahead of the one in the corridor. Next we test what happens with less water.',
    MATHS_AND_PUZZLES:
      'Fractions with {pizza|chapatis|a chocolate bar}: the fastest way to understand why {one third is more than one quarter|two sixths are one third|half of a half is a quarter}. Nothing was left for the teacher.',
    DEBATE_AND_SPEAKING:
      'This term everyone gives one {three|two|four}-minute talk without notes. I was first, about {bridges|my grandmother’s village|sharks}. My knees shook, but nobody saw it behind the desk.',
    HEALTH_AND_WELLBEING:
      'In {biology|science|sports class} we counted our pulse before and after {stairs|skipping|ten squats}. Mine went from {72 to 131|68 to 120|80 to 144}. After two minutes it was nearly back. Hearts are amazing.',
    COMMUNITY_SERVICE:
      'For our {geography|civics|social studies} project we asked {30|45|25} neighbours what the street needs most. The answer was neither Wi-Fi nor parking. It was {benches|shade|a safe crossing}.',
  },
  AWARDS: {
    SCIENCE_AND_TECHNOLOGY:
      'We won {second|first|third} place at the {district|city|regional} science fair with our {water filter made of sand and charcoal|model of a lift that saves energy|alarm that warns of an open tap}! Thank you to everyone who carried the {table|posters|very heavy box}.',
    ART_AND_CRAFT:
      'The jury of the {spring|autumn|winter} exhibition chose {a paper lantern|a clay owl|a collage of bus tickets} from our school. Congratulations, {Aditi|Lukas|Meher}! It stands in the entrance hall until {Friday|the holidays|next month}.',
    SPORTS_AND_FITNESS:
      'Gold in the {relay|long jump|table tennis doubles}! We were {last after the first round|ten points behind|the youngest team there}, and then everything clicked. The cup is in the {glass case|library|canteen}, come and see it.',
    MUSIC_AND_DANCE:
      'Our {choir|dance group|school band} received the prize for {the best rhythm|the happiest performance|the best newcomer}. The judges wrote: "{You made the hall sing|We could not sit still|More of this, please}."',
    BOOKS_AND_WRITING:
      'My {poem|short story|letter to the future} was chosen for the {city|school|readers’} anthology. It is about {a lost umbrella|the last bus home|my brother’s snoring}. He has forgiven me.',
    NATURE_AND_CLIMATE:
      'Our school is a "{Green Roof|Clean Air|Bird Friendly}" school now! The inspectors liked the {herb wall|bicycle stand|nest boxes} most. The flag goes up on {Monday|Thursday|Saturday} at the morning assembly.',
    MATHS_AND_PUZZLES:
      '{Three|Five|Four} medals at the maths olympiad, and one special prize for {the shortest solution|the neatest drawing|a proof that nobody had seen before}. Proud of this team!',
    DEBATE_AND_SPEAKING:
      'We won the final on "{Should homework be optional?|Do zoos help animals?|Should cities ban cars?}" by {one point|three votes|a hair}. Respect to the other team, who were {brilliant|so fair|really well prepared}.',
    HEALTH_AND_WELLBEING:
      'Our canteen got {four|five|four and a half} stars in the school food check. The secret is {less sugar|more vegetables from our own garden|a menu that students vote on}. And {Mrs Pinto|Mr Oduya|Auntie Leela}, of course.',
    COMMUNITY_SERVICE:
      'The {mayor|ward office|town library} thanked our students for {600|400|750} hours of help this year. The certificate is nice. The {thank-you cake|handshake from every neighbour|song by the kindergarten} was nicer.',
  },
  AWARENESS: {
    SCIENCE_AND_TECHNOLOGY:
      'Before you share a picture of a friend: ask. Before you click on "{You have won|Your parcel is waiting|Your account is closed}": stop. Our {Class 8|Class 10|Class 9} made a poster with {five|six|seven} such rules.',
    ART_AND_CRAFT:
      'Did you know that glitter is plastic? For our {decorations|cards|masks} we used {dried petals|punched leaves|coloured sand} this year. It looks better and the {fish|worms|birds} will not eat it.',
    SPORTS_AND_FITNESS:
      'A helmet is not a fashion question. {Ravi|Nina|Samuel} fell off {his bicycle|her skateboard|his scooter} last week and is fine, because of one. Please show this to {your brother|your sister|your best friend}.',
    MUSIC_AND_DANCE:
      'Headphones at full volume can hurt your ears for good. We measured {the school bus|the practice room|our own playlists}: {92|95|89} decibels. A good rule is sixty: sixty per cent, sixty minutes, then a pause.',
    BOOKS_AND_WRITING:
      'Some of us see letters dance. It is called dyslexia and has nothing to do with being clever. Our library now has {40|60|35} books in {large print|easy-to-read letters|audio}. Ask {at the desk|Ms Iyer|any librarian}!',
    NATURE_AND_CLIMATE:
      'One dripping tap wastes about {20|15|30} litres a day. We found {six|four|nine} of them at school and reported them all. Which one is yours at home?',
    MATHS_AND_PUZZLES:
      'Numbers can fool you. "{Twice as good|90 % natural|Up to half price}" says nothing until you ask: than what? of what? for what? We collected {12|15|9} advertisements and took them apart.',
    DEBATE_AND_SPEAKING:
      'You can disagree with an idea and still be kind to the person. Our {debate club|class council|speech group} wrote {three|four|five} sentences to start with. My favourite: "{I see it differently, because|Help me understand|That is a good point, and}…"',
    HEALTH_AND_WELLBEING:
      'If something online makes you feel {small|afraid|ashamed}, tell an adult whom you trust. You have done nothing wrong. Our counsellor’s door is open {every day|at each break|on Tuesdays and Thursdays}.',
    COMMUNITY_SERVICE:
      '{Ramps|Low buttons|Clear signs} help many more people than you think: wheelchairs, prams, {tired grandparents|broken legs|delivery carts}. We tested our school and found {five|three|seven} places to improve.',
  },
  CHALLENGES: {
    SCIENCE_AND_TECHNOLOGY:
      'Challenge! Build a bridge from {20 straws|one newspaper|30 ice-cream sticks} that carries {a full bottle|a dictionary|three apples}. Ours held for {11|8|15} seconds. Can your class beat that?',
    ART_AND_CRAFT:
      'Draw {your shoe|your hand|a bicycle} without lifting the pencil and without looking at the paper. Post the result, however {silly|wobbly|strange} it looks. Mine resembles a {potato|fish|cloud}.',
    SPORTS_AND_FITNESS:
      'The {plank|skipping|balance} challenge is on: {60 seconds|100 jumps|one minute on one leg} every day until {Sunday|the end of the month|Friday}. Day {two|four|one} and I can feel muscles I did not know.',
    MUSIC_AND_DANCE:
      'Learn {eight|sixteen|twelve} beats of {a bhangra|a folk dance|any dance} from someone older than {50|60|40}. I asked my {grandfather|neighbour|aunt}. He has better moves than all of us.',
    BOOKS_AND_WRITING:
      'Tell a whole story in {six|ten|seven} words. Here is mine: "{Lost dog found me instead. Good.|The tooth fairy left a bill.|Grandma’s recipe says: ask Grandpa. Hm.}" Now you!',
    NATURE_AND_CLIMATE:
      'One {week|day|month} without {plastic bottles|a car ride to school|food in the bin}. Our class starts on {Monday|Wednesday|the first}. Who joins in?',
    MATHS_AND_PUZZLES:
      'Puzzle of the week: {I am a number. Double me and add 6, and you have three times me.|Three friends share 17 sweets: a half, a third and a ninth. How?|Cut a cake into eight pieces with three cuts.} Answers in the comments, no calculators!',
    DEBATE_AND_SPEAKING:
      'Speak for one minute about {a paper clip|a banana|the number 4} without saying "{um|like|and}". Our record is {43|51|38} seconds. It is {much harder|funnier|quieter} than you expect.',
    HEALTH_AND_WELLBEING:
      'No phone for the {first hour of the day|last hour before sleep|whole of Sunday}: can you do it for a week? I slept {better|longer|like a stone} after day {three|two|four}.',
    COMMUNITY_SERVICE:
      'Do one thing today that nobody asked you for: {carry a bag|write a thank-you note|sweep the stairs}. We are collecting them on {a wall|a long paper|the notice board}. {37|52|64} so far!',
  },
  CURRENT_AFFAIRS: {
    SCIENCE_AND_TECHNOLOGY:
      'We read three reports on the new {weather satellite|space telescope picture|deep-sea camera} and compared them. All agreed on {the date|the cost|the name}, none on {what it will find|who had the idea|how long it took}. Always read two.',
    ART_AND_CRAFT:
      'The {city museum|old town hall|art school} lends its pictures to schools now. We discussed in class who should own {old statues|a famous painting|street art}: the finder, the buyer or everybody?',
    SPORTS_AND_FITNESS:
      'More girls’ teams than ever play in the {city league|state cup|school championship} this season. We asked our captain what changed. "{Someone finally gave us the pitch|We had a coach|We simply turned up}," she said.',
    MUSIC_AND_DANCE:
      'Can a computer write a song? We listened to {three|four|two} and had to guess. The class was wrong {half|most|a third} of the time. What do you think: who is the composer then?',
    BOOKS_AND_WRITING:
      'The town is talking about {shorter opening hours at the library|a bus that brings books|free reading cards}. Our class wrote to the {council|editor|mayor}. We will post the answer here.',
    NATURE_AND_CLIMATE:
      'Heavy rain again in the {north|hills|south}. We marked the places on our map and asked: where does the water go? {Trees|Wetlands|Green roofs} hold back more than we thought.',
    MATHS_AND_PUZZLES:
      'How do you count a whole country? With the {census|survey|new register} in the news we tried it with our school: {812|1,034|655} people, {31|27|19} languages, {4|2|3} cats.',
    DEBATE_AND_SPEAKING:
      'Morning news round: each of us brings one headline and one question. Today’s best question: "{Who paid for this study?|What did they leave out?|Will this still matter in a year?}"',
    HEALTH_AND_WELLBEING:
      'The {heat|cold|dust} is in the news, and on our playground. Until {next week|further notice|Friday} sports starts {an hour earlier|indoors|with a water break}. Bring a bottle!',
    COMMUNITY_SERVICE:
      'After the {storm|flood|fire} in the next district our school collected {blankets|school bags|dry food}. {Two|Three|Four} vans left this morning. Thank you, everybody.',
  },
  EVENTS: {
    SCIENCE_AND_TECHNOLOGY:
      'Science night is on {Friday|Saturday|Thursday}! Telescope on the roof, {slime|rockets|a potato battery} in the yard, and a talk about {black holes|volcanoes|bees}. Bring your parents and a {torch|jacket|question}.',
    ART_AND_CRAFT:
      'Our exhibition "{The view from my window|Everything blue|Small things}" opens on {Wednesday|Monday|Friday} in the {hall|library|old gym}. {90|120|75} works, free entry, and {lemonade|tea|samosas} while it lasts.',
    SPORTS_AND_FITNESS:
      'Sports day in pictures! {Class 6|Class 8|Class 5} won the {tug of war|sack race|obstacle run}, the teachers lost the {relay|egg-and-spoon race|football match}, and the sun stayed until the last {whistle|medal|sandwich}.',
    MUSIC_AND_DANCE:
      'Only {six|four|nine} more rehearsals until the {annual day|summer concert|winter show}. Today we danced the {opening|finale|rain dance} in costume for the first time. Nobody tripped. Well, {one of us did|hardly anybody|only the teacher}.',
    BOOKS_AND_WRITING:
      'Book swap in the {library|courtyard|canteen} on {Tuesday|Friday|Saturday}: bring one, take one. Last time {140|95|210} books found a new home. {Comics|Cookbooks|Thrillers} go first, so be early.',
    NATURE_AND_CLIMATE:
      'We planted {60|45|80} {mango|neem|apple} trees along the {wall|river path|sports field}. Every class looks after {four|three|five}. In {five|seven|six} years you will all want to sit here.',
    MATHS_AND_PUZZLES:
      'Puzzle afternoon: {12|10|15} tables, {12|10|15} riddles, one locked {box|door|suitcase}. The fastest team needed {38|41|29} minutes. The key was {under the chair|in the poem|on the ceiling} all along.',
    DEBATE_AND_SPEAKING:
      'On {Thursday|Monday|Wednesday} we hold our own parliament. {Two|Three|Four} bills are on the table: {longer breaks|a school radio|later lessons on Mondays}, and more. Visitors may sit in the gallery.',
    HEALTH_AND_WELLBEING:
      'Wellbeing day: {yoga at sunrise|a silent walk|breathing in the gym}, {fruit kebabs|soup from our garden|warm turmeric milk} and a {letter to myself|laughing workshop|nap room}. The nap room was full.',
    COMMUNITY_SERVICE:
      'Clean-up morning at the {lake|market|river bank}: {48|63|71} people, {30|42|27} bags, one {rusty bicycle|garden chair|toy dinosaur}. Next one in {March|four weeks|the holidays}. Gloves are provided.',
  },
  FUN: {
    SCIENCE_AND_TECHNOLOGY:
      'Our class robot has learned to {bring chalk|say good morning|follow a line}. It has also learned to {bump into the principal|say it at night|follow the cat}. Version two is on its way.',
    ART_AND_CRAFT:
      'We made {hats|masks|monsters} out of {egg boxes|old maps|lost socks}. The {tallest|scariest|greenest} one belongs to our {head teacher|bus driver|librarian} now.',
    SPORTS_AND_FITNESS:
      'Teachers against students, {football|kabaddi|volleyball}, final score {3 to 7|21 to 34|1 to 3}. The teachers say that {the sun was low|the ball was round|they let us win}. We have witnesses.',
    MUSIC_AND_DANCE:
      'An orchestra of {kitchen pots|water bottles|rulers and desks} played {the school song|a birthday waltz|something like jazz} today. The {dog next door|caretaker|first row} joined in.',
    BOOKS_AND_WRITING:
      'We read the first line of one book and the last line of another. "{It was a dark night. They never mentioned the cheese again.|Call me tomorrow. And so the horse became mayor.|Once there was a king. He missed the bus.}" Perfect story.',
    NATURE_AND_CLIMATE:
      'A {squirrel|parrot|gecko} attended our {maths|history|Hindi} lesson today. It sat quietly for {ten|seven|twelve} minutes, which is {a class record|longer than I do|better than last time}.',
    MATHS_AND_PUZZLES:
      'Why was the equals sign so humble? It knew that it was neither less than nor greater than anybody. {Mr Thomas|Ms Kulkarni|Our teacher} has told this one {every year|three times|since 2009}.',
    DEBATE_AND_SPEAKING:
      'Today’s very serious debate: {Is a sandwich a salad?|Do cats know it is Monday?|Should socks be worn in pairs?} The motion was {carried|lost|eaten}.',
    HEALTH_AND_WELLBEING:
      'Scientists say that laughing counts as exercise. Our table at lunch must be very {fit|strong|healthy} then. Cause: {a hiccup|one flying pea|the word "noodle"}.',
    COMMUNITY_SERVICE:
      'We offered to wash {cars|bicycles|dogs} for the school trip. Result: {11 clean cars|26 shiny bicycles|9 clean dogs}, {30|18|22} wet children, and one very happy {garden|teacher|puddle}.',
  },
  HISTORY: {
    SCIENCE_AND_TECHNOLOGY:
      'My {great-uncle|grandmother|neighbour} showed me {a slide rule|a telephone with a dial|a camera with film}. It took me {ten|five|fifteen} minutes to understand it, and a whole afternoon to stop playing.',
    ART_AND_CRAFT:
      'People ground {stones|shells|leaves} to make colours, long before there were shops. We tried it: {brick gives orange|turmeric gives gold|spinach gives a soft green}. Our hands still show it.',
    SPORTS_AND_FITNESS:
      'We found a photograph of the school team of {1962|1958|1974}: {eleven|seven|nine} players and {one ball|two shoes each, not all matching|a goat}. Does anybody recognise a grandparent?',
    MUSIC_AND_DANCE:
      'The song that we sing at assembly is {70|85|60} years old. It was written by {a student|the caretaker|two sisters}, on {a train|a rainy day|the back of a bill}. We found the original in the {cellar|archive|piano}.',
    BOOKS_AND_WRITING:
      'In the oldest book of our library somebody wrote in {1931|1926|1940}: "{Returned late. It was worth it.|Do not trust chapter four.|To whoever reads this: good choice.}" I wrote an answer, in pencil.',
    NATURE_AND_CLIMATE:
      'The big {banyan|oak|peepal} by the gate is older than the school. It has seen {two floods|four head teachers from Shimla|a wedding} and about {9,000|12,000|7,000} of us. We measured it: {5.2|4.1|6.3} metres around.',
    MATHS_AND_PUZZLES:
      'Zero was once a new idea! We wrote {a shopping list|the date|our ages} in {Roman|Babylonian|Maya} numbers and then tried to multiply. Thank you, whoever invented zero in India.',
    DEBATE_AND_SPEAKING:
      'We re-enacted {a speech|a trial|a village council} from {1930|1919|1947}. Standing there and saying those words aloud is different from reading them. It was very quiet afterwards.',
    HEALTH_AND_WELLBEING:
      'My grandmother’s cure for a cold: {ginger, honey and no school|hot soup and a story|onion, and do not ask}. Our {biology|history|chemistry} class checked {three|four|five} such recipes. Most are wiser than they sound.',
    COMMUNITY_SERVICE:
      'We interviewed {five|eight|six} people over {80|75|85} about the street where our school stands. There was {a cinema|a mill|a tram} right where we play. The recordings are in the library now.',
  },
  INNOVATIONS: {
    SCIENCE_AND_TECHNOLOGY:
      'Our prototype works! A {bell that flashes for students who cannot hear it|lamp that dims when the sun shines|bin that thanks you} from {a bicycle light|two old phones|parts for less than 300 rupees}. Next step: make it {smaller|waterproof|less polite}.',
    ART_AND_CRAFT:
      'We printed with {potatoes|bubble wrap|old keyboards} and invented an alphabet of {14|26|19} shapes. The poster in the hall is written in it. Can you read it?',
    SPORTS_AND_FITNESS:
      'A new game: {three teams, one ball|football with two balls|badminton with the other hand}. It solves the problem that {the strongest always win|half the class stands about|nobody wants to be in goal}. Rules in the comments.',
    MUSIC_AND_DANCE:
      '{Noah|Ishita|Farid} built a {flute from a carrot|guitar from a lunch box|drum from a broken bucket}. It plays {five|four|three} notes, and smells of {soup|yesterday’s cheese|paint}.',
    BOOKS_AND_WRITING:
      'Idea: a "{blind date|secret note|weather}" shelf. Books wrapped in paper, with only {three words|a riddle|a mood} on them. {52|38|67} borrowed in a week, some for the first time in years.',
    NATURE_AND_CLIMATE:
      'We catch the rain from the {gym|bicycle|canteen} roof in {two|three|four} old barrels. A float made of {a tennis ball|cork|a bottle} shows how full they are. The garden has not needed the tap since {June|August|last month}.',
    MATHS_AND_PUZZLES:
      'Our class made an app-free timetable: {coloured pegs on a string|a wheel with two layers|magnets on an old tray}. It finds a free room in {five|three|four} seconds. Teachers have started to use it, too.',
    DEBATE_AND_SPEAKING:
      'New rule in our debates: before you answer, you have to say what the other side meant, {until they nod|in your own words|in one sentence}. Debates are {shorter|calmer|much better} now.',
    HEALTH_AND_WELLBEING:
      'The "{buddy|quiet|yellow}" bench: whoever sits there would like company. We painted it {on Saturday|last week|during the holidays}, and today {nobody sat alone|three games started there|it made two new friends}.',
    COMMUNITY_SERVICE:
      'We invented a {lending box|repair corner|"take one, leave one" rack} for the neighbourhood. In it: {an umbrella, chess, a pump|screwdrivers and two patient students|scarves, mostly red}. Everything has come back so far.',
  },
  JUNIOR_REPORTERS: {
    SCIENCE_AND_TECHNOLOGY:
      'Reporting from the {server room|weather station|school lab}: it is {cold|windy|loud} here, and full of {cables|little cups|blue lights}. "{Please touch nothing|It never sleeps|Most faults are dust}," says the technician. I touched nothing.',
    ART_AND_CRAFT:
      'I asked the {sign painter|potter|tailor} at the corner how long one takes to learn it. "{Ten years|All my life|Ask me tomorrow}," he said, without looking up. His line was perfectly straight.',
    SPORTS_AND_FITNESS:
      'Live from the {semi-final|city marathon|swimming pool}: our reporter met {the goalkeeper|the runner with number 212|the coach}. Question: nervous? Answer: "{Only before breakfast|Always|Ask my shoes}."',
    MUSIC_AND_DANCE:
      'Backstage report: {three|two|five} minutes before the curtain someone looks for {a shoe|the second violin|glue}. Then it goes dark, everyone breathes in, and you forget all of it.',
    BOOKS_AND_WRITING:
      'Interview with a real author! She writes {before sunrise|in the bus|only with a pencil}, throws away {half|two thirds|most} of it, and her {cat|son|mother} is the first reader. Her advice: "{Finish it|Read it aloud|Be curious}."',
    NATURE_AND_CLIMATE:
      'Our reporters counted birds at {six|half past five|seven} in the morning: {23|31|18} kinds, {two|four|three} of them new here. The {kingfisher|hoopoe|heron} did not give an interview.',
    MATHS_AND_PUZZLES:
      'Survey of the week: how do {120|95|140} students come to school? {Bus 41 %|On foot 38 %|By bicycle 44 %}, and one {on a horse|by boat|in a wheelbarrow}. We checked. It is true.',
    DEBATE_AND_SPEAKING:
      'I sat in the {town council|district court|radio studio} for a morning. Nobody shouts, everybody waits for {a green light|their turn|a small bell}. Perhaps we should try that in {Class 7|our corridor|the canteen}.',
    HEALTH_AND_WELLBEING:
      'A day with the school nurse: {nine|twelve|seven} plasters, {four|two|three} headaches, one {lost tooth, found again|fear of a spelling test|splinter}. "{Listening cures half of it|Drink water|Breakfast!}" she says.',
    COMMUNITY_SERVICE:
      'Who keeps our street clean at {four|five|three} in the morning? We went along with {Mr Salim|Mrs D’Costa|Mr Gurung} and {his|her|his} broom. {He|She|He} knows every {dog|door|baker} by name. Full report on the notice board.',
  },
  STORIES: {
    SCIENCE_AND_TECHNOLOGY:
      'The {lift|school bell|old printer} had a mind of its own. On the day of the {exam|storm|visit}, it decided to {stop between two floors|ring at the wrong time|print only smiles}. And that is how we {all became friends|got an extra hour|found out about the cat}.',
    ART_AND_CRAFT:
      'My little sister painted {a blue sun|our dog with six legs|the whole family as vegetables}. I laughed. "{It is cold there|He is running|You are the carrot}," she said. I have not corrected a picture since.',
    SPORTS_AND_FITNESS:
      'I came last in my first {race|swimming lesson|match}. One person clapped anyway: {the caretaker|a boy from the other team|my grandmother, very loudly}. {Three|Two|Four} years later I still run to hear that.',
    MUSIC_AND_DANCE:
      'There was one key on the piano that never made a sound. {Old Mr Fernandes|Our teacher|Grandfather} played around it for {twenty|thirty|twelve} years. When it was repaired, he missed {the silence|his old tune|it for weeks}.',
    BOOKS_AND_WRITING:
      'I found a {letter|train ticket|pressed flower} in a library book, dated {1987|1979|1992}. So I wrote to the address. {Two weeks|A month|Ten days} later came an answer: "{I had been looking for that|You have made an old man smile|Keep it, and pass on the book}."',
    NATURE_AND_CLIMATE:
      'A {sparrow|bulbul|swallow} built her nest in {our letter box|the bicycle basket|the gym lamp}. For {three|four|five} weeks nobody got {post|to ride|any light}. Then {four|three|two} small heads looked out, and it was worth it.',
    MATHS_AND_PUZZLES:
      'Grandfather sold {oranges|kites|umbrellas} and never used a calculator. "Numbers are like {birds|children|guests}," he said, "{call them softly|let them play|greet each one} and they come." I count his way now.',
    DEBATE_AND_SPEAKING:
      'I stuttered so badly that I {never raised my hand|ordered what my friend ordered|said my name as a sneeze}. Then our teacher let me {read to the kindergarten|speak to a puppet|sing it}. Last week I opened the assembly.',
    HEALTH_AND_WELLBEING:
      'On my first day I knew nobody. A girl moved her bag from the chair beside her and said nothing at all. We have been friends for {five|six|four} years. Move your bag.',
    COMMUNITY_SERVICE:
      'Every {Friday|Sunday|Wednesday} we bring lunch to {Mrs Baptista|Mr Rahman|Mrs Lindqvist}. At first we stayed {five|ten|two} minutes. Now she beats us at {chess|cards|carrom}, and lunch gets cold.',
  },
  STUDENT_SPOTLIGHTS: {
    SCIENCE_AND_TECHNOLOGY:
      'Meet {Aarav|Linnea|Zoya}, {13|15|12}, who repairs {phones|radios|everything with a plug} for the whole corridor. "{Open it, look, do not panic|Most of it is a loose wire|I label each screw}," says {he|she|she}.',
    ART_AND_CRAFT:
      '{Kavya|Oskar|Tenzin} fills one sketchbook a {month|term|fortnight}. This page shows {the queue at the bakery|hands|the mountains from memory}. If you see {her|him|him} staring at you: hold still, please.',
    SPORTS_AND_FITNESS:
      '{Daniel|Sanya|Arjun} swims {twelve|eight|ten} kilometres a week, before the first lesson. {He|She|He} says the hardest part is {the alarm clock|the cold floor|wet hair in winter}. On {Saturday|Sunday|Friday} {he|she|he} starts for the state.',
    MUSIC_AND_DANCE:
      'This is {Priyanka|Elias|Noor}. {She|He|She} has danced {kathak|hip-hop|salsa} since {she|he|she} was {four|eight|six} and teaches {eleven|seven|nine} younger children every {Saturday|Thursday|Monday}, for free.',
    BOOKS_AND_WRITING:
      '{Rehan|Greta|Ananya} has read {104|88|121} books this year. Favourite: "{the one I am reading now|the one with the whale|whichever has a map}". {He|She|She} runs the reading corner of {Class 3|Class 2|the first floor}.',
    NATURE_AND_CLIMATE:
      '{Mateo|Divya|Harriet} knows {every tree on the campus|the names of our eleven hens|when it will rain} and gives tours on {Fridays|Tuesdays|Mondays}. Ask about the {bats|compost|moss}. Trust us.',
    MATHS_AND_PUZZLES:
      '{Wei|Nandini|Jakob} solves a cube in {14|19|22} seconds and explains fractions better than {the book|the video|I do}. Today {he|she|he} helped {six|four|five} of us after school. Thank you!',
    DEBATE_AND_SPEAKING:
      'From "{please do not call on me|I have a cold today|may I write it instead}" to first speaker in {one|two|two} years: {Salma|Vikram|Josefine}, we are all your fans.',
    HEALTH_AND_WELLBEING:
      '{Ayaan|Clara|Mehul} carries {spare plasters|an extra sandwich|two umbrellas} every day, "because somebody always needs one". Somebody did. It was me.',
    COMMUNITY_SERVICE:
      '{Ritika|Emil|Sofia} teaches {phone lessons|reading|cycling} to {grandparents|new neighbours|mothers} at the community hall. {Her|His|Her} oldest pupil is {84|79|91} and now sends {her|him|her} {jokes|stickers|weather reports}.',
  },
  TIPS_AND_TRICKS: {
    SCIENCE_AND_TECHNOLOGY:
      'A phone that fell into water: switch it off, {dry it with a cloth|take off the cover|hold it upright}, and wait {two days|48 hours|a weekend}. Rice does {nothing|very little|mostly dust}. We tested it with {an old one|three old ones|a calculator}.',
    ART_AND_CRAFT:
      'Dried-up {felt pens|glue|poster paint}? Stand {them|it|it} {upside down overnight|in warm water|in the sun, with three drops of water}. Saved {14|5|8} this week.',
    SPORTS_AND_FITNESS:
      'Out of breath? Breathe out {longer|slower|more} than you breathe in: in for {three|two|four} steps, out for {four|three|five}. Our coach calls it the {camel|tortoise|long} breath.',
    MUSIC_AND_DANCE:
      'Practise the hard bar first, {five|ten|six} times, slowly, and stop when it is right. Playing the easy beginning {again and again|twenty times|for an hour} only makes you good at beginnings.',
    BOOKS_AND_WRITING:
      'Stuck with an essay? Write the {middle|ending|part you like} first. Or tell it to {your dog|the mirror|a friend} and write down what you said. Works {every time|nine times out of ten|for me}.',
    NATURE_AND_CLIMATE:
      'Going on holiday? One end of a {string|shoelace|strip of cloth} in a bucket, the other in the pot: your plants drink for {ten days|a week|two weeks}. Ours survived, even the {basil|fern|tomato}.',
    MATHS_AND_PUZZLES:
      '{11 times 36? Put the sum of 3 and 6 in the middle: 396.|Nine times table: hold down a finger and read the others.|18 % of 50 is 50 % of 18. Always.} You are welcome.',
    DEBATE_AND_SPEAKING:
      'Nervous before a talk? Learn only the {first|first and last|first three} sentence by heart. Look at {one friendly face|the back wall|the clock}, and wait {two|three|four} seconds. It feels long only to you.',
    HEALTH_AND_WELLBEING:
      'Exam week: {20 minutes of work, 5 of walking|a glass of water at each lesson|phone in another room}. And sleep! A tired head forgets {a third|half|most} of what it learned.',
    COMMUNITY_SERVICE:
      'Collecting old {clothes|books|toys}? Write on the box what you need, not what you do not want: "{warm, clean, complete|for ages 6 to 10|with all the pieces}". We had {half|a third of|far less of} the sorting to do.',
  },
};

/** A few are written in Hindi. */
export const hindiPosts: { topic: TopicKey; category: CategoryKey; text: string }[] = [
  {
    topic: 'EVENTS',
    category: 'MUSIC_AND_DANCE',
    text: 'वार्षिकोत्सव की तैयारी ज़ोरों पर है! {इस शनिवार|इस शुक्रवार|अगले सोमवार} शाम पाँच बजे हमारे नाटक का पहला मंचन है। आप सब सादर आमंत्रित हैं।',
  },
  {
    topic: 'STORIES',
    category: 'BOOKS_AND_WRITING',
    text: 'दादी कहती हैं कि किताबें {चुपचाप बोलने वाली सहेलियाँ|बिना टिकट की यात्रा|बंद खिड़कियों की चाबी} होती हैं। आज मैंने उनके लिए एक कहानी पढ़ी, और वे मुस्कुराईं।',
  },
  {
    topic: 'AWARENESS',
    category: 'NATURE_AND_CLIMATE',
    text: 'पानी बचाइए! ब्रश करते समय नल बंद रखने से रोज़ {दस|बारह|आठ} लीटर पानी बचता है। हमारी कक्षा ने इसे नापकर देखा है।',
  },
  {
    topic: 'ACADEMICS',
    category: 'SCIENCE_AND_TECHNOLOGY',
    text: 'आज विज्ञान की कक्षा में हमने {नींबू से बिजली बनाई|चुंबक से सुई को तैराया|पानी की बूँद से लेंस बनाया}। बल्ब छोटा था, पर हमारी खुशी बड़ी!',
  },
  {
    topic: 'STUDENT_SPOTLIGHTS',
    category: 'SPORTS_AND_FITNESS',
    text: 'हमारी {कबड्डी|खो-खो|हॉकी} टीम ने ज़िला स्तर पर पहला स्थान पाया। कप्तान {पूजा|राहुल|सिमरन} और पूरी टीम को बहुत-बहुत बधाई!',
  },
];
