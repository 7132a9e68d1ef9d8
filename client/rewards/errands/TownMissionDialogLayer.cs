/*
 * Runs the tabbed errand dialog from its first request to the view that follows it. The mission
 * list is requested before the dialog opens, since the answer decides which tabs show and which
 * comes first. A return from a view that may have changed errands requests it again and rebuilds
 * tabs, page and badges. Tab indexes refer to currentTabInfos, not to tabInfos.
 */
using Korvane.Common;

namespace Korvane.Town.Mission;

/// <summary>Today's errands, those of the season, and the Skipper's Path.</summary>
public sealed class TownMissionDialogLayer : MissionListLayer<TownMissionDialogProperties>
{
    static readonly MissionCategory[] ByUrgency = [MissionCategory.limited, MissionCategory.daily, MissionCategory.main];

    public CommonUniqueDialog dialog = null!;
    [Below] public List<MissionTabBase> tabInfos = [];

    /// <summary>By a tab's place among those that show.</summary>
    public List<CommonBadge> badges = [];

    List<MissionTabBase> currentTabInfos = [];
    /// <summary>
    /// What a jump wants done once the dialog has closed; while null, closing leads to GoBack.
    /// </summary>
    Action? afterClosing;

    MissionCategory CurrentCategory => currentTabInfos[dialog.ViewTabIndex].Category;

    /// <summary>
    /// The caller's origin decides first, then the first category in ByUrgency with something to
    /// collect, and otherwise limited.
    /// </summary>
    MissionCategory StartCategory => Properties.IsFromMissionPassTop ? MissionCategory.daily
        : Properties.IsFromMultiPvpEntry ? MissionCategory.limited
        : ByUrgency.FirstOrDefault(Missions.IsReceiveReward, MissionCategory.limited);

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        this.WhileShown<MissionDetailMessage>(message => ViewDirector.Push(
            "TownMissionSummaryDialog",
            new TownMissionSummaryDialogProperties
            {
                Mission = Missions.GetMissionListEntity(message.MissionCategory, message.MissionId),
            }));
        tabInfos.ForEach(tab => tab.Initialize());
        dialog.OnTabChanged.AddListener(OnTabChanged);
        dialog.OnAnswer(ButtonType.Normal1, () => AllReceive(CurrentCategory));
        dialog.OnClosed.AddListener(() => (afterClosing ?? GoBack)());
        this.PauseUnitEntrance();
    }

    protected override void OnLayerAppearOnce() => this.SendFirst(new MissionListRequest(), _ =>
    {
        dialog.Open(SetTabInfos(new(), StartCategory));
        UpdateTabBadge();
    });

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // A dialog that is not open has no tabs to rebuild, or is already on its way out.
        if (ChangesNothing(viewName) || dialog.DialogState != DialogState.Opened)
            return;
        this.Send(new MissionListRequest(), _ =>
        {
            // CurrentCategory is evaluated before SetTabInfos replaces the list it indexes, so the
            // same category stays in view even if its index shifts.
            dialog.ViewTabIndex = SetTabInfos(dialog.CurrentParameters, CurrentCategory).StartTabIndex;
            dialog.UpdateContentObjects();
            UpdateTabBadge();
            // Last, because it judges by the new points and may send the next collect request.
            ReceiveReachedPrizes();
        });
    }

    protected override void Close(Action onClosed)
    {
        // The first jump wins; a second one during the closing does not replace it.
        afterClosing ??= onClosed;
        dialog.Close();
    }

    /// <summary>The season's tab shows only while it has errands.</summary>
    Parameters SetTabInfos(Parameters parameters, MissionCategory shown)
    {
        currentTabInfos = tabInfos.FindAll(tab => tab.Category != MissionCategory.limited || Missions.Limited.mission_groups is [_, ..]);
        tabInfos.Except(currentTabInfos).ToList().ForEach(tab => tab.Node.SetActive(false));
        parameters.ContentParameters = [.. currentTabInfos.Select(tab => new ContentParameters(tab.Node, LocalizationText.Get(tab.title)))];
        // FindIndex gives -1 when the wanted tab is hidden, as limited is without errands; the
        // first tab then opens.
        parameters.StartTabIndex = Math.Max(0, currentTabInfos.FindIndex(tab => tab.Category == shown));
        return parameters;
    }

    void OnTabChanged(int index, bool isOn)
    {
        if (!isOn)
            return;
        // A page is built when its tab is turned on, so it shows the latest list.
        currentTabInfos[index].Setup();
        dialog.GetCommonDialogButton(ButtonType.Normal1)!.IsInteractable = Missions.IsReceiveReward(currentTabInfos[index].Category);
    }

    void UpdateTabBadge()
    {
        var counts = currentTabInfos.ConvertAll(tab => Missions.GetCanReceiveMissionIds(tab.Category).Count());
        // Badges beyond the shown tabs get 0: counts of 2 and 0 on three badges give 2, 0, 0.
        foreach (var (index, badge) in badges.Index())
            badge.SetCount(counts.ElementAtOrDefault(index));
        EntityRepository.GetOrNull<HomeEntity>()?.CachedOverrideBadgeForMission(counts.Sum() > 0);
        EntityRepository.GetOrNull<PlayerInstantMissionEntity>()?.ClearCacheNormalAchievements();
    }

    void GoBack()
    {
        if (Properties.IsFromBattle)
            ViewDirector.Replace("TownProduce");
        else if (Properties.IsFromMultiPvpEntry)
            ViewDirector.Replace("TownMultiPvpEntryDialog");
        else
            CloseView();
    }
}
