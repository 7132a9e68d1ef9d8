namespace Korvane.Tour;

// Moves that many stops make in the Town.
public sealed partial class GameSession
{
    const int MostSheets = 12;

    /// <summary>Presses the back key until that view is on top again: past what was received, a new rank or a new performer.</summary>
    public void PutAwayUntil(string viewName)
    {
        for (var sheets = 0; TopViewName != viewName; sheets++)
        {
            if (sheets == MostSheets)
                throw Stuck($"The back key does not lead to {viewName}");
            Back();
        }
        Settle();
    }

    /// <summary>Clicks one of the round buttons that come and go on the home screen, and unfolds its tray first if need be.</summary>
    public void ClickShortcut<T>() where T : Component =>
        ClickShortcut(Scenes.FindAll<T>().Find(button => button.Node.ActiveSelf)?.Node ?? throw Stuck($"There is no {typeof(T).Name}"));

    /// <inheritdoc cref="ClickShortcut{T}"/>
    public void ClickShortcut(Node button)
    {
        if (button.IsConcealed)
            Click(button.GetAbove<Korvane.Common.GlobalMenu.ShortcutTray>()!.foldButton);
        Click(button);
    }
}
