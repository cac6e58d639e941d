import { showCalls } from './calls.js';
import { startChosenPhone } from './choice.js';
import { onAppStart } from './frame.js';
import { loadConsumers } from './logIn.js';

onAppStart(loadConsumers);
startChosenPhone();
setInterval(showCalls, 500);
