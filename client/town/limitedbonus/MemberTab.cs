/*
 * Lists the avatars with a current bonus and shows the chosen one with its effects. UpdateTab
 * reads the tables into targets and selects the first; Select rebuilds the effect rows and calls
 * Present, which draws a portrait or a figure. The fill callbacks from OnCreated read these fields
 * by cell index, so the fields must be set before a scroll is set up or refreshed.
 */
namespace Korvane.Town.LimitedBonus;

/// <summary>After each refresh of a tab: whether it found nothing to show.</summary>
public readonly record struct CheckAssertMessage(bool IsAssert);

/// <summary>The avatars that carry a bonus for now, and what the chosen one does in which mode.</summary>
public sealed class MemberTab : TabBase
{
    public Node content = null!;
    public Node goEmpty = null!;
    public Text limitedText = null!;
    public BonusAvatarName avatarName = null!;
    public InfiniteGridScroll avatarScroll = null!;
    public InfiniteGridScroll gridScroll = null!;
    public AvatarLargeMask avatarLarge = null!;
    public CommonUnitSkeleton figure = null!;
    public CommonPushButton dimensionalChangeButton = null!;
    public bool isThreeDimensional;

    /// <summary>
    /// One group for each avatar, holding its bonus rows; a cell's index in avatarScroll is an
    /// index into this array.
    /// </summary>
    IGrouping<int, AvatarBonusData>[] targets = [];
    BonusEffectModel[] bonusEffectModels = [];
    int selectedIndex;

    static MasterDataManager Tables => MasterDataManager.Current;

    public override void UpdateTab()
    {
        // If several schedules are current, the first in the table is used.
        var schedule = Tables.AvatarBonusSchedule.FirstOrDefault(row => !row.IsOutOfDate);
        targets = [.. Tables.AvatarBonus.Where(row => row.ScheduleId == schedule?.Id).GroupBy(row => row.SubUnitAvatarId)];
        content.SetActive(targets is [_, ..]);
        goEmpty.SetActive(targets is []);
        this.PublishInTown(new CheckAssertMessage(targets is []));
        if (schedule is null || targets is [])
            return;
        limitedText.Format(ServerDateTime.MoveToServerTimeZone(schedule.StartAt), ServerDateTime.MoveToServerTimeZone(schedule.EndAt));
        avatarScroll.Setup(targets.Length);
        avatarScroll.ScrollToTop();
        // Also refreshes the cells, which may have been filled just now with the index chosen
        // before.
        Select(0);
    }

    protected override void OnCreated()
    {
        dimensionalChangeButton.OnClickUp.AddListener(() => Present(!isThreeDimensional));
        avatarScroll.Fill<BonusAvatarThumbnail>(cell => cell.Setup(AvatarAt(cell.Index), cell.Index == selectedIndex, Select));
        gridScroll.Fill<BonusEffectCell>(cell => cell.UpdateCell(bonusEffectModels[cell.Index]));
    }

    SubUnitAvatarData? AvatarAt(int index) => Tables.SubUnitAvatar.FirstOrDefaultWithErrorLog(targets[index].Key);

    void Select(int index)
    {
        selectedIndex = index;
        avatarScroll.Refresh();
        // An avatar with several bonus rows gets the effects of them all. The array must be
        // replaced before gridScroll.Setup, whose length and cells depend on it.
        bonusEffectModels = BonusEffectModel.OfSkills([.. targets[index].Select(row => row.MemoriaSkillId)]);
        gridScroll.Setup(bonusEffectModels.Length);
        gridScroll.ScrollToTop();
        // Keeps the view the player last switched to, so choosing another avatar does not fall
        // back to the portrait.
        Present(isThreeDimensional);
    }

    void Present(bool asFigure)
    {
        isThreeDimensional = asFigure;
        avatarLarge.Node.SetActive(!asFigure);
        figure.Node.SetActive(asFigure);
        // The label names the view that a click leads to, not the one on show.
        dimensionalChangeButton.Text?.SetLocalizationKey(asFigure ? "bonus.portrait" : "bonus.figure");
        // Without an avatar the view has still been switched, but the name and picture are left as
        // they were.
        if (AvatarAt(selectedIndex) is not { } avatar)
            return;
        avatarName.Setup(avatar);
        if (asFigure)
            figure.Setup(avatar.WearableSubUnitId, isAutoAppeal: true);
        else
            avatarLarge.Setup(avatar.WearableSubUnitId);
    }
}
