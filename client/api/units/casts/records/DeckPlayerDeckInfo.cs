/*
 * Groups another player's deck slots with that deck's link units.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckPlayerDeckInfo
{
    public UnitLinkSkillUnit[] link_skill_units = [];
    public UnitSubUnitAndEquipments[] sub_units = [];
}
