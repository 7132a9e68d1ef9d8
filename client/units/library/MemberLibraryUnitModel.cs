namespace Korvane.Town.Member.LibraryDialog;

/// <summary>One entry of the Who's Who: a kind of unit in its first costume, as things stood when it was made.</summary>
public sealed class MemberLibraryUnitModel(SubUnitAvatarData avatarData)
{
    public SubUnitAvatarData AvatarData => avatarData;
    public int HasFragmentNum { get; } = Fragments.GetFragmentPossession(avatarData.WearableSubUnitId);
    public int RequiredFragmentNum => avatarData.RequiredFragment;

    public int OwnedCount { get; } =
        EntityRepository.Get<PlayerUnitEntity>().SubUnits.Count(unit => unit.character.unit_id == avatarData.WearableSubUnitId);

    public bool HasUnit => OwnedCount > 0;

    static PlayerSubUnitFragmentEntity Fragments => EntityRepository.Get<PlayerSubUnitFragmentEntity>();

    /// <summary>Those of another region only if the player has one of them.</summary>
    public static MemberLibraryUnitModel[] All() =>
    [
        .. from unit in MasterDataManager.Current.SubUnit
        where unit.IsValid
        let model = new MemberLibraryUnitModel(unit.FirstAvatar!)
        where unit.IsEnabledRegion || model.HasUnit
        select model,
    ];

    public ThumbnailModel ToThumbnail() => new(avatarData)
    {
        AvatarRarity = null, SortValue = avatarData.Name, IsBadge = Fragments.IsBadgeOn(avatarData.WearableSubUnitId),
    };
}
