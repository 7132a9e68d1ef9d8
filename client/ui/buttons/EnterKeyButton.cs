namespace Pellox.Common;

/// <summary>
/// Lets Enter click the button on its object, whenever a pointer could. What counts a double click once may decide something, and needs a
/// click unless it says otherwise.
/// </summary>
public sealed class EnterKeyButton : Component
{
    static long lastFrame = -1;

    public CommonPushButton button = null!;

    /// <summary>It takes the key only while nothing else shows in its row.</summary>
    public bool whenAlone;

    /// <summary>It only leads on, and takes the key although it counts a double click once.</summary>
    public bool takesEnter;

    static EnterKeyButton() => MainLoop.Resetting += () => lastFrame = -1;

    protected override void OnUpdate()
    {
        if (!Input.WasPressed(Key.Enter) || lastFrame == Time.Frame || CommonPushButton.IsWorking || !button.IsReachable)
            return;
        if (whenAlone && Node.Parent!.Children.Any(other => other != Node && other.ActiveSelf))
            return;
        // A lock that lies on the button takes the key, as it would a click.
        var top = PointerEvents.HandlerOf<CommonPushButton>(PointerEvents.Pick(button.Node.Rect.CanvasBounds.Center));
        var pressed = top?.Get<CommonPushButton>() ?? button;
        if (pressed.once && !(takesEnter && pressed == button))
            return;
        lastFrame = Time.Frame;
        pressed.Click();
    }
}
