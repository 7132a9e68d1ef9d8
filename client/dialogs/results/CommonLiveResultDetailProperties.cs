/*
 * Adds which role the left side had, stored as 1 or 0, where anything but 1 reads as false.
 */
namespace Korvane.Common;

public sealed class CommonLiveResultDetailProperties : BattleSidesProperties
{
    public bool IsDefenseLeft { get => Get<int>("KeyIsDefenseLeft") == 1; set => Set("KeyIsDefenseLeft", value ? 1 : 0); }
}
