namespace Korvane.Town.Archive;

/// <summary>One performer in the Scrapbook's index.</summary>
/// <param name="IsPossession">The player has met them.</param>
public sealed record ArchiveCharacterModel(int CharacterId, string Name, int SubUnitId, string Title, bool IsPossession)
{
    /// <summary>By their numbers; empty until the ranks have arrived.</summary>
    public static ArchiveCharacterModel[] All() =>
    [
        .. from rank in EntityRepository.Get<ArchiveEntity>().GetValidCharacterRanks()
        let id = rank.CharacterId
        let unit = UnitGalleryModel.GetSelectGallery(id)?.SubUnit
        where unit is not null
        orderby id
        select new ArchiveCharacterModel(id, rank.Character!.Name, unit.Id, rank.GetTitle(unit.WeaponType), rank.IsMet),
    ];
}
