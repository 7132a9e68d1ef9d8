/*
 * Keeps the menu id in the property bag under KeyMenuId.
 */
namespace Korvane;

public sealed class TownGachaTopProperties : Properties
{
    public int MenuId { get => Get<int>("KeyMenuId"); set => Set("KeyMenuId", value); }
}
