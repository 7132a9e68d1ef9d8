namespace Pellox.Common;

public static class ShowingExtensions
{
    /// <summary>Off, clicks go through it as if it were not there.</summary>
    public static void SetTouchable(this CanvasGroup group, bool isTouchable) => group.Interactable = group.BlocksRaycasts = isTouchable;

    /// <summary>Shows or hides it at once; what is below it keeps running.</summary>
    public static void SetShown(this CanvasGroup group, bool isShown)
    {
        group.Alpha = isShown ? 1 : 0;
        group.SetTouchable(isShown);
    }

    /// <summary>Goes on toward the end or the start from where it stands.</summary>
    public static void PlayToward(this Tween tween, bool end)
    {
        if (end)
            tween.PlayForward();
        else
            tween.PlayBackward();
    }
}
