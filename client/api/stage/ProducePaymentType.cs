/*
 * Numbers the payment types from 1 to 4, so a default 0 names no member.
 */
namespace Korvane.Network.Apis;

public enum ProducePaymentType { coin = 1, ticket, free, advertisement }
