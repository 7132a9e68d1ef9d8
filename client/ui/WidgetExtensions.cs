namespace Pellox.Common;

public static class WidgetExtensions
{
    /// <summary>Switches on the state that is named after this member, and off those of the others.</summary>
    public static void SetStateOf<T>(this Node node, T member) where T : struct, Enum
    {
        foreach (var each in Enum.GetValues<T>())
            node.SetState(Enum.GetName(each)!, each.Equals(member));
    }

    /// <summary>Has the back key go to an overlay of the screen instead of the screen, or no longer.</summary>
    public static void TakeBackKey(this Component overlay, bool takes, Action onBack) => Broker.Default.Publish(
        new BackButtonScreenOverlayMessage(overlay, IsAdd: takes, overlay.Node.GetAbove<Canvas>(), onBack));
}
