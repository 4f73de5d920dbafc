import { useLoad } from '@/core/api/useLoad';
import { callGetBoards, getCities, getCountries, getStates } from './api';

const choicesOf = (names: string[] | undefined) => names?.map((name) => ({ value: name, label: name })) ?? null;

/**
 * The countries to choose from, the states of the chosen one, and the cities of its chosen state; null until they are there.
 * Nothing is asked for while nobody can choose.
 */
export function useRegions(country: string, state: string, enabled = true) {
  const countries = useLoad(['countries'], getCountries, { enabled });
  const states = useLoad(['states', country], () => getStates(country), { enabled: enabled && country !== '' });
  const cities = useLoad(['cities', state], () => getCities(state), { enabled: enabled && state !== '' });
  return {
    countries: { ...countries, choices: choicesOf(countries.data) },
    states: { ...states, choices: choicesOf(states.data) },
    cities: { ...cities, choices: choicesOf(cities.data) },
  };
}

/** The education boards to choose from; null until they are there. */
export function useBoards() {
  const boards = useLoad(['boards'], callGetBoards);
  return { ...boards, choices: boards.data?.map(({ id, shortName }) => ({ value: id, label: shortName })) ?? null };
}
