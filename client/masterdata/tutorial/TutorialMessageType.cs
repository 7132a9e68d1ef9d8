/*
 * Keys the tutorial messages. The numbers run from 14 to 35 without a gap, so the default value 0
 * is no member and cannot be mistaken for a real message.
 */
namespace MasterData;

public enum TutorialMessageType
{
    ProduceStart1 = 14,
    ProduceStart2 = 15,
    DeckEdit1 = 16,
    DeckEdit2 = 17,
    DeckEdit3 = 18,
    EquipmentEnhance = 19,
    Gacha = 20,
    UnitAwakening1 = 21,
    UnitAwakening2 = 22,
    UnitAwakening3 = 23,
    UnitAwakening4 = 24,
    UnitAwakening5 = 25,
    UnitAwakening6 = 26,
    RaidBossRelieve1 = 27,
    RaidBossRelieve2 = 28,
    RaidBossSingleMode1 = 29,
    RaidBossSingleMode2 = 30,
    GuildRaidMessage1 = 31,
    GuildRaidMessage2 = 32,
    GuildRaidMessage3 = 33,
    GuildRaidMessage4 = 34,
    Home = 35,
}
