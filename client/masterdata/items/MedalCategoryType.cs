/*
 * Groups medals; MedalCategoryTypeExtensions turns each member into a localized name.
 */
namespace MasterData;

public enum MedalCategoryType
{
    exchange_item = 1,
    style_exchange_ticket = 2,
    event_ticket = 3,
}
