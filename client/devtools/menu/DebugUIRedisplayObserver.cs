namespace Pellox.Development;

/// <summary>Clears the screen of the developers' things, until the window has been in the background for a while.</summary>
public sealed class DebugUIRedisplayObserver : Component
{
    const float SecondsRequiredToRedisplay = 10;

    public Node overlays = null!;

    double timer;

    public void HideDebugUI()
    {
        DebugBook.Create().ShowPage(DebugBook.EmptyPageName);
        timer = Time.Real;
        SetVisible(false);
    }

    public void SetVisible(bool isVisible) => overlays.SetActive(isVisible);

    protected override void OnApplicationFocus(bool hasFocus)
    {
        if (!hasFocus)
            timer = Time.Real;
        else if (Time.Real - timer >= SecondsRequiredToRedisplay)
            SetVisible(true);
    }
}
