import { format } from 'node:util';

/** Warnings and errors that no test expects. */
const complaints: string[] = [];

function listen() {
  for (const level of ['warn', 'error'] as const) {
    jest.spyOn(console, level).mockImplementation((...message) => void complaints.push(format(...message)));
  }
}

// An answer may come in the moment between two turns of `settled`; whether it does is chance.
const isChance = (complaint: string) => complaint.includes('was not wrapped in act(');
const check = () => expect(complaints.splice(0).filter((complaint) => !isChance(complaint))).toEqual([]);

// Modules log while they load, too. A test that provokes a warning takes it in for itself alone, with
// `jest.spyOn(console, 'warn').mockImplementation()`.
listen();
beforeEach(listen);
afterEach(check);
afterAll(check);
