/*
 * Names the kinds of background music, numbered from 0.
 */
namespace MasterData;

public enum BgmType
{
    Title = 0,
    Common = 1,
    Gacha = 2,
    GuildRaid = 3,
    GuildVsGuild = 4,
    Raid = 5,
    Archive = 6,
}
