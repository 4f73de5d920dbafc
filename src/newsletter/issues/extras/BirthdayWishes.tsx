/*
 * Supplies the title, the slug and a function that makes one card for each birthday wish;
 * `ExtrasScreen` does the rest. The message belongs to the issue, so every card repeats it.
 */
import { useParams } from '@/core/navigation/useParams';
import { BirthdayCard } from './BirthdayCard';
import { ExtrasScreen } from './ExtrasScreen';

/** The candidates whose birthday an issue celebrates. */
export function BirthdayWishes() {
  const { slug } = useParams('BirthdayWishes');
  return (
    <ExtrasScreen
      title="Birthday Wishes"
      slug={slug}
      cardsOf={({ birthdayWishes, birthdayWishesMessage }) =>
        birthdayWishes.map((wish) => (
          <BirthdayCard key={wish.candidateId} wish={wish} message={birthdayWishesMessage} />
        ))
      }
    />
  );
}
