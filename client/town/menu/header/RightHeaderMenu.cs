namespace Korvane.Common.GlobalMenu;

/// <summary>The seat of the menu's switch, which is not there at home.</summary>
public sealed class RightHeaderMenu : Component
{
    public CanvasGroup seat = null!;

    /// <summary>Forward, it takes the switch away.</summary>
    public Tween tweenerMenu = null!;

    public void Play(bool isShown)
    {
        seat.SetTouchable(isShown);
        tweenerMenu.PlayToward(!isShown);
    }
}
