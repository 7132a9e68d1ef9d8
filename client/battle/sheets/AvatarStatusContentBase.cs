namespace Korvane.Town.Battle;

/// <summary>A page of the <see cref="AvatarStatusDialog"/>.</summary>
public abstract class AvatarStatusContentBase : Component
{
    public Node stateEmpty = null!;

    bool isRefreshOnce;

    public Avatar Avatar { get; private set; } = null!;

    public void Setup(Avatar avatar) => (Avatar, isRefreshOnce) = (avatar, true);

    public void Refresh()
    {
        OnRefresh(isRefreshOnce);
        isRefreshOnce = false;
    }

    /// <param name="isFirst">The page has not shown this unit yet.</param>
    protected abstract void OnRefresh(bool isFirst);
}
