/** What is wrong with the name of a topic, without the blanks around it. */
export function topicError(name: string) {
  if (!name) return 'Topic name cannot be empty.';
  if (name.length === 1) {
    return 'Please select or enter a topic before proceeding. This helps ensure the question is categorized correctly.';
  }
  return name.length > 25 ? 'Please provide topic wihtin 25 characters' : '';
}
