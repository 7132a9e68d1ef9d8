namespace Korvane.Common.GlobalMenu;

/// <summary>The bill of one contest. It is locked below a rank, and grey while it cannot be entered for another reason.</summary>
public abstract class BattleButton : MenuComponent
{
    public CommonPushButton button = null!;
    public CommonBadge commonBadge = null!;
    public RankLock? rankLock;

    /// <summary>The server's latest word; none before the list was first opened.</summary>
    protected BattleListResponse? Answer { get; private set; }

    protected bool IsLocked => rankLock is { IsLocked: true };

    public void Setup(BattleListResponse answer)
    {
        Answer = answer;
        Refresh();
    }

    protected abstract void Show();

    protected virtual void ShowLocked() => commonBadge.SetActive(false);

    protected abstract void OnClick();

    protected override void OnCreated()
    {
        button.OnClickUp.AddListener(() =>
        {
            if (rankLock?.Refuses() != true)
                OnClick();
        });
        On<UpdatePlayerEntityMessage>(Refresh);
        Refresh();
    }

    protected void Refresh()
    {
        button.IsLocked = rankLock?.Refresh() == true;
        if (IsLocked)
            ShowLocked();
        else
            Show();
    }

    /// <summary>Only closes the list if the player is at that place already.</summary>
    protected static bool IsAlreadyAt(string viewName)
    {
        if (!IsOnTop(viewName))
            return false;
        Publish(new OpenBattleListMessage(IsOpen: false));
        Publish(new ForceSwitchGlobalMenuMessage(IsOpen: false, IsHome: false));
        return true;
    }
}
