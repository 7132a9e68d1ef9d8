/*
 * Sets a costume beside the one that follows it. The earlier comes from the id in the properties,
 * and the later is derived from it as its next step, not read from the unit. A missing one counts
 * as a breakthrough limit of 0.
 */
namespace Korvane.Town.Member;

/// <summary>The show of a new costume.</summary>
public sealed class TownMemberUpgradeEffectLayer : MilestoneLayer<TownMemberUpgradeEffectProperties>
{
    public AvatarThumbnail beforeThumbnail = null!;
    public AvatarThumbnail afterThumbnail = null!;
    public Text titleText = null!;
    public ParameterChange maxBreakthrough = null!;

    protected override void Show(UnitPlayerSubUnit unit)
    {
        // Offers that came with the answer wait until the show is over.
        this.SuppressHotdeal();
        var before = MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(Properties.BeforeSubUnitAvatarId);
        var after = before?.GetNextSubUnitAvatar();
        beforeThumbnail.Setup(new AvatarThumbnailModel(unit, before));
        afterThumbnail.Setup(new AvatarThumbnailModel(unit, after));
        titleText.Set(after?.FullName);
        maxBreakthrough.Setup(before?.RaritySetting?.MaxBreakthroughCount ?? 0, after?.RaritySetting?.MaxBreakthroughCount ?? 0);
    }
}
