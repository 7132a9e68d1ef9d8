/*
 * Names, by avatar id, the unit whose details are shown.
 */
namespace Korvane;

public sealed class TownMemberSubUnitDetailProperties : Properties
{
    public int SubUnitAvatarId { get => Get<int>("KeySubUnitAvatarId"); set => Set("KeySubUnitAvatarId", value); }
}
