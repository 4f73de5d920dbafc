import type { Chapters } from './chapters';

export const science: Chapters = {
  'Living and non-living things': [
    'Which of these is alive? | A mushroom | A river | A candle flame | A pebble | A mushroom grows, feeds and makes new mushrooms. A flame only looks as if it did.',
    'What do all living things need? | Water | Sunshine on their skin | A warm house | Soil | Even plants of the desert need some water.',
    'Which of these can make more of its own kind? | A bean plant | A bicycle | A cloud | A spoon | The beans of the plant can grow into new plants.',
  ],
  'Plants around us': [
    'Which part of a plant takes in water from the soil? | The root | The flower | The leaf | The fruit | Roots drink, and they hold the plant in the ground.',
    'Where does a green plant make its food? | In the leaves | In the roots | In the seeds | In the bark | The green of the leaves catches the light that this takes.',
    'What does a seed need to begin to grow? | Water and warmth | A flower pot | Bright light | A bee | Most seeds wake in the dark. They need the light only when their first leaves come out.',
    'Which of these do we eat as a root? | Carrot | Spinach | Pea | Cauliflower | The carrot stores food for the next year.',
  ],
  'Animals and their homes': [
    'Who lives in a hive? | Honey bees | Rabbits | Swallows | Foxes | A hive can be home to more than thirty thousand bees.',
    'Why do many birds build nests? | To keep eggs and chicks safe | To store nuts | To sleep through the winter | To catch insects | Most nests stand empty once the young have flown.',
    'Which animal carries its home on its back? | A snail | A frog | A squirrel | A sparrow | The shell grows together with the snail.',
    'Where does a rabbit dig its home? | Under the ground | In a tree | Under water | In a web | A home of rabbits is called a burrow.',
  ],
  'Food and health': [
    'Which food helps bones to grow strong? | Milk | Sugar | Crisps | Lemonade | Milk has calcium, which bones are made of.',
    'What should you do before a meal? | Wash your hands | Brush your hair | Drink cola | Run a lap | Soap and water take away germs that you cannot see.',
    'Which of these is a fruit? | Guava | Potato | Onion | Carrot | A fruit has the seeds of the plant inside.',
  ],
  'Components of food': [
    'Which of these gives the body most of its energy? | Carbohydrates | Vitamins | Minerals | Roughage | Rice, bread and potatoes are rich in carbohydrates.',
    'A lack of which vitamin causes scurvy? | Vitamin C | Vitamin A | Vitamin D | Vitamin K | Sailors learned to carry lemons on long journeys.',
    'Which solution turns blue-black when starch is present? | Iodine | Salt water | Vinegar | Lemon juice | Try it on a slice of potato.',
    'What are muscles mainly built from? | Proteins | Fats | Starch | Fibre | Lentils, eggs, fish and nuts are good sources.',
  ],
  'Separating mixtures': [
    'How do you get salt out of salt water? | By evaporation | By winnowing | By hand-picking | With a magnet | The water leaves as vapour, and the salt stays.',
    'Which property does winnowing use? | One part is lighter | One part is magnetic | One part dissolves | One part is coloured | The wind carries the light husk further than the grain.',
    'What does a filter paper hold back from muddy water? | The mud | The water | Dissolved salt | The air | Dissolved salt passes through the paper together with the water.',
    'Iron nails fell into sawdust. What is the quickest way to get them out? | A magnet | A sieve of cloth | A bowl of water and a day of sun | A candle | Iron is magnetic, wood is not.',
  ],
  'Light and shadows': [
    'When is your shadow at noon the shortest? | When the sun is highest | When it is coldest | When the moon is full | When it rains | The steeper the light falls, the shorter the shadow.',
    'Which of these lets no light through? | A wooden door | Clear glass | Tracing paper | Air | Things that let no light through are opaque.',
    'What do you need for a shadow? | Light, an object and a surface | Light and a mirror | Two lamps | A lens | Without a wall or the ground, a shadow has nowhere to fall.',
    'A torch moves closer to your hand. What does the shadow on the wall do? | It grows | It shrinks | It turns red | It stays as it is | The hand now covers more of the light that spreads from the torch.',
    'How does the picture in a pinhole camera stand? | Upside down | Upright | Sideways | It does not show | Light from the top of a tree goes straight through the hole to the bottom of the box.',
  ],
  Magnets: [
    'Which of these does a magnet attract? | A steel pin | A copper coin | A glass marble | A rubber band | Steel is mostly iron.',
    'Two north poles meet. What happens? | They push each other away | They stick together | Nothing | They lose their force | Like poles repel, unlike poles attract.',
    'Which way does a magnet point that hangs freely? | North and south | East and west | Up and down | To the sun | The Earth itself is a weak magnet.',
    'Where is a bar magnet strongest? | At its ends | In the middle | Along one side | Everywhere the same | Dip it into iron filings and see where most of them hang.',
  ],
  'Rivers and lakes': [
    'What do we call the place where a river begins? | The source | The mouth | The bank | The delta | It can be a spring, a lake or a melting glacier.',
    'Into what do most rivers flow in the end? | The sea | A well | A cloud | A glacier | Some end in a lake, and a few dry up in a desert.',
    'What is the land called that a river builds at its mouth? | A delta | A canyon | A spring | A dam | The river slows down there and drops its sand and mud.',
    'Why does a river bend more and more over the years? | Water carries off the outer bank | Fish dig there | The wind pushes the water | The sea pulls it | The water runs fastest on the outside of a bend.',
  ],
  Matter: [
    'What is it called when a solid turns into a gas directly? | Sublimation | Condensation | Melting | Freezing | Dry ice does this at room temperature.',
    'Which state of matter keeps its volume but not its shape? | Liquid | Solid | Gas | None of them | Water takes the shape of its glass, but there is no more of it.',
    'Why does sweat cool the skin? | It takes heat to evaporate | It is colder than air | It blocks the sun | It is salty | The fastest particles leave first, and the rest is cooler.',
  ],
  'Atoms and molecules': [
    'How many atoms are in one molecule of water? | 3 | 2 | 1 | 4 | Two of hydrogen and one of oxygen.',
    'What is the symbol of sodium? | Na | So | S | N | It comes from the Latin natrium.',
    'Which number stays the same in a chemical reaction? | The total mass | The number of molecules | The temperature | The volume | Atoms are only put together anew.',
  ],
  Motion: [
    'A cyclist covers 30 km in 2 hours. What is the average speed? | 15 km/h | 60 km/h | 28 km/h | 32 km/h | Speed is distance divided by time.',
    'What does a straight, level line in a distance-time graph tell? | The object rests | It moves evenly | It speeds up | It falls | Time passes, but the distance stays.',
    'A runner goes once around a 400 m track. How large is the displacement? | 0 m | 400 m | 200 m | 800 m | The runner is back at the start.',
  ],
  'Force and laws of motion': [
    'What is the unit of force? | Newton | Joule | Watt | Pascal | One newton speeds up one kilogram by one metre per second each second.',
    'Why do you lean forward when a bus brakes? | Inertia | Friction | Gravity | Air pressure | Your body goes on at the speed that the bus had.',
    'A force of 10 N acts on 2 kg. What is the acceleration? | 5 m/s² | 20 m/s² | 8 m/s² | 12 m/s² | Acceleration is force divided by mass.',
  ],
};
