/*
 * Keys the tutorial tips by topic. The numbers are explicit and have gaps, so member order says
 * nothing about display order; TutorialTipsData has its own Order column.
 */
namespace MasterData;

public enum TutorialTipsType
{
    AvatarFragment = 1,
    Produce = 2,
    ProduceStage = 3,
    LoseBoss = 4,
    SpecialDesign = 8,
    Gacha = 9,
    AboutEquipment = 10,
    Remake = 12,
    Archive = 13,
    Pvp = 26,
    Training = 28,
    Lesson = 31,
    EquipmentCustomize = 32,
    BulkProduce = 37,
    LinkSkill = 42,
    Sorvine = 43,
    ChargeShop = 44,
    Scout = 45,
    UnitEvolution = 46,
    UnitAwakening = 47,
    PvpEx = 49,
}
