/*
 * Runs a dialog of bonus pages, one to a tab. The properties choose the tab it starts on, and the
 * dialog's tab events reach ShowTab, which shows or hides the matching page and refreshes it on
 * opening. A click on an avatar thumbnail arrives as a broadcast message and leads to the detail
 * view.
 */
namespace Korvane.Town.LimitedBonus;

public enum TabType { PvpEx = 0, Member = 1, GuildRaid = 2 }

public sealed class LimitedBonusProperties : Properties
{
    public TabType TabType { get => (TabType)Get<int>("KeyTabType"); set => Set("KeyTabType", (int)value); }
}

/// <summary>A page of the limited bonuses.</summary>
public abstract class TabBase : Component
{
    public TabType tabType;

    /// <summary>Whenever its tab is opened.</summary>
    public abstract void UpdateTab();
}

/// <summary>Who is worth more for a while, and where.</summary>
public sealed class TownLimitedBonusLayer : ViewLayer<LimitedBonusProperties>
{
    public CommonUniqueDialog dialog = null!;
    [Below] public List<TabBase> tabs = [];
    public float availableCloseWaitTime = 1.2f;

    protected override void InitializeOnce()
    {
        Broker.Default.Subscribe<AvatarThumbnailClickMessage>(message => OpenDetail(message.SubUnitId)).AddTo(this);
        dialog.IsClickBackButtonAutoClose = false;
        // Unscaled time keeps the wait at 1.2 real seconds even if the game clock is slowed or
        // stopped.
        Timers.After(availableCloseWaitTime, () => dialog.IsClickBackButtonAutoClose = true, Clock.Unscaled).AddTo(this);
        dialog.OnTabChanged.AddListener(ShowTab);
        dialog.OnClosed.AddListener(() => CloseView());
    }

    protected override void OnLayerAppearOnce() => dialog.Open(new Parameters { StartTabIndex = (int)Properties.TabType });

    void ShowTab(int index, bool isOpen)
    {
        // Pages are matched by tabType, not by their place in the list; an index without a page
        // gives null, and the calls below are skipped.
        var tab = tabs.Find(each => (int)each.tabType == index);
        tab?.Node.SetActive(isOpen);
        if (!isOpen)
            return;
        Properties.TabType = (TabType)index;
        tab?.UpdateTab();
    }

    void OpenDetail(int subUnitId)
    {
        // The message is broadcast to all subscribers, so an inactive layer must ignore it. An
        // unknown sub-unit, or one without a first avatar, opens nothing.
        if (Node.ActiveInHierarchy && MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(subUnitId)?.FirstAvatar is { } avatar)
            ViewDirector.Push("TownMemberSubUnitDetail", new TownMemberSubUnitDetailProperties { SubUnitAvatarId = avatar.Id });
    }
}
