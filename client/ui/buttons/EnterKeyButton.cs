namespace Pellox.Common;

/// <summary>
/// Lets Enter click the button on its object, whenever a pointer could, unless it spends something precious.
/// </summary>
public sealed class EnterKeyButton : Component
{
    static long lastFrame = -1;

    public CommonPushButton button = null!;

    /// <summary>It takes the key only while it is the only answer in its row.</summary>
    public bool whenAlone;

    static EnterKeyButton() => MainLoop.Resetting += () => lastFrame = -1;

    protected override void OnUpdate()
    {
        if (!Input.WasPressed(Key.Enter) || lastFrame == Time.Frame || CommonPushButton.IsWorking || !button.IsReachable)
            return;
        if (whenAlone && Node.Parent!.Children.Any(other => other != Node && other.ActiveSelf))
            return;
        // One that may count twice only leads on, to where the price is asked.
        if (button.once && ICost.IsPreciousFor(button))
            return;
        lastFrame = Time.Frame;
        if (button.once && DoubleClick.GoesOn(DoubleClick.EnterKey))
            return;
        DoubleClick.Begin(DoubleClick.EnterKey, Time.Unscaled);

        // A lock that lies on the button takes the key, as it would a click.
        var pressed = PointerEvents.HandlerOf<CommonPushButton>(PointerEvents.Pick(button.Node.Rect.CanvasBounds.Center));
        (pressed?.Get<CommonPushButton>() ?? button).Click();
    }
}
