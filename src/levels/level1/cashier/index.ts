/** The cashier of the costume shop, and the payment by card. */
import './figure.ts';
import './payment.ts';
