/** Countries with their states, and these with their cities. */
export const regions: Record<string, Record<string, string[]>> = {
  Canada: {
    'British Columbia': ['Kelowna', 'Vancouver', 'Victoria'],
    Ontario: ['Hamilton', 'Ottawa', 'Toronto'],
    Saskatchewan: ['Moose Jaw', 'Regina', 'Saskatoon'],
  },
  India: {
    'Himachal Pradesh': ['Dharamshala', 'Shimla'],
    Kerala: ['Kochi', 'Kozhikode', 'Thiruvananthapuram'],
    Maharashtra: ['Mumbai', 'Nagpur', 'Pune'],
    Rajasthan: ['Jaipur', 'Jodhpur', 'Udaipur'],
  },
  'New Zealand': {
    Auckland: ['Auckland', 'Manukau'],
    Otago: ['Dunedin', 'Queenstown'],
  },
  'United Kingdom': {
    England: ['Bristol', 'Leeds', 'London'],
    Scotland: ['Edinburgh', 'Glasgow'],
    Wales: ['Cardiff', 'Swansea'],
  },
};

/**
 * The ids are what missingAt in the subject data refers to: 'board-world' goes without Hindi and
 * 'board-state' without Economics. That field is a plain string, so an id changed here alone still
 * compiles, but the subject no longer matches its board.
 */
export const boards = [
  { id: 'board-national', shortName: 'NBE' },
  { id: 'board-state', shortName: 'State Board' },
  { id: 'board-world', shortName: 'World School Board' },
];
