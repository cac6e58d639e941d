import { signUpJourney } from '../support/signUpRoad';

signUpJourney('GB', { showsCheck: true });
signUpJourney('FR');
signUpJourney('IT', { addsCard: true });
signUpJourney('ES');
