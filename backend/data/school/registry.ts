type RegistryEntry = { address: string; city: string; state: string; country: string; delay?: number };

/** What the tax registry knows, by GST number. It takes its time with one of them. */
export const registry: Partial<Record<string, RegistryEntry>> = {
  '08AABCR1234M1Z5': { address: '12 Orchard Lane', city: 'Jaipur', state: 'Rajasthan', country: 'India' },
  '27AAECB5678K1Z3': { address: '4 Banyan Road, Aundh', city: 'Pune', state: 'Maharashtra', country: 'India' },
  '32AADCH9012P1Z8': { address: '77 Marine Drive', city: 'Kochi', state: 'Kerala', country: 'India', delay: 3000 },
};
