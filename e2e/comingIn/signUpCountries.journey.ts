import { signUpJourney } from '../support/signUpRoad';

signUpJourney('US', { addsCard: true });
signUpJourney('CA');
signUpJourney('AU', { addsCard: true });
signUpJourney('NZ', { showsCheck: true });
