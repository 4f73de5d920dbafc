import { ChoiceField } from '../form/ChoiceField';
import { notLoaded } from '../form/notLoaded';
import { useRegions } from './useRegions';

/** By their names; empty where none is chosen. */
export type Region = { country: string; state: string; city: string };

type RegionFieldsProps = {
  region: Region;
  /** Another country empties the state and the city, another state the city. */
  onChange: (region: Region) => void;
  errors?: Partial<Region>;
  /** Shows the region, and takes no other. */
  locked?: boolean;
};

const chosen = (name: string) => (name ? { value: name, label: name } : null);

/** The country, state and city of a profile. */
export function RegionFields({ region, onChange, errors = {}, locked = false }: RegionFieldsProps) {
  const { country, state, city } = region;
  const { countries, states, cities } = useRegions(country, state, !locked);
  const common = { required: true, searchPlaceholder: 'Search...', locked };

  return (
    <>
      <ChoiceField
        {...common}
        label="Country"
        placeholder="Select your country"
        choices={countries.choices}
        notice={notLoaded(countries)}
        selected={chosen(country)}
        error={errors.country}
        onSelect={({ value }) => value !== country && onChange({ country: value, state: '', city: '' })}
      />
      <ChoiceField
        {...common}
        label="State"
        placeholder="Select your state"
        choices={states.choices}
        notice={country ? notLoaded(states) : { text: 'Please select a country first.' }}
        selected={chosen(state)}
        error={errors.state}
        onSelect={({ value }) => value !== state && onChange({ country, state: value, city: '' })}
      />
      <ChoiceField
        {...common}
        label="City"
        placeholder="Select your city"
        choices={cities.choices}
        notice={state ? notLoaded(cities) : { text: 'Please select a state first.' }}
        selected={chosen(city)}
        error={errors.city}
        onSelect={({ value }) => value !== city && onChange({ country, state, city: value })}
      />
    </>
  );
}
