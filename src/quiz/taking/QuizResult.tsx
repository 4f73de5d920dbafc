import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { resetTo } from '@/core/navigation/navigationRef';
import { useParams } from '@/core/navigation/useParams';
import { settings } from '@/core/settings';
import { QuizGone } from './QuizGone';
import { ResultCard } from './ResultCard';
import { type ReviewChoice, ReviewModal } from './ReviewModal';

export function QuizResult() {
  const { data } = useParams('QuizResult');
  const navigation = useNavigation();
  const [reviewVisible, setReviewVisible] = useState(false);
  if (!data) return <QuizGone />;

  const reviewClose = (choice?: ReviewChoice) => {
    setReviewVisible(false);
    setTimeout(() => {
      if (!navigation.isFocused()) return;
      if (choice === 'HOME') resetTo('HomeBase');
      else
        navigation.navigate('CommonWebview', {
          url: `${settings.WEB_APP_BASE_URL}quiz-summary`,
          title: 'Quiz Summary',
        });
    }, 500);
  };

  return (
    <>
      <ResultCard result={data} onReview={() => setReviewVisible(true)} />
      <ReviewModal visible={reviewVisible} onCloseReviewPopup={reviewClose} />
    </>
  );
}
