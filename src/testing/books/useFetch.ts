import axios from 'axios';

// Before any client is made: what goes out can then be caught.
axios.defaults.adapter = 'fetch';
