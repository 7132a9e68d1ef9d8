namespace Korvane.Common.GlobalMenu;

/// <summary>The tag on something that opens with a rank.</summary>
public sealed class RankLock : Component
{
    public PlayerRankBonusType unlock;
    public CommonLock plate = null!;

    public bool IsLocked => unlock.IsLocked();

    /// <summary>Shows the tag while it holds, and answers whether it does.</summary>
    public bool Refresh()
    {
        plate.Setup(unlock.GetTargetRank());
        Node.SetActive(IsLocked);
        return IsLocked;
    }

    /// <summary>Repeats the condition as a toast, if it still holds.</summary>
    public bool Refuses()
    {
        if (IsLocked)
            this.ShowLocalizationFormatToast("menu.lock.toast", unlock.GetTargetRank());
        return IsLocked;
    }
}
