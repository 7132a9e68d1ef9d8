namespace MasterData;

/// <summary>One growth step of a unit.</summary>
public interface IAvatar
{
    int AvatarId { get; }
    int UnitId { get; }
    AvatarRarity Rarity { get; }
    string Name { get; }
    string Title { get; }
    string FullName { get; }
    IUnit? WearableUnit { get; }
}
