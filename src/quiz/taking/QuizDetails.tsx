import { useParams } from '@/core/navigation/useParams';
import { Quiz } from './Quiz';
import { QuizGone } from './QuizGone';

export function QuizDetails() {
  const { data } = useParams('QuizDetails');
  return data ? <Quiz start={data} /> : <QuizGone />;
}
