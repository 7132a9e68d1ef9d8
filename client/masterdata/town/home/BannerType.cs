/*
 * Names banner kinds; raid_event alone gets the Event tab and makes EventAdvData read its
 * parameters.
 */
namespace MasterData;

public enum BannerType
{
    announcement = 1,
    gacha = 2,
    shop = 3,
    external_link = 4,
    raid_event = 5,
    exchange = 6,
    pass = 7,
}
