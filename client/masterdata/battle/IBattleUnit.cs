namespace MasterData;

/// <summary>The identity and look of a unit in battle, whatever table it comes from.</summary>
public interface IBattleUnit
{
    /// <summary>The sub-unit's id; 0 for an opponent that no player can own.</summary>
    int Id { get; }

    int ThumbnailId { get; }
    string Title { get; }
    string Name { get; }
    AvatarRarity Rarity { get; }
    UnitType UnitType { get; }
    WeaponType WeaponType { get; }
    UnitElementType ElementType { get; }
    int InGamePhotoId { get; }
}
