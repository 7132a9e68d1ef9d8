namespace MasterData;

public static class GalleryExtensions
{
    /// <summary>One entry for each released unit of the character that belongs to the player's region, or to the player.</summary>
    public static IEnumerable<GalleryData> FromCharacterId(this IEnumerable<GalleryData> galleries, int characterId) =>
        MasterDataManager.Current.SubUnit
            .Where(unit => unit.CharacterId == characterId && unit.IsValid && (unit.IsEnabledRegion || IsOwned(unit)))
            .Select(unit => galleries.FirstWith(gallery => gallery.SubUnitId, unit.Id))
            .OfType<GalleryData>();

    static bool IsOwned(SubUnitData unit) =>
        EntityRepository.GetOrNull<PlayerUnitEntity>()?.SubUnits.Any(owned => owned.character.unit_id == unit.Id) == true;
}
