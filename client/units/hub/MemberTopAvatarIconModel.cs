namespace Korvane.Town.Member.Top;

/// <summary>One owned unit as the hub sees it.</summary>
/// <param name="teamUnit">A place that is not empty.</param>
public sealed class MemberTopAvatarIconModel(TeamUnit teamUnit, bool disableBadge = false) : DeckMemberSortFilter.IModel
{
    public TeamUnit TeamUnit => teamUnit;
    public UnitPlayerSubUnit SubPlayerUnit => teamUnit.SubPlayerUnit!;
    public int PlayerSubUnitId => teamUnit.PlayerSubUnitId;
    public TeamType TeamType => teamUnit.TeamType;
    public int TeamPosition => TeamType == TeamType.Waiting ? 0 : teamUnit.TeamPosition;
    public IReadOnlyList<TeamUnitEquipment> Equipments => teamUnit.Equipments;
    public bool IsBonusUnit => false;
    public bool DisableBadge => disableBadge;
    public bool IsArchiveBadge => !disableBadge && ArchiveBadgeManager.IsCharacterBadge(SubPlayerUnit.character.character_id);

    /// <summary>Something waits: in the scrapbook, a costume, or a better prop for one who is in the cast.</summary>
    public bool IsBadge => !disableBadge && (IsArchiveBadge
        || EntityRepository.Get<PlayerUnitEntity>().IsUnviewedUpgradableSubUnits(PlayerSubUnitId)
        || (TeamType != TeamType.Waiting && teamUnit.IsEquipmentsBadge));

    /// <summary>For a look at a unit outside any deck: with its props, and without badges.</summary>
    public static MemberTopAvatarIconModel Alone(UnitPlayerSubUnit unit)
    {
        var teamUnit = TeamUnit.Create(unit, DeckConstants.EmptyDeckNumber);
        teamUnit.SetEquipments(EntityRepository.Get<PlayerEquipmentEntity>().Equipments);
        return new(teamUnit, disableBadge: true);
    }

    public ThumbnailModel ToThumbnail() =>
        new(teamUnit, EntityRepository.Get<DeckEntity>().IsLinkUnit(teamUnit.DeckNumber, PlayerSubUnitId)) { IsBadge = IsBadge };
}
